namespace GameModules.BreakableSystem;

/// <summary>When and how the rider notices what he could break.</summary>
public abstract class DetectionStrategy : Component
{
    /// <summary>Comes with everything in reach.</summary>
    public event Action<IReadOnlyList<BreakableItem>>? OnDetected;

    /// <summary>Nothing is in reach, or he moves.</summary>
    public event Action? OnEmpty;

    protected IPlayer Player { get; private set; } = null!;

    public virtual void Initialize(IPlayer player) => Player = player;

    public abstract void EnableDetection();

    public abstract void DisableDetection();

    protected void Detect(IReadOnlyList<BreakableItem> items) => OnDetected?.Invoke(items);

    protected void DetectNothing() => OnEmpty?.Invoke();
}
