namespace GameCore.Gameplay.Tasks;

/// <summary>Choose horses for the foal, whichever they are.</summary>
public sealed class HorseStableCellButtonTutorialScenario : HighlightTutorialScenario<HorseStableCellButtonTutorialDecision>
{
    /// <summary>The place of the one that is suggested, from 0.</summary>
    public required int CellIndex { get; init; }

    /// <summary>What is said before each choice. The screen may forget an earlier one.</summary>
    public required IReadOnlyList<string> Words { get; init; }
}
