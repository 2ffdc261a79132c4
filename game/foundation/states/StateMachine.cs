namespace Kestrum.Modules.StateMachine;

/// <summary>Has one object for each of its states and is in one of them. Its owner drives it.</summary>
public abstract class StateMachine
{
    private IMessagingClient? _messagingClient;

    public IExitableState? CurrentState { get; private set; }

    /// <summary>From a change until the next <see cref="Update"/> begins.</summary>
    public bool WasChangedThisFrame { get; private set; }

    /// <summary>Filled by <see cref="Initialize"/> of the derived machine.</summary>
    protected Dictionary<Type, IExitableState> States { get; set; } = [];

    public virtual void Initialize() { }

    public void Enter<TState>() where TState : class, IState => ChangeState<TState>().Enter();

    public void Enter<TState, TPayload>(TPayload payload) where TState : class, IPayloadState<TPayload> => ChangeState<TState>().Enter(payload);

    public void Update()
    {
        WasChangedThisFrame = false;
        if (CurrentState is IUpdateableState state) state.Update();
    }

    public void FixedUpdate()
    {
        if (CurrentState is IFixedUpdateableState state) state.FixedUpdate();
    }

    /// <summary>Only a machine that the container makes tells its changes.</summary>
    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    private TState ChangeState<TState>() where TState : class, IExitableState
    {
        CurrentState?.Exit();
        var state = (TState)States[typeof(TState)];
        CurrentState = state;
        WasChangedThisFrame = true;
        _messagingClient?.Publish(new StateEnteredMessage(typeof(TState)));
        return state;
    }
}
