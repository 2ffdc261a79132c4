/*
 * Gives each carrier a context made of the shelves, sources and trash places set here, with
 * AssistantWorldHolder as the location where he rests.
 */
namespace GameCore.Gameplay.AI;

public sealed class CarrierAssistantFactory : AssistantFactory
{
    public required IReadOnlyList<CarrierAssistantDestination> Holders { get; init; }
    public required IReadOnlyList<CarrierAssistantDestination> Spawners { get; init; }
    public IReadOnlyList<CarrierAssistantDestination> Trashes { get; init; } = [];

    protected override IActorContext MakeContext() => new CarrierAssistantContext(AssistantWorldHolder, Holders, Spawners, Trashes);
}
