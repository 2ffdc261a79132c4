namespace GameCore.Gameplay.Breeding;

/// <summary>The stages through which a foal grows, and how long it stays in each.</summary>
public sealed class GrowRuleData
{
    /// <param name="uniqueID">Stored with each horse that grows by it.</param>
    /// <param name="transitions">In any order: each leads to the next stage that is listed, the last one where it says.</param>
    public GrowRuleData(string uniqueID, params TransitionStageLink[] transitions)
    {
        TransitionStageLink[] links = [.. transitions.Where(static link => link.TransitionDurationSeconds >= 0).OrderBy(static link => link.Stage)];
        for (var i = 1; i < links.Length; i++) links[i - 1] = links[i - 1] with { NextStage = links[i].Stage };
        UniqueID = uniqueID;
        Transitions = links;
    }

    public string UniqueID { get; }

    public IReadOnlyList<TransitionStageLink> Transitions { get; }

    /// <summary>A foal that comes to one of these is grown at once.</summary>
    public IEnumerable<GrownStage> MissingStages => Enum.GetValues<GrownStage>()
        .Where(stage => stage is >= GrownStage.Growing_0 and <= GrownStage.Grown && GetTransitionOrDefault(stage) == null);

    public TransitionStageLink? GetTransitionOrDefault(GrownStage stage) => Transitions.FirstOrDefault(link => link.Stage == stage);

    public Dictionary<GrownStage, TransitionStageLink> GetTransitionMap() => Transitions.ToDictionary(static link => link.Stage);

    /// <summary>The link of the stage after this one, as long as that is a stage in which a foal waits.</summary>
    public TransitionStageLink? GetWaitAfter(GrownStage stage) =>
        GetTransitionOrDefault(stage)?.NextStage is { } next && next > stage && next < GrownStage.Grown ? GetTransitionOrDefault(next) : null;

    public sealed record TransitionStageLink(GrownStage Stage, int TransitionDurationSeconds, GrownStage NextStage = GrownStage.Adult);
}
