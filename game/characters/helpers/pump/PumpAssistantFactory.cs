/*
 * Builds the context a pump assistant works from: the pump's area, the liquid holders, the
 * inherited AssistantWorldHolder and a FirstTime that may be null.
 */
namespace GameCore.Gameplay.AI;

public sealed class PumpAssistantFactory : AssistantFactory
{
    public required IReadOnlyList<LiquidHolder> LiquidHolders { get; init; }
    public required InteractableArea PumpInteractableArea { get; init; }

    public FirstTime? FirstTime { get; init; }

    protected override IActorContext MakeContext() =>
        new PumpAssistantContext(AssistantWorldHolder, PumpInteractableArea, LiquidHolders) { FirstTime = FirstTime };
}
