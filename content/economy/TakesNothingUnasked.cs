using Content.Places;
using Content.Talkers;

namespace Content.Economy;

/// <summary>
/// A price takes nothing from a rider who only stops there for a moment, unless he was sent to it. One that comes up under his feet waits until he has
/// had time to read it, and means it. Who has all that it costs stays for a while. Who has less takes a step and stays, or hears that he only has to stay
/// for what he has. Meanwhile the price rises over him, and a ring fills round it.
/// </summary>
/// <param name="size">Of its mark, in metres.</param>
internal sealed class TakesNothingUnasked(SpendArea price, float size) : Component
{
    private const float TimeToRead = 2.5f, TimeToDecide = 4, TimeToLook = 2, Rising = 0.2f, Halt = 0.5f; // seconds
    private const string Offer = "Not enough yet, but if I stay, I pay what I have.";

    private StaysForIt _consent = null!;
    private WaitingRing _ring = null!;
    private double _came;

    private float TimeToStay => price.IsAffordable ? TimeToDecide : TimeToRead + StaysForIt.TimeToLeave;

    private double? _foundAt;

    protected override void OnCreated()
    {
        _consent = Object.Add(new StaysForIt(price.InteractableArea));
        _ring = Object.Add(new WaitingRing(size));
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
        if (World.Clock.Time - _came >= price.ShowDuration + Rising) return;
        _foundAt = World.Clock.Time;
        if (price.CanTake) price.MoveableLabel?.Activate();
    }

    private void Forget(IInteractionEntity entity)
    {
        if (_foundAt != null) price.MoveableLabel?.Deactivate();
        _foundAt = null;
    }

    private float Hesitate(IInteractionEntity entity)
    {
        if (entity is not Player rider) return 0;
        if (rider.Intent.IsOutOfPicture) _came = World.Clock.Time; // he reads it when the camera is back
        if (_foundAt != null && price.CanTake) _ring.Show((float)(World.Clock.Time - Math.Max(_came, _foundAt.Value)) / TimeToStay);
        var paysAll = _foundAt != null && price.IsAffordable; // the sentence that names it comes a moment after it
        if (World.Clock.Time - _came < (paysAll ? TimeToDecide : TimeToRead)) return float.PositiveInfinity;
        if (_foundAt is not { } moment) return rider.Intent.Goal == Object ? 0 : Halt;
        return paysAll ? 0 : rider.Intent.HasSteppedSince(moment) ? TimeToLook : HasBeenOffered() ? 0 : float.PositiveInfinity;
    }

    /// <summary>He has had time to read it, and to walk on.</summary>
    private bool HasBeenOffered()
    {
        if (!_consent.IsSaid && World.Clock.Time - _came > TimeToLook && price.CanTake) _consent.Say(Offer);
        return _consent.HasAgreed;
    }
}
