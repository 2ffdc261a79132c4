/*
 * Does nothing on entry or exit; the machine rests here after loading.
 */
namespace Kestrum.Modules.StateMachine.Application;

internal sealed class GameApplicationState : IState
{
    public void Enter() { }

    public void Exit() { }
}
