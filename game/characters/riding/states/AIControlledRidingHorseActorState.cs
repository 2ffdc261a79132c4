/*
 * Hands a riderless horse over to FollowPlayerRidingHorseActorState, either from Update, when the
 * wish asks for it, or at once from a call. Enter subscribes to the call and Exit unsubscribes, so
 * an override has to call the base. Step runs only in frames without such a change.
 */
namespace GameCore.Gameplay.AI.States;

/// <summary>The horse is on its own, and comes when it is called.</summary>
internal abstract class AIControlledRidingHorseActorState(
    RidingHorseStateMachine machine, RidingHorseActor horse, NavMeshNavigator navigator, RidingHorseAnimatorController animator, IMessagingClient messages)
    : IState, IUpdateableState
{
    private Action<HorseCallRequestMessage>? _come;

    protected RidingHorseStateMachine Machine => machine;
    protected RidingHorseActor Horse => horse;
    protected NavMeshNavigator Navigator => navigator;
    protected RidingHorseAnimatorController Animator => animator;

    public virtual void Enter() => messages.Subscribe<HorseCallRequestMessage>(_come ??= Come, SubscriptionType.Disposable);

    /// <summary>It may leave before it is called again.</summary>
    protected virtual bool IsFree => true;

    public void Update()
    {
        if (machine.WasChangedThisFrame) return;
        // Entering with the message makes the horse come as called; without it, below, it comes as
        // idle.
        if (IsFree && horse.Wish.IsDue) machine.Enter<FollowPlayerRidingHorseActorState, HorseCallRequestMessage>(default);
        else if (IsFree && horse.Wish.IsLeaving) machine.Enter<FollowPlayerRidingHorseActorState>();
        else Step();
    }

    public virtual void Exit() => messages.Unsubscribe<HorseCallRequestMessage>(_come!);

    protected abstract void Step();

    /// <summary>
    /// A call does not ask IsFree, unlike the wish in Update.
    /// </summary>
    private void Come(HorseCallRequestMessage message)
    {
        if (horse.RidingMoveController.IsMounted) return; // its rider is just getting on
        // Comes before the change, because the next state reads the wish as it enters.
        horse.Wish.Begin();
        machine.Enter<FollowPlayerRidingHorseActorState, HorseCallRequestMessage>(message);
    }
}
