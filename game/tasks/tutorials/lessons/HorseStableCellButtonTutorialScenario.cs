namespace GameCore.Gameplay.Tasks;

/// <summary>Choose a horse for the foal, whichever it is.</summary>
public sealed class HorseStableCellButtonTutorialScenario : HighlightTutorialScenario<HorseStableCellButtonTutorialDecision>
{
    /// <summary>The place of the one that is suggested, from 0.</summary>
    public required int CellIndex { get; init; }

    /// <summary>How many are chosen when it is done.</summary>
    public required int Choices { get; init; }
}
