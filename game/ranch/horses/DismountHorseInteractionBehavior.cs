/*
 * Sends the rider to the waiting point through his context, then waits for the seat to report the
 * dismount before completing. Finishing and interruption both end the subscription.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>The rider gets off. The chain goes on while they walk aside.</summary>
public sealed class DismountHorseInteractionBehavior : HorseInteractionBehavior
{
    private MountController? _seat;
    private Action<IRider>? _finish;

    public required SceneObject WaitingPoint { get; init; }

    public override void InterruptInteraction() => StopListening();

    protected override void Start(IServedHorse horse)
    {
        // A horse without a mounted rider has nothing to wait for, so the step completes
        // immediately.
        if (horse is not HorseActor { MountController: { IsMounted: true } seat, Context.Rider: { } rider })
        {
            CompleteInteraction();
            return;
        }
        rider.Context.Point = WaitingPoint;
        rider.Context.IsRiding = false;
        _seat = seat;
        _seat.OnDismounted += _finish ??= Finish;
    }

    private void Finish(IRider rider)
    {
        // Unsubscribes before completing, so a start triggered by the completion keeps its new
        // seat.
        StopListening();
        CompleteInteraction();
    }

    private void StopListening()
    {
        _seat?.OnDismounted -= _finish;
        _seat = null;
    }
}
