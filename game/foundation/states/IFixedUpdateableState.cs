/*
 * Optional for a state: StateMachine.FixedUpdate calls it only on the current state.
 */
namespace Kestrum.Modules.StateMachine;

internal interface IFixedUpdateableState
{
    void FixedUpdate();
}
