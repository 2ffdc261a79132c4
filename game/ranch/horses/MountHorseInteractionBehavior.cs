namespace GameCore.Gameplay.Interactable;

/// <summary>The rider comes back and gets on.</summary>
public sealed class MountHorseInteractionBehavior : HorseInteractionBehavior
{
    private MountController? _seat;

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
        _seat.OnMounted += Finish;
    }

    private void Finish(IRider rider)
    {
        StopListening();
        CompleteInteraction();
    }

    private void StopListening()
    {
        _seat?.OnMounted -= Finish;
        _seat = null;
    }
}
