/*
 * Shows a path from the player to whoever waits for the item just fetched. Leave notes the item
 * that goes out of the source, and Arrive adds the path once that same item reaches the player's
 * hands and a destination is known for it. HandOver and Complete end it through StopTracking. The
 * events must come in this order: an item that reaches the hands without having left the source
 * first gets no path.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Whoever has taken what a guest asked for is led to that guest.</summary>
internal sealed class ItemPickupPathRequest : Component
{
    private IPlayer _player = null!;
    private IPathRendererQueue _pathRendererQueue = null!;
    private IItemHolder? _playerItemHolder;
    private IItem? _trackedItem;
    /// <summary>
    /// True just while the path is shown: set with AddPath, cleared with RemovePath.
    /// </summary>
    private bool _playerHasItem;

    public required string PathId { get; init; }
    public int PathPriority { get; init; }

    /// <summary>Where such things are fetched.</summary>
    public required ItemTransferMediator SourceMediator { get; init; }

    public required CentralRequestManager CentralRequestManager { get; init; }

    protected override void OnStarted()
    {
        _playerItemHolder = (_player as IItemHolderOwner)?.ItemHolder;
        // A player without a holder gets no subscriptions, and OnDestroyed returns early for the
        // same reason.
        if (_playerItemHolder == null) return;
        SourceMediator.ItemHolder.OnUnreserved += Leave;
        _playerItemHolder.OnReserved += Arrive;
        _playerItemHolder.OnUnreserved += HandOver;
        CentralRequestManager.OnRequestCompleted += Complete;
    }

    protected override void OnDestroyed()
    {
        if (_playerItemHolder == null) return;
        SourceMediator.ItemHolder.OnUnreserved -= Leave;
        _playerItemHolder.OnReserved -= Arrive;
        _playerItemHolder.OnUnreserved -= HandOver;
        CentralRequestManager.OnRequestCompleted -= Complete;
        StopTracking();
    }

    private void Leave(IItemHolder source, ItemHolderEventArgs args)
    {
        // While a path is shown, further items taken from the source do not replace the tracked
        // one.
        if (!_playerHasItem) _trackedItem = args.Item;
    }

    private void Arrive(IItemHolder hands, ItemHolderEventArgs args)
    {
        if (args.Item != _trackedItem || _playerHasItem || !CentralRequestManager.TryGetDestination(args.Item.ItemData, out var destination)) return;
        _playerHasItem = true;
        _pathRendererQueue.AddPath(PathId, PathPriority, _player.MoveController.Transform, destination.FocusPoint);
    }

    private void HandOver(IItemHolder hands, ItemHolderEventArgs args)
    {
        // Giving away one of two items keeps the path; it ends when the last one has gone.
        if (hands.IsEmpty) StopTracking();
    }

    private void Complete(ItemData kind)
    {
        if (_trackedItem?.ItemData.UniqueID == kind.UniqueID) StopTracking();
    }

    private void StopTracking()
    {
        if (!_playerHasItem) return;
        _pathRendererQueue.RemovePath(PathId);
        _trackedItem = null;
        _playerHasItem = false;
    }

    [Inject]
    private void Construct(IPlayer player, IPathRendererQueue pathRendererQueue)
    {
        _player = player;
        _pathRendererQueue = pathRendererQueue;
    }
}
