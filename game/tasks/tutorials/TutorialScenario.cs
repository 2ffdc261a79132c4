namespace GameCore.Gameplay.Tasks;

/// <summary>One lesson: most highlight a control until it is pressed.</summary>
public abstract class TutorialScenario
{
    /// <summary>Two scenarios with the same id count as one.</summary>
    public required string UniqueID { get; init; }

    public bool IsPlayOnce { get; init; } = true;

    /// <summary>It only shows what one may need later, so whoever would rather go on may put it off.</summary>
    public bool IsHint { get; init; }

    public abstract ITutorialDecision CreateDecision(TutorialDecisionFactory factory);
}
