namespace Kestrum.Modules.StateMachine;

public interface IUpdateableState
{
    void Update();
}
