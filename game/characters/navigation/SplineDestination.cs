namespace GameCore.Gameplay.AI.Navigation;

/// <summary>A place to which a road leads, and the line that leads there.</summary>
public sealed class SplineDestination
{
    /// <summary>Lower ones come first.</summary>
    public int Priority { get; set; }

    public required ActorInteractablePlace Place { get; init; }

    public required Spline Spline { get; init; }
}
