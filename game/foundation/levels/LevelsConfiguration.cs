namespace Kestrum.Modules.Levels;

public sealed class LevelsConfiguration
{
    public required string StartScene { get; init; }

    /// <summary>A game goes on in the last of these that was entered.</summary>
    public required string[] CheckpointScenes { get; init; }

    /// <summary>Shown once, at the very beginning.</summary>
    public ComicData? StartComic { get; init; }
}
