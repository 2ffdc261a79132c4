/*
 * Optional for a state: StateMachine.Update calls it after clearing WasChangedThisFrame.
 */
namespace Kestrum.Modules.StateMachine;

internal interface IUpdateableState
{
    void Update();
}
