using Content.Talkers;

namespace Content.Economy;

/// <summary>
/// A price that comes up under the rider's feet takes nothing until he has had time to read it, and means it. Who has all that it costs takes a
/// step, or stays for a while. Who has less takes a step and stays, or hears that he only has to stay for what he has.
/// </summary>
internal sealed class TakesNothingUnasked(SpendArea price) : Component
{
    private const float TimeToRead = 3, TimeToDecide = 4.5f, TimeToLook = 2, Rising = 0.2f, TimeToLeave = 2.5f; // seconds
    private const string Offer = "Not enough yet, but if I stay, I pay what I have.";

    private double _came;
    private double? _offered;
    private double? _foundAt;

    protected override void OnCreated()
    {
        price.InteractableArea.OnTouched += Find;
        price.InteractableArea.OnLeft += Forget;
        price.InteractableArea.Hesitation = Hesitate;
    }

    protected override void OnEnabled()
    {
        _came = World.Clock.Time;
        _foundAt = null;
    }

    protected override void OnDestroyed()
    {
        price.InteractableArea.OnTouched -= Find;
        price.InteractableArea.OnLeft -= Forget;
    }

    /// <summary>The mark grows while it comes up, and touches him only when it is as large.</summary>
    private void Find(IInteractionEntity entity)
    {
        if (World.Clock.Time - _came < price.ShowDuration + Rising) _foundAt = World.Clock.Time;
    }

    private void Forget(IInteractionEntity entity)
    {
        _foundAt = null;
        if (_offered != null) price.MoveableLabel?.Deactivate();
        _offered = null;
    }

    private float Hesitate(IInteractionEntity entity)
    {
        if (entity is not Player rider) return 0;
        if (rider.Intent.IsOutOfPicture) _came = World.Clock.Time; // he reads it when the camera is back
        if (World.Clock.Time - _came < TimeToRead) return float.PositiveInfinity;
        if (_foundAt is not { } moment) return 0;
        var hasMoved = rider.Intent.HasSteppedSince(moment);
        if (price.IsAffordable) return hasMoved ? 0 : TimeToDecide; // the sentence that names it comes a moment after it
        return hasMoved ? TimeToLook : HasBeenOffered() ? 0 : float.PositiveInfinity;
    }

    /// <summary>He has had time to read it, and to walk on.</summary>
    private bool HasBeenOffered()
    {
        if (_offered == null && World.Clock.Time - _came > TimeToLook && price.CanTake && World.Find<OwnWords>() is { IsSilent: true } voice)
        {
            price.MoveableLabel?.Activate(); // makes room for his words
            voice.SayHere(Offer);
            _offered = World.Clock.Time;
        }
        return World.Clock.Time - _offered > TimeToLeave;
    }
}
