/*
 * Holds the conditions that the availability checker asks of an offer, each answered afresh from
 * the services in the shared context.
 */
namespace GameCore.Gameplay.Advertisement;

public sealed record RvOfferConditionContext(ITaskService TaskService, IOfferService OfferService, IPopupLifecycleService LifecycleService);

public abstract class RvOfferCondition
{
    public abstract bool IsMet(RvOfferConditionContext context);
}

/// <summary>A mission is done.</summary>
internal sealed class TaskRvOfferCondition(TaskObjective taskObjective) : RvOfferCondition
{
    public override bool IsMet(RvOfferConditionContext context) => context.TaskService.ContainsTask(taskObjective);
}

/// <summary>There is a horse of the day to buy.</summary>
internal sealed class DailyHorseRvOfferCondition : RvOfferCondition
{
    /// <summary>
    /// A missing offer counts as not met, just like an inactive one, since the pattern fails on
    /// null.
    /// </summary>
    public override bool IsMet(RvOfferConditionContext context) =>
        context.OfferService.GetOffer<DailyHorseOfferContainer>(OfferType.DailyHorse) is { IsActive: true };
}
