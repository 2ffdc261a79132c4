namespace GameCore.Gameplay.AI;

/// <summary>Makes the states of one actor from the actor's own parts. Each kind of actor names its states.</summary>
public abstract class ActorStatesFactory(Container container, params Type[] states)
{
    public Dictionary<Type, IExitableState> CreateStates() => states.ToDictionary(state => state, state => (IExitableState)container.Make(state));
}
