namespace GameCore.Gameplay.Breeding.BreedingStateMachine.States;

/// <summary>In the records a newborn is grown and its parents are free within one frame. The views take their time.</summary>
internal sealed class SkipGrowingSpotState(
    BreedingSpotStateMachine machine,
    BreedingSpot spot,
    FoalShow show,
    IBreedingService breeding,
    IGrowingService growing) : IState, IUpdateableState
{
    public void Enter()
    {
        growing.StartGrowing(spot.Child!.UniqueID, spot.SpotData.GrowRule.UniqueID);
        breeding.RemoveParentsFromSpot(spot.UniqueID);
        spot.ShowChildSmall();
        show.PlayBirth();
    }

    public void Update()
    {
        if (!show.IsPlaying) machine.Enter<ReadyToPickupBreedingSpotState>();
    }

    public void Exit() { }
}
