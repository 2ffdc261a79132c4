namespace Kestrum.Modules.StateMachine;

public interface IFixedUpdateableState
{
    void FixedUpdate();
}
