namespace GameCore.Gameplay.Interactable;

/// <summary>
/// Whoever has taken what a guest asks for is led to that guest, also if he is asked for it later. The story has a line of its own, which leads
/// there if it needs the coins, so it must be over.
/// </summary>
public sealed class ItemPickupPathRequest : Component
{
    private IPlayer _player = null!;
    private IPathRendererQueue _pathRendererQueue = null!;
    private IItemHolder? _playerItemHolder;
    private IItem? _trackedItem;
    private ItemData? _led; // what he has in his arms, and is shown the way for

    public required string PathId { get; init; }
    public int PathPriority { get; init; }

    /// <summary>Where such things are fetched.</summary>
    public required ItemTransferMediator SourceMediator { get; init; }

    public required CentralRequestManager CentralRequestManager { get; init; }

    protected override void OnStarted()
    {
        _playerItemHolder = (_player as IItemHolderOwner)?.ItemHolder;
        if (_playerItemHolder == null) return;
        SourceMediator.ItemHolder.OnUnreserved += Leave;
        _playerItemHolder.OnReserved += Arrive;
        _playerItemHolder.OnUnreserved += HandOver;
        CentralRequestManager.OnRequestRegistered += Lead;
        CentralRequestManager.OnRequestCompleted += Complete;
    }

    protected override void OnDestroyed()
    {
        if (_playerItemHolder == null) return;
        SourceMediator.ItemHolder.OnUnreserved -= Leave;
        _playerItemHolder.OnReserved -= Arrive;
        _playerItemHolder.OnUnreserved -= HandOver;
        CentralRequestManager.OnRequestRegistered -= Lead;
        CentralRequestManager.OnRequestCompleted -= Complete;
        StopTracking();
    }

    private void Leave(IItemHolder source, ItemHolderEventArgs args)
    {
        if (_led == null) _trackedItem = args.Item;
    }

    private void Arrive(IItemHolder hands, ItemHolderEventArgs args)
    {
        if (args.Item == _trackedItem) Lead(args.Item.ItemData);
    }

    private void Lead(ItemData kind)
    {
        var isFromHere = SourceMediator.ItemHolder.ItemFilter.ContainsFilter(kind.UniqueID);
        if (_led != null || !isFromHere || _playerItemHolder!.GetItemCount(kind.UniqueID) == 0) return;
        if (World.Find<ISendsRider>() is { IsOver: false } || !CentralRequestManager.TryGetDestination(kind, out var destination)) return;
        _led = kind;
        _pathRendererQueue.AddPath(PathId, PathPriority, _player.MoveController.Transform, destination.FocusPoint);
    }

    private void HandOver(IItemHolder hands, ItemHolderEventArgs args)
    {
        if (hands.IsEmpty) StopTracking();
    }

    private void Complete(ItemData kind)
    {
        if (_led?.UniqueID == kind.UniqueID) StopTracking();
    }

    private void StopTracking()
    {
        if (_led == null) return;
        _pathRendererQueue.RemovePath(PathId);
        _trackedItem = null;
        _led = null;
    }

    [Inject]
    private void Construct(IPlayer player, IPathRendererQueue pathRendererQueue)
    {
        _player = player;
        _pathRendererQueue = pathRendererQueue;
    }
}
