/// <summary>A place that is built when a test says so.</summary>
internal sealed class TestBuilder : IPlaceBuilder
{
    public bool IsPlaced { get; private set; }

    public int Level { get; private set; }

    public event PlaceBuilderEventHandler? OnPlaced;

    public event PlaceBuilderEventHandler OnPlacedImmediately { add { } remove { } }

    public void Initialize() { }

    public void Build() => Raise(Level + 1);

    /// <summary>
    /// The state is set before the event is raised, so a handler that reads IsPlaced or Level sees
    /// the new values. Levels may be raised in any order.
    /// </summary>
    public void Raise(int level)
    {
        IsPlaced = true;
        Level = level;
        OnPlaced?.Invoke(this, new(level));
    }
}
