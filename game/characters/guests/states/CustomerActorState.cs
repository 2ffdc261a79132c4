namespace GameCore.Gameplay.AI.States;

/// <summary>What all states of a guest have at hand.</summary>
internal abstract class CustomerActorState(
    CustomerActorStateMachine stateMachine,
    CustomerActor customer,
    CustomerAnimatorController animator) : IState, IUpdateableState
{
    protected CustomerActorStateMachine StateMachine => stateMachine;

    protected CustomerActor Customer => customer;

    protected NavMeshNavigator Navigator => customer.NavMeshNavigator;

    protected float Delta => customer.World.Clock.Delta;

    /// <summary>The place has been closed while they were there.</summary>
    protected bool IsPlaceGone => customer.Destination is not { IsActiveAndEnabled: true };

    public abstract void Enter();

    public virtual void Exit() { }

    public virtual void Update() => animator.PlayMoveAnimation(Navigator.Velocity);

    protected void WalkTo(SceneObject point)
    {
        Navigator.EnableAgent();
        Navigator.MoveTo(point);
    }

    protected bool HasArrived(SceneObject point) => Navigator.HasArrived(point.Position);

    /// <summary>The next slot towards the front of the queue, if nobody has it.</summary>
    protected IActorSlot? FreeSlotAhead() =>
        customer.Destination!.GetHigherOrDefaultPrioritySlot(customer.TargetSlot!) is { IsReserved: false } ahead ? ahead : null;

    protected void MoveUp(IActorSlot ahead)
    {
        customer.Queue(customer.Destination!, ahead);
        WalkTo(ahead.Transform);
    }
}
