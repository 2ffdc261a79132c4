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
        var child = spot.Child!;
        growing.StartGrowing(child.UniqueID, spot.SpotData.GrowRule.UniqueID);
        breeding.RemoveParentsFromSpot(spot.UniqueID);
        show.Play(child.Rarity.Rarity);
    }

    public void Update()
    {
        if (!show.IsPlaying) machine.Enter<ReadyToPickupBreedingSpotState>();
    }

    public void Exit() { }
}
