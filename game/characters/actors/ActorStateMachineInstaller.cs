namespace GameCore.Gameplay.AI;

/// <summary>Stands on the template of an actor, so that each copy has a machine and states of its own.</summary>
public abstract class ActorStateMachineInstaller<TMachine, TStatesFactory> : Component, IInstaller
    where TMachine : ActorStateMachine
    where TStatesFactory : ActorStatesFactory
{
    public void Install(Container container)
    {
        container.Bind<TStatesFactory>();
        container.Bind<TMachine>().As<StateMachine>().Starting();
    }
}
