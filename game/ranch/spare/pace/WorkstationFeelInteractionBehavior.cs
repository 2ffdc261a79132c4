namespace GameCore.Gameplay.Interactable;

/// <summary>Lets machines look as if they work, rest or wait.</summary>
internal sealed class WorkstationFeelInteractionBehavior : InteractionBehaviorBase
{
    public IReadOnlyList<FeelController> FeelTargets { get; init; } = [];
    public required string StateName { get; init; }

    public override void StartInteraction()
    {
        foreach (var target in FeelTargets) target.SetState(StateName);
        CompleteInteraction();
    }
}
