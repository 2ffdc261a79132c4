namespace GameCore.Gameplay.AI;

/// <summary>What somebody may say.</summary>
public sealed record DialogData(params IReadOnlyList<string> Phrases);
