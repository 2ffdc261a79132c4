namespace GameCore.Gameplay.Tasks;

/// <summary>Choose a horse for the foal.</summary>
public sealed class HorseStableCellButtonTutorialScenario : HighlightTutorialScenario<HorseStableCellButtonTutorialDecision>
{
    /// <summary>Its place among the horses, from 0.</summary>
    public required int CellIndex { get; init; }
}
