namespace GameCore.Gameplay.Interactable;

// Some treats are only themselves in the stall. For a new one the horse stands by until the guest who is there has left, and goes in before the next.
public sealed partial class HorseTreat
{
    private const float Turn = 25, WithinSight = 12; // seconds, and metres from the player

    private bool _isInLine;

    /// <summary>For a treat that is a poor copy elsewhere: where the guest ahead of the horse waits for goods. He gets them at once.</summary>
    public IItemHolder? Shelf { get; init; }

    public Template? Goods { get; init; }

    /// <summary>The player's horse, if nobody sits on it.</summary>
    private RidingHorseActor? Loose => World.Find<MountHub>()?.RidingHorseActor is { RidingMoveController.IsMounted: false } horse ? horse : null;

    private bool IsTurnComing => Shelf != null && !IsInStall && !IsStallFree && _waited < Turn && Loose != null;

    private IEnumerable<Wait> StandInLine()
    {
        while (IsTurnComing && IsPictureTaken) yield return Wait.Frame;
        _isInLine = IsTurnComing;
        if (!_isInLine) yield break;
        if (Shelf!.IsEmpty) _pool.SpawnInto(Shelf, Goods!);
        for (; IsTurnComing; _waited += Passed) yield return Wait.Frame;
        _isInLine = false;
        _waited = 0;
        if (IsInStall && (IsPictureTaken || Loose is not { IsAtLeisure: true })) LeaveStall();
    }

    /// <summary>The stall is kept for a horse that can come at once. Guests do not wait for one that is busy.</summary>
    private void TakeTurn(ActorInteractablePlace place, ActorInteractablePlaceEventArgs left)
    {
        if (!_isInLine || !_inviting.IsRunning || IsInStall || IsPictureTaken || left.Slot != place.ActorHolder.Slots[0]) return;
        if (Loose is not { IsAtLeisure: true } horse || Vector3.Distance(Rider, Stall.Position) > WithinSight) return;
        _slot = left.Slot;
        _slot.Reserve(horse);
    }
}
