namespace Content.Places;

/// <summary>
/// For how long somebody stands before a trash can until it takes anything from him. What he throws away is gone, so it is for ever unless he has
/// plainly come to it: he was sent here, or his own feet or the middle of his horse are on its paint, on no other mark, and nobody waits for his load.
/// </summary>
internal sealed class Qualms(InteractableArea can)
{
    private const float Never = float.PositiveInfinity, Moment = 1; // second

    private Predicate<ItemTransferMediator>? _isAskingForLoad;
    private Player? _rider;

    public float Before(IInteractionEntity one)
    {
        if (Handover.IsGoal(can)) return Moment;
        if (one.Interactor.IsInAreaBeside(can)) return Never;
        _rider = one as Player;
        return _rider == null || IsOnPaint(one) && can.World.Find(_isAskingForLoad ??= IsAskingForLoad) == null ? Moment : Never;
    }

    private bool IsOnPaint(IInteractionEntity one) => Vector3.Distance(one.Interactor.Ground, can.Object.Position) < NearMark.Inside;

    /// <summary>He was sent there with it.</summary>
    private bool IsAskingForLoad(ItemTransferMediator place) => Handover.IsGoal(place.InteractableArea) && Handover.Wants(place, _rider!.ItemHolder);
}
