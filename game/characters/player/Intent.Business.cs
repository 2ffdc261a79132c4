namespace GameCore.Gameplay;

// What he has stopped for. He then wonders about nothing that lies beside it.
public sealed partial class Intent
{
    public enum Deed { Cleared, Earned, Paid }

    private const float Beside = 3, Elsewhere = 4.5f; // metres
    private const float AfterCoins = 2.5f, Beat = 2; // seconds: the latter until what a blow has knocked out is his

    private Predicate<SpendArea>? _isPriceHere;
    private Predicate<IncomeHolder>? _isHeapHere, _isHeapAhead;
    private Predicate<ItemTransferMediator>? _isShelfAhead, _isShelfHere;
    private Vector3? _doneAt;
    private double _earnedAt, _paidAt;

    /// <summary>What he has done last. He looks at that until he has been elsewhere.</summary>
    public Deed? Done => _doneAt == null ? null
        : SwungAt >= Math.Max(_earnedAt, _paidAt) ? Deed.Cleared : _earnedAt > _paidAt ? Deed.Earned : Deed.Paid;

    public bool IsBesidePrice => World.Find(_isPriceHere ??= price => price is { IsWorking: true, IsEnabled: true } && IsWithin(Beside, price)) != null;

    public bool IsBesideCoins => World.Find(_isHeapHere ??= heap => heap is { IsWorking: true, IsEmpty: false } && IsWithin(Beside, heap)) != null;

    /// <summary>He has taken coins, and not moved since.</summary>
    public bool HasJustEarned => _earnedAt > 0 && !HasSteppedSince(_earnedAt);

    /// <summary>He stands where he has paid for something, and the player has not wanted anything else since.</summary>
    public bool HasJustPaid => _doneAt != null && _paidAt > SteeredAt;

    /// <summary>There are coins to pay or to pick up, or he looks at what he has done.</summary>
    public bool HasErrand => Done != null || IsBesidePrice || IsBesideCoins;

    /// <summary>The arrow leads him to a price, and he has all that it takes. No guest is of interest to him on his way there.</summary>
    public bool IsSentToPay => Goal?.Find<SpendArea>() is { IsAffordable: true };

    /// <summary>He has not come for coins, or stays once he has them.</summary>
    public bool IsUpToWork => !IsBesideCoins && (!HasJustEarned || !IsBesidePrice && Rested() > AfterCoins);

    /// <summary>When he last swung his tool.</summary>
    public double SwungAt { get; private set; }

    /// <summary>Since his last step.</summary>
    private bool HasSwung => SwungAt > _steppedAt;

    /// <summary>He has come for a mark, also between two guests, and not for his horse.</summary>
    public bool IsOnMark => WouldMeanMark(Here);

    /// <summary>He works or pays where he has stopped, so guests wait longer before they ride through him.</summary>
    public bool IsBusyHere => IsSwinging || HeapLeft != null || AreHandsBusy || IsPaying;

    private bool IsPaying => World.Find<SpendArea>(static price => price.IsTaking) != null;

    private Workplaces Workplaces => field ??= new(World);

    private bool IsWithin(float metres, Component one) => Vector3.Distance(one.Object.Position, Here) < metres;

    /// <summary>A mark, a pad or a pile lies a few steps right before him, so he may only be on his way to that.</summary>
    public bool IsBeforeMark => Workplaces.AreBefore(Here, _player.CurrentMoveController.Transform.Forward);

    /// <summary>He walks toward coins or goods that lie there, or with a load toward where that is wanted.</summary>
    public bool IsBeforeGoods => World.Find(_isHeapAhead ??= heap => heap is { IsWorking: true, IsEmpty: false } && IsAhead(heap.Object)) != null
        || World.Find(_isShelfAhead ??= shelf => shelf.IsWorking && IsAhead(shelf.InteractableArea.Object) && IsOfUse(shelf)) != null;

    /// <summary>If he stood there.</summary>
    public bool WouldMeanMark(Vector3 spot) => Workplaces.AreHis(spot);

    /// <summary>The last game has ended while he stood here after a payment.</summary>
    public void GoOnAsPayer(Vector3 here) => (_paidAt, _doneAt) = (World.Clock.Time, here);

    /// <summary>And he does not run into a fence on his way there.</summary>
    private bool IsAhead(SceneObject one)
    {
        const float InSight = 7.5f, Aside = 0.9f, Share = 0.35f, Steps = 1.5f; // metres, and how much further aside a key may lead him with each
        var (way, forward) = ((one.Position - Here).WithY(0), _player.CurrentMoveController.Transform.Forward);
        var ahead = Vector3.Dot(way, forward);
        return ahead > 0 && way.Length() < InSight && (way - forward * ahead).Length() < MathF.Max(Aside, ahead * Share)
            && World.Space.Ways is var ways && ways.NearestFree(Here) is var feet && ways.IsStraight(feet, feet + forward * MathF.Min(ahead, Steps));
    }

    /// <summary>It has room for some of his load, or something for his arms.</summary>
    public bool IsOfUse(ItemTransferMediator shelf)
    {
        var arms = ((IItemHolderOwner)_player).ItemHolder;
        return shelf.Type == TransferType.Input ? shelf.IsMeantFor(arms)
            : !arms.IsFull && !shelf.ItemHolder.IsEmpty && shelf.InteractableArea.InteractionEntityType.HasFlag(InteractionEntityType.Player);
    }

    private void NoteErrand()
    {
        if (IsSwinging) (SwungAt, _doneAt) = (World.Clock.Time, Here);
        else if (_doneAt is { } spot && Vector3.Distance(spot, Here) > Elsewhere) _doneAt = null;
    }

    private void Hear(ResourceUpdateMessage change)
    {
        var isEarned = change is { ResourceType: CurrencyType.Money, EntityType: InteractionEntityType.Player } && change.ChangeAmount > 0;
        if (isEarned && World.Clock.Time < SwungAt + Beat) return; // that has fallen out of what he clears
        if (isEarned) _earnedAt = World.Clock.Time;
        else if (change.ChangeAmount < 0 && IsBesidePrice) _paidAt = World.Clock.Time;
        else return;
        _doneAt = Here;
    }
}
