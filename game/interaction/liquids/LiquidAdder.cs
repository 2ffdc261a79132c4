/*
 * Entering and leaving the area both lead to InteractWithArea, which compares the area's state
 * with the last one told and starts or stops the Fill routine. Fill then adds a little liquid each
 * frame for as long as it runs.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>A tap: while somebody stands at it, it fills the bucket in its holder.</summary>
public sealed class LiquidAdder : Component
{
    private Routine _filling;
    private bool _isEntityInside;
    private IEnumerable<Wait>? _fill;

    public required InteractableArea InteractableArea { get; init; }
    public required IItemHolder ItemHolder { get; init; }
    public float LitersPerSecond { get; init; } = 1;

    /// <summary>Tells whether somebody stands there now.</summary>
    public event Action<bool>? OnEntityChanged;

    public bool IsFilling => InteractableArea.IsEntityInside;

    public void InteractWithArea(IInteractionEntity entity)
    {
        // Only a real change passes, so a second entry while the area stays occupied neither
        // raises the event nor restarts the filling.
        if (_isEntityInside == IsFilling) return;
        _isEntityInside = IsFilling;
        OnEntityChanged?.Invoke(_isEntityInside);
        if (_isEntityInside) World.Routines.Replace(ref _filling, _fill ??= Fill(), Object);
        else _filling.Stop();
    }

    protected override void OnStarted()
    {
        InteractableArea.OnAreaEnter += InteractWithArea;
        InteractableArea.OnAreaExit += InteractWithArea;
    }

    protected override void OnDestroyed()
    {
        InteractableArea.OnAreaEnter -= InteractWithArea;
        InteractableArea.OnAreaExit -= InteractWithArea;
    }

    private IEnumerable<Wait> Fill()
    {
        for (ILiquidHolder? bucket = null; ;)
        {
            // Looks for a bucket only when there is none yet or the last is full; an empty holder
            // or an item without liquid gives null, and the frame just passes.
            if (bucket is not { IsFull: false }) bucket = (ItemHolder.GetFirstOrDefaultReservedSlot()?.Item as ILiquidItem)?.LiquidHolder;
            // Scaled by frame time, so the rate does not depend on the frame rate: 1 litre per
            // second over 0.02 seconds adds 0.02 litres.
            if (bucket is { IsFull: false }) bucket.Add(LitersPerSecond * World.Clock.Delta);
            yield return Wait.Frame;
        }
    }
}
