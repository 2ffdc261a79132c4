namespace GameCore.Gameplay.AI;

/// <summary>What the rival says at work, when he falls, when he gets up, and afterwards to the player.</summary>
public sealed record JacobDialogData
{
    public required IReadOnlyList<string> BreakDialog { get; init; }
    public required IReadOnlyList<string> FallDialog { get; init; }
    public required IReadOnlyList<string> VictoryDialog { get; init; }
    public required IReadOnlyList<string> PlayerVictoryDialog { get; init; }
}
