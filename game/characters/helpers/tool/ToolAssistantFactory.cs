/*
 * Builds the tool assistant's context from the given places and spawners, with
 * AssistantWorldHolder as his resting place.
 */
namespace GameCore.Gameplay.AI;

public sealed class ToolAssistantFactory : AssistantFactory
{
    public required IReadOnlyList<BrokenPlace> BrokenPlaces { get; init; }
    public required IReadOnlyList<ToolSpawner> Spawners { get; init; }

    protected override IActorContext MakeContext() => new ToolAssistantContext(AssistantWorldHolder, BrokenPlaces, Spawners);
}
