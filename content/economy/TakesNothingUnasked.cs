namespace Content.Economy;

/// <summary>
/// A price that comes up under the rider's feet takes nothing until he means it. Who has all that it costs takes a step, or stays for a while;
/// of who has less it takes the purse only if he does both.
/// </summary>
internal sealed class TakesNothingUnasked(SpendArea price) : Component
{
    private const float Step = 0.15f; // metres
    private const float TimeToLook = 2, Rising = 0.2f; // seconds

    private double _came;
    private Vector3? _found;

    protected override void OnCreated()
    {
        price.InteractableArea.OnTouched += Find;
        price.InteractableArea.OnLeft += Forget;
        price.InteractableArea.Hesitation = Hesitate;
    }

    protected override void OnEnabled()
    {
        _came = World.Clock.Time;
        _found = null;
    }

    protected override void OnDestroyed()
    {
        price.InteractableArea.OnTouched -= Find;
        price.InteractableArea.OnLeft -= Forget;
    }

    /// <summary>The mark grows while it comes up, and touches him only when it is as large.</summary>
    private void Find(IInteractionEntity entity)
    {
        if (World.Clock.Time - _came < price.ShowDuration + Rising) _found = entity.Object.Position;
    }

    private void Forget(IInteractionEntity entity) => _found = null;

    private float Hesitate(IInteractionEntity entity)
    {
        if (_found is not { } spot) return 0;
        var hasMoved = Vector3.Distance(spot, entity.Object.Position) > Step;
        if (price.IsAffordable) return hasMoved ? 0 : TimeToLook;
        return hasMoved ? TimeToLook : float.PositiveInfinity;
    }
}
