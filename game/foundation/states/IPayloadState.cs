namespace Kestrum.Modules.StateMachine;

/// <summary>A state that needs to be told something on entering.</summary>
public interface IPayloadState<in TPayload> : IExitableState
{
    void Enter(TPayload payload);
}
