/*
 * Decides whether an offer may come up now, by three tests in order: its lifecycle state, its task
 * gate and its conditions under the chosen mode.
 */
namespace GameCore.Gameplay.Advertisement;

public interface IRvOfferAvailabilityChecker
{
    bool IsAvailable(RvOfferPopupEntry entry);
}

/// <summary>An offer may come while it is not withdrawn, its gate is open and its conditions are met.</summary>
internal sealed class CompositeRvOfferAvailabilityChecker(RvOfferConditionContext context) : IRvOfferAvailabilityChecker
{
    public bool IsAvailable(RvOfferPopupEntry entry)
    {
        if (context.LifecycleService.GetState(entry.WindowType) == PopupLifecycleState.Inactive) return false;
        if (entry.TaskGate is { } gate && !context.TaskService.ContainsTask(gate)) return false;
        // An empty required list passes under AND but fails under OR, and MIXED fails when
        // AnyOfConditions is empty.
        return entry.ConditionMode switch
        {
            ConditionMode.AND => entry.RequiredConditions.All(IsMet),
            ConditionMode.OR => entry.RequiredConditions.Any(IsMet),
            ConditionMode.MIXED => entry.RequiredConditions.All(IsMet) && entry.AnyOfConditions.Any(IsMet),
            _ => false,
        };
    }

    private bool IsMet(RvOfferCondition condition) => condition.IsMet(context);
}
