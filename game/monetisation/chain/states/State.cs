namespace GameCore.UI.Shop.Popups.BundleRewardFSM;

public enum BundleRewardState { Locked = 0, Available = 1, Claimed = 2 }

/// <summary>One of the things that a panel does when it changes its state.</summary>
public interface IStateAction
{
    /// <summary>Does it. What takes a while returns its tween, and the next action waits for that.</summary>
    Tween Start();
}

/// <summary>What a panel does when it gets into a state, when it leaves it, and on its way to a certain other one.</summary>
public sealed record State(BundleRewardState OriginalState)
{
    public IStateAction[] EnterActions { get; init; } = [];
    public IStateAction[] ExitActions { get; init; } = [];
    public StateTransition[] Transitions { get; init; } = [];

    public IEnumerable<IStateAction> WayTo(State target) =>
    [
        .. ExitActions,
        .. Transitions.FirstOrDefault(transition => transition.TargetState == target.OriginalState)?.Actions ?? [],
        .. target.EnterActions,
    ];
}

public sealed record StateTransition(BundleRewardState TargetState, params IStateAction[] Actions);
