namespace GameCore.Gameplay.AI;

/// <summary>A figure with a small state machine of its own. It lives in a pool between two visits.</summary>
public abstract class Actor : Component, IActor, IFrameStep
{
    private readonly Listeners<Action<IActor>> _despawned = new();
    private StateMachine? _stateMachine;

    public Interactor Interactor { get; private set; } = null!;

    public event Action<IActor>? OnSpawned;

    public event Action<IActor>? OnDespawned { add => _despawned.Add(value); remove => _despawned.Remove(value); }

    public abstract bool IsMoving { get; }

    /// <summary>To be called each time the actor has been taken out of the pool.</summary>
    public virtual void Initialize(IActorContext context) => Interactor.Bind(this);

    public virtual void OnSpawn() => OnSpawned?.Invoke(this);

    public virtual void OnDespawn()
    {
        foreach (var listener in _despawned) listener(this);
    }

    public virtual void FrameStep(float seconds) => _stateMachine?.Update();

    protected void Enter<TState>() where TState : class, IState => _stateMachine!.Enter<TState>();

    [Inject]
    private void Construct(StateMachine stateMachine, Interactor interactor)
    {
        _stateMachine = stateMachine;
        Interactor = interactor;
    }
}
