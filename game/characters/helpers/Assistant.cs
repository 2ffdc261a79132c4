namespace GameCore.Gameplay.AI;

/// <summary>Somebody who walks about and works for the player, with what its factory has told it about the ranch.</summary>
public abstract class Assistant<TContext> : Actor, IHelper where TContext : class, IActorContext
{
    private NavMeshNavigator _navMeshNavigator = null!;

    public TContext Context { get; private set; } = null!;

    public override bool IsMoving => _navMeshNavigator.IsMoving;

    public bool Serves(InteractableArea post) => Context is IJob job && job.Includes(post);

    public override void Initialize(IActorContext context)
    {
        base.Initialize(context);
        Context = (TContext)context;
        BeginWork();
    }

    /// <summary>Forgets what it did before, and enters its first state.</summary>
    protected abstract void BeginWork();

    [Inject]
    private void Construct(NavMeshNavigator navMeshNavigator) => _navMeshNavigator = navMeshNavigator;
}
