namespace GameCore.Gameplay.Tasks;

/// <summary>Counts meals, as each makes some horse more experienced. Those that it was given in this visit before anybody asked for them count, too.</summary>
internal sealed class FeedHorseTaskTarget(IMessagingClient messagingClient, IStablesUI stables)
    : HorseCareTaskTarget<FeedHorseObjective, ExperienceChangedMessage>(messagingClient)
{
    protected override string AreaID => Objective.FeedInteractableAreaID;

    public override void Initialize(TaskObjective objective)
    {
        base.Initialize(objective);
        StartAt(stables.Meals);
    }
}
