namespace GameCore.Gameplay.AI;

/// <summary>States know their machine, so it fetches them only when it is started.</summary>
public abstract class ActorStateMachine(ActorStatesFactory statesFactory) : StateMachine, IInitializable
{
    public override void Initialize()
    {
        base.Initialize();
        States = statesFactory.CreateStates();
    }
}
