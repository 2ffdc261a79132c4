namespace Pooling;

/// <summary>Tells of a copy to which pool it belongs.</summary>
internal sealed class PooledCopy : Component
{
    private readonly Pool _pool;

    public PooledCopy(Pool pool)
    {
        _pool = pool;
        GiveBackNow = () => GiveBack(delay: 0);
    }

    /// <summary>For whoever wants something to call when the copy has vanished from sight.</summary>
    public Action GiveBackNow { get; }

    /// <summary>A give-back that is still to come. It must not take the copy from its next user.</summary>
    public Tween Later { get; private set; }

    /// <summary>It has been given back, at once or for a later moment.</summary>
    public bool IsGivenBack { get; set; }

    public static PooledCopy Of(SceneObject copy) =>
        copy.Find<PooledCopy>() is { IsGivenBack: false } mark ? mark : throw new InvalidOperationException($"{copy.Path} is not out of any pool.");

    public void GiveBack(float delay)
    {
        Of(Object).IsGivenBack = true;
        if (delay > 0) Later = World.Tweens.Call(delay, this, static mark => mark.Return()).TiedTo(Object);
        else Return();
    }

    protected override void OnDestroyed() => _pool.Forget(this);

    private void Return()
    {
        if (_pool.IsAlive) _pool.Take(this);
        else Object.Destroy(); // it hung on something that has outlived its scene
    }
}
