namespace GameCore.Gameplay.Tasks;

/// <summary>A press on the mission shows where it is.</summary>
public sealed class TaskButtonTutorialScenario : HighlightTutorialScenario<TaskButtonTutorialDecision>;
