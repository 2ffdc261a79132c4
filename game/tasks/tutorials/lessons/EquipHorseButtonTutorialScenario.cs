namespace GameCore.Gameplay.Tasks;

/// <summary>Which horse is ridden.</summary>
public sealed class EquipHorseButtonTutorialScenario : HighlightTutorialScenario<EquipHorseButtonTutorialDecision>;
