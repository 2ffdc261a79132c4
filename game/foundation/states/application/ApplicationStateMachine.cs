namespace Kestrum.Modules.StateMachine.Application;

/// <summary>The game as a whole either loads a scene or is played.</summary>
internal sealed class ApplicationStateMachine(Container container) : StateMachine
{
    /// <summary>The states need the machine, so they are made after it.</summary>
    public override void Initialize()
    {
        States[typeof(LoadingSceneApplicationState)] = container.Make<LoadingSceneApplicationState>(this);
        States[typeof(GameApplicationState)] = new GameApplicationState();
    }
}
