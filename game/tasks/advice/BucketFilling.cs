namespace GameCore.Gameplay.Tasks;

/// <summary>Working a pump from when its bench is empty until it is full, unless a helper does.</summary>
internal sealed class BucketFilling(InteractableArea pump, IItemHolder bench) : IMaking
{
    private bool _isUnderWay;

    public bool IsRunning => pump.Holds(InteractionEntityType.Assistant);

    public bool IsLoaded => false;

    public SceneObject? Delivery => null;

    public SceneObject? GetNextStop()
    {
        _isUnderWay = !IsRunning && (bench.IsEmpty || _isUnderWay && !bench.IsFull);
        return _isUnderWay ? pump.Object : null;
    }
}
