/*
 * A state entered without a payload, after the old one has exited.
 */
namespace Kestrum.Modules.StateMachine;

public interface IState : IExitableState
{
    void Enter();
}
