namespace GameCore.Gameplay.Interactable;

/// <summary>The rider comes back and gets on.</summary>
public sealed class MountHorseInteractionBehavior : HorseInteractionBehavior
{
    private MountController? _seat;
    private Action<IRider>? _finish;

    public override void InterruptInteraction() => StopListening();

    protected override void Start(HorseActor horse)
    {
        if (horse.MountController.IsMounted || horse.Context.Rider is not { } rider)
        {
            CompleteInteraction();
            return;
        }
        rider.Context.IsRiding = true;
        _seat = horse.MountController;
        _seat.OnMounted += _finish ??= Finish;
    }

    private void Finish(IRider rider)
    {
        StopListening();
        CompleteInteraction();
    }

    private void StopListening()
    {
        _seat?.OnMounted -= _finish;
        _seat = null;
    }
}
