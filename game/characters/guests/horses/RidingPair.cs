namespace GameCore.Gameplay.AI;

/// <summary>One sort of guest on horseback: what the two are made of, how they may look, and the road on which they set out.</summary>
public sealed class RidingPair
{
    public required Template HorseTemplate { get; init; }
    public required GuestHorseLooks HorseLooks { get; init; }
    public required Template CustomerTemplate { get; init; }
    public CustomerStylesData CustomerStyles { get; init; } = new();
    public required SplineRoad SplineRoad { get; init; }

    /// <summary>Each sort deals out its bodies by itself.</summary>
    public CustomerStyleSetter CustomerStyleSetter { get; } = new();
}
