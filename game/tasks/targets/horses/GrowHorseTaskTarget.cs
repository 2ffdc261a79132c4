namespace GameCore.Gameplay.Tasks;

/// <summary>Counts foals that have grown up.</summary>
internal sealed class GrowHorseTaskTarget(IMessagingClient messagingClient) : HorseCareTaskTarget<GrowHorseObjective, CompleteGrowingMessage>(messagingClient)
{
    protected override string AreaID => Objective.GrowInteractableAreaID;
}
