namespace GameModules.BreakableSystem;

/// <summary>When and how the rider notices what he could break.</summary>
public abstract class DetectionStrategy : Component
{
    /// <summary>Comes with everything in reach.</summary>
    public event Action<IReadOnlyList<BreakableItem>>? OnDetected;

    /// <summary>Nothing is in reach, or he moves.</summary>
    public event Action? OnEmpty;

    protected Stance Stance { get; private set; } = null!;

    public virtual void Initialize(Stance stance) => Stance = stance;

    public abstract void EnableDetection();

    public abstract void DisableDetection();

    protected void Detect(IReadOnlyList<BreakableItem> items) => OnDetected?.Invoke(items);

    protected void DetectNothing() => OnEmpty?.Invoke();
}
