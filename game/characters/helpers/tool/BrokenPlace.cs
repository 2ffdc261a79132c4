namespace GameCore.Gameplay.AI;

/// <summary>A place that may break down, and where one stands to mend it.</summary>
public sealed record BrokenPlace(InteractableArea InteractableArea, ToolInteractionBehavior Place, int Priority = 0) : IPrioritized
{
    /// <summary>Until then the player mends it himself.</summary>
    public FirstTime? FirstTime { get; init; }

    public bool IsInNeed => Place.IsBroken && InteractableArea.IsInteractionEnabled && FirstTime is not { IsOver: false };
}
