namespace Kestrum.Modules.StateMachine.Application;

public sealed class GameApplicationState : IState
{
    public void Enter() { }

    public void Exit() { }
}
