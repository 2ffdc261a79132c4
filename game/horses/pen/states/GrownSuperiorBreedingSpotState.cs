namespace GameCore.Gameplay.Breeding.BreedingStateMachine.States;

/// <summary>There is a foal; its stage says how it goes on.</summary>
internal sealed class GrownSuperiorBreedingSpotState(BreedingSpotStateMachine machine, BreedingSpot spot) : IState, IUpdateableState
{
    public void Enter() { }

    public void Update()
    {
        switch (spot.Child!.Personal.GrownStage)
        {
            case <= GrownStage.Child:
                machine.Enter<SkipGrowingSpotState>();
                break;
            case >= GrownStage.Grown:
                spot.ShowChildSmall(); // nobody has seen it grow
                machine.Enter<ReadyToPickupBreedingSpotState>();
                break;
            default:
                machine.Enter<GrowingBreedingSpotState>();
                break;
        }
    }

    public void Exit() { }
}
