namespace GameCore.Gameplay.Breeding;

/// <summary>Stands on a pen, so that each has a machine and states of its own.</summary>
public sealed class BreedingSpotStateMachineInstaller : Component, IInstaller
{
    public void Install(Container container)
    {
        container.Bind<BreedingSpotStatesFactory>();
        container.Bind<BreedingSpotStateMachine>().As<StateMachine>().Starting();
    }
}
