namespace Content.Manners;

// Who has stopped with a load a few steps from where it belongs: on the pad for something else, or beside the empty shelf.
internal sealed partial class HalfStep
{
    private Predicate<ItemTransferMediator>? _weighShelf, _isPad;
    private Predicate<WaitItemInHolderInteractionBehavior>? _isWaitingForLoad;
    private ItemTransferMediator? _belongsOn, _pad; // the latter takes other goods, and he stands on it
    private double _broughtAt = double.NegativeInfinity;

    /// <summary>The nearest that takes some of it, unless what he stands at is of use to him. He is taken there once, until he is steered or serves.</summary>
    private SceneObject? FindShelf()
    {
        if (((Player)_player).ItemHolder.IsEmpty) _broughtAt = World.Clock.Time; // what he is handed here is his to take there
        if (_servedAt <= _broughtAt && !_rider.HasSteppedSince(_broughtAt)) return null;
        if (_rider.HasOnlyGotOn || _rider.HasJustPaid) return null;
        if (!_rider.HasComeToStay(isPlain: true)) return null;
        _belongsOn = null;
        _pad = World.Find(_isPad ??= static shelf => shelf.Type == TransferType.Input && shelf.InteractableArea.Holds(InteractionEntityType.Player));
        World.Find(_weighShelf ??= WeighShelf);
        if (_belongsOn == null || World.Find(_isHandingOver) != null) return null;
        if (_pad == null && !_belongsOn.ItemHolder.IsEmpty) return null;
        if (HasServed && World.Find(_isWaitingForLoad ??= IsWaitingForLoad) == null) return null;
        var area = _belongsOn.InteractableArea;
        var hesitation = area.Hesitation?.Invoke((Player)_player) ?? 0;
        if (hesitation > 0 && !_rider.IsOnMark) return null; // he was sent elsewhere with it, and only pauses on his way
        var patience = _pad != null ? Intent.Plain : _rider.HasErrand ? Intent.Wondering : Intent.Unsure;
        return _rider.Stayed() < MathF.Max(patience, hesitation) ? null : area.Object;
    }

    private bool WeighShelf(ItemTransferMediator shelf)
    {
        var (area, load) = (shelf.InteractableArea, ((Player)_player).ItemHolder);
        if (area.Holds(InteractionEntityType.Player) || !_rider.IsNearer(area.Object, _belongsOn?.InteractableArea.Object)) return false;
        if (IsBesidePad(shelf) && shelf.IsMeantFor(load) && IsShortOf(area.Object, Lengths, Round)) _belongsOn = shelf;
        return false;
    }

    /// <summary>Whoever has just taken the last of it waits for his hands, and comes first.</summary>
    private bool IsWaitingForLoad(WaitItemInHolderInteractionBehavior guest) => guest.IsWaiting && guest.ItemHolder == _belongsOn!.ItemHolder;

    /// <summary>Who has come to one place with his load, or serves there, is not taken to the next, though there is no room for more.</summary>
    private bool IsBesidePad(ItemTransferMediator shelf)
    {
        var here = _pad != null ? _pad.Object : HasServed ? _last!.Object : null;
        return here == null || here.FindAbove<ActorInteractablePlace>() == shelf.Object.FindAbove<ActorInteractablePlace>();
    }
}
