/*
 * Flags the rider's context as riding and completes once the seat reports that he is mounted.
 * Interruption only stops the listening; IsRiding stays true.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>The rider comes back and gets on.</summary>
public sealed class MountHorseInteractionBehavior : HorseInteractionBehavior
{
    private MountController? _seat;
    private Action<IRider>? _finish;

    public override void InterruptInteraction() => StopListening();

    protected override void Start(IServedHorse horse)
    {
        // If somebody is already mounted, or the horse has no rider, OnMounted is not awaited.
        if (horse is not HorseActor { MountController: { IsMounted: false } seat, Context.Rider: { } rider })
        {
            CompleteInteraction();
            return;
        }
        rider.Context.IsRiding = true;
        _seat = seat;
        _seat.OnMounted += _finish ??= Finish;
    }

    private void Finish(IRider rider)
    {
        StopListening();
        CompleteInteraction();
    }

    private void StopListening()
    {
        // Removal needs the same delegate that was added, hence the cached _finish; without a seat
        // this does nothing.
        _seat?.OnMounted -= _finish;
        _seat = null;
    }
}
