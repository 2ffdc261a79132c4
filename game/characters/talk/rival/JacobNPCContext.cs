namespace GameCore.Gameplay.AI.Contexts.NPC;

/// <summary>Where the rival waits, where he stands to hit, and what.</summary>
public sealed record JacobNPCContext : IActorContext
{
    public required SceneObject DefaultLocation { get; init; }
    public required SceneObject TargetLocation { get; init; }

    /// <summary>Without one he takes the thing for broken, and waits.</summary>
    public BreakableGroup? TargetBreakableGroup { get; init; }

    /// <summary>What his blows shake.</summary>
    public BreakableItem? TargetBreakableItem { get; init; }

    public bool IsBroken => TargetBreakableGroup is not { IsBroke: false } group || !group.IsAlive();
}
