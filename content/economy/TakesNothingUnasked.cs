using Content.Places;

namespace Content.Economy;

/// <summary>
/// A price takes nothing from who has not come for it, or only stops there for a moment. One that comes up under his feet rises over him at once. If the
/// arrow shows it he only has to stay: a ring fills round it until the first coin flies.
/// </summary>
/// <param name="size">Of its mark, in metres.</param>
internal sealed class TakesNothingUnasked(SpendArea price, float size) : Component
{
    private WaitingRing _ring = null!;
    private bool _isUnderHim;

    protected override void OnCreated()
    {
        _ring = Object.Add(new WaitingRing(size));
        price.InteractableArea.OnTouched += Find;
        price.InteractableArea.OnLeft += Forget;
        price.InteractableArea.Hesitation = Hesitate;
    }

    protected override void OnDestroyed()
    {
        price.InteractableArea.OnTouched -= Find;
        price.InteractableArea.OnLeft -= Forget;
    }

    private void Find(IInteractionEntity entity)
    {
        _isUnderHim = price.InteractableArea.SeenSince > World.Clock.Time && price.CanTake;
        if (_isUnderHim) price.MoveableLabel?.Activate();
    }

    private void Forget(IInteractionEntity entity)
    {
        if (_isUnderHim) price.MoveableLabel?.Deactivate();
        _isUnderHim = false;
    }

    private float Hesitate(IInteractionEntity entity)
    {
        if (entity is not Player { Intent: var rider }) return 0;
        var isGoal = rider.Goal == Object;
        if (rider.HasComeFor(price.InteractableArea)) return isGoal ? 0 : rider.Hesitation(isPlain: true);
        if (isGoal && _isUnderHim) _ring.Show(rider.Stayed(price.InteractableArea.SeenSince) / Intent.Wondering);
        return float.PositiveInfinity;
    }
}
