namespace GameCore.Gameplay.AI;

/// <summary>Serves at whichever till has guests and nobody behind it.</summary>
public sealed class RegisterAssistant : Actor
{
    private NavMeshNavigator _navMeshNavigator = null!;

    public RegisterAssistantContext Context { get; private set; } = null!;

    /// <summary>The till that was chosen last.</summary>
    public RegistrationSpot? TargetSpot { get; set; }

    public override bool IsMoving => _navMeshNavigator.Velocity > 0.01f;

    public override void Initialize(IActorContext context)
    {
        base.Initialize(context);
        Context = (RegisterAssistantContext)context;
        TargetSpot = null;
        Enter<FindWorkplaceRegisterAssistantState>();
    }

    [Inject]
    private void Construct(NavMeshNavigator navMeshNavigator) => _navMeshNavigator = navMeshNavigator;
}
