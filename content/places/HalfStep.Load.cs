namespace Content.Places;

// Who has stopped with a load a few steps from where it belongs: on the pad for something else, or beside the empty shelf.
internal sealed partial class HalfStep
{
    private Predicate<ItemTransferMediator>? _weighShelf, _isPad;
    private ItemTransferMediator? _belongsOn, _pad; // the latter takes other goods, and he stands on it
    private double _broughtAt;

    /// <summary>The nearest that takes some of it, unless what he stands at is of any use to him. He is taken there once, until he is steered again.</summary>
    private SceneObject? FindShelf()
    {
        if (_player.IsHandsEmpty || _rider.SteeredAt < _broughtAt || _rider.HasOnlyGotOn || _rider.HasJustPaid) return null;
        if (!_rider.HasComeToStay(isPlain: true)) return null;
        _belongsOn = null;
        _pad = World.Find(_isPad ??= static shelf => shelf.Type == TransferType.Input && shelf.InteractableArea.Holds(InteractionEntityType.Player));
        if (World.Find(_weighShelf ??= WeighShelf) != null || _belongsOn == null) return null;
        if (_pad == null && !_belongsOn.ItemHolder.IsEmpty) return null;
        var area = _belongsOn.InteractableArea;
        var hesitation = area.Hesitation?.Invoke((Player)_player) ?? 0;
        if (hesitation > 0 && !_rider.IsOnMark) return null; // he was sent elsewhere with it, and only pauses on his way
        var patience = _pad != null ? Intent.Plain : _rider.HasErrand ? Intent.Wondering : Intent.Unsure;
        return _rider.Stayed() < MathF.Max(patience, hesitation) ? null : area.Object;
    }

    /// <summary>Tells whether he is busy here.</summary>
    private bool WeighShelf(ItemTransferMediator shelf)
    {
        var (area, load) = (shelf.InteractableArea, ((Player)_player).ItemHolder);
        if (area.Holds(InteractionEntityType.Player)) return shelf.ItemHolder.ItemFilter.Any || _rider.IsOfUse(shelf);
        var spot = area.Object.Position;
        var isNearer = _belongsOn == null || Vector3.Distance(_rider.Here, spot) < Vector3.Distance(_rider.Here, _belongsOn.InteractableArea.Object.Position);
        if (isNearer && IsBesidePad(shelf) && shelf.IsMeantFor(load) && IsShortOf(area.Object, Lengths, Round)) _belongsOn = shelf;
        return false;
    }

    /// <summary>Who has come to one place with his load is not taken to the next, though there is no room for more.</summary>
    private bool IsBesidePad(ItemTransferMediator shelf) =>
        _pad == null || _pad.Object.FindAbove<ActorInteractablePlace>() == shelf.Object.FindAbove<ActorInteractablePlace>();
}
