namespace GameCore.Gameplay.Breakable;

/// <summary>Builds places. One that stands already is upgraded.</summary>
internal sealed class BuildPlaceBuilderMonoCommand : MonoCommand
{
    public required IReadOnlyList<PlaceBuilder> Builders { get; init; }

    public override void Execute()
    {
        foreach (var builder in Builders) builder.Build();
    }
}
