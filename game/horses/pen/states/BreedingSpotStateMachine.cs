namespace GameCore.Gameplay.Breeding;

/// <summary>States know their machine, so it fetches them only when it is started.</summary>
internal sealed class BreedingSpotStateMachine(BreedingSpotStatesFactory statesFactory) : StateMachine, IInitializable
{
    public override void Initialize()
    {
        base.Initialize();
        States = statesFactory.CreateStates();
    }
}
