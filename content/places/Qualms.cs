namespace Content.Places;

/// <summary>
/// For how long somebody stands before a trash can until it takes anything from him. What he throws away is gone, so it is for ever unless he has
/// plainly come to it: he was sent here, or his own feet or the middle of his horse are on its paint, on no other mark, and nobody waits for his load.
/// </summary>
internal sealed class Qualms(InteractableArea can)
{
    private const float Never = float.PositiveInfinity, Moment = 1; // second

    private readonly Errand _errand = new(can);

    public float Before(IInteractionEntity one)
    {
        if (Handover.IsGoal(can)) return Moment;
        if (one.Interactor.IsInAreaBeside(can)) return Never;
        return one is not Player || IsOnPaint(one) && !_errand.IsElsewhere(one) ? Moment : Never;
    }

    private bool IsOnPaint(IInteractionEntity one) => Vector3.Distance(one.Interactor.Ground, can.Object.Position) < NearMark.Inside;
}
