namespace GameCore.Gameplay.Advertisement;

public enum ConditionMode
{
    /// <summary>All of the required conditions.</summary>
    AND = 0,

    /// <summary>One of the required conditions.</summary>
    OR = 1,

    /// <summary>All of the required conditions, and one of the others.</summary>
    MIXED = 2,
}

/// <summary>An offer that may come up by itself. Nobody waits for its answer, so its window has to have the store grant its goods.</summary>
public sealed class RvOfferPopupEntry
{
    public required RvOfferWindowType WindowType { get; init; }

    /// <summary>Never before this is done.</summary>
    public TaskObjective? TaskGate { get; init; }

    public ConditionMode ConditionMode { get; init; }
    public IReadOnlyList<RvOfferCondition> RequiredConditions { get; init; } = [];
    public IReadOnlyList<RvOfferCondition> AnyOfConditions { get; init; } = [];
    public bool IsPriority { get; init; }
    public float StartWeight { get; init; } = 1;

    /// <summary>It comes once when its gate opens, so many seconds of game time later.</summary>
    public bool ShowImmediatelyOnTaskFire { get; init; } = true;
    public float TaskFireDelay { get; init; }

    /// <summary>Under which it is stored.</summary>
    public string Key => WindowType.ToString();

    public static ShowRvOfferContainer BuildContainer() => new() { IsFreeFirstUse = false };
}
