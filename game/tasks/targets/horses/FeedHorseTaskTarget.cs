namespace GameCore.Gameplay.Tasks;

/// <summary>Counts meals: each makes some horse more experienced.</summary>
internal sealed class FeedHorseTaskTarget(IMessagingClient messagingClient) : HorseCareTaskTarget<FeedHorseObjective, ExperienceChangedMessage>(messagingClient)
{
    protected override string AreaID => Objective.FeedInteractableAreaID;
}
