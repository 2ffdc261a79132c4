/*
 * When executed, has each listed spawner build the given type, or leaves the choice open where
 * none is given.
 */
namespace GameCore.Gameplay.Breakable;

/// <summary>Brings helpers.</summary>
internal sealed class SpawnAssistantMonoCommand : MonoCommand
{
    public required IReadOnlyList<AssistantSpawnData> Builders { get; init; }

    public override void Execute()
    {
        foreach (var (builder, type) in Builders)
        {
            if (type is { } chosen) builder.Build(chosen);
            else builder.Build();
        }
    }
}
