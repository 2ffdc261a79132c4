/*
 * The part that all states share: StateMachine calls Exit before it looks up the next state.
 */
namespace Kestrum.Modules.StateMachine;

public interface IExitableState
{
    void Exit();
}
