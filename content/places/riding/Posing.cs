namespace Content.Places;

/// <summary>The player's own horse makes the movement that suits where it has its treat. Only in the stall is there something to sink into.</summary>
internal sealed class Posing : HorseInteractionBehavior
{
    public required Cue InStall { get; init; }
    public required Cue Elsewhere { get; init; }

    /// <summary>It cannot lie down then.</summary>
    public required Cue UnderRider { get; init; }

    protected override void Start(IServedHorse horse)
    {
        var isRidden = horse is RidingHorseActor { RidingMoveController.IsMounted: true };
        horse.SetTrigger(isRidden ? UnderRider : InteractablePlace is HorseTreat { IsInStall: true } ? InStall : Elsewhere);
        CompleteInteraction();
    }
}
