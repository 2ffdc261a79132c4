namespace Pooling;

/// <summary>Tells of a copy to which pool it belongs.</summary>
internal sealed class PooledCopy(Pool pool) : Component
{
    public Pool Pool => pool;

    /// <summary>Counts how often it was handed out, so that a late give-back cannot take it from its next user.</summary>
    public int HandOut { get; set; }

    /// <summary>It has been given back, at once or for a later moment.</summary>
    public bool IsGivenBack { get; set; }

    protected override void OnDestroyed() => pool.Forget(this);
}
