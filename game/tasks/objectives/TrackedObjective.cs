namespace GameCore.Gameplay.Tasks;

/// <summary>A mission that follows certain steps of places, by the names that trackers give them.</summary>
public abstract record TrackedObjective : CountedObjective
{
    public required IReadOnlyList<string> TrackedKeys { get; init; }
}
