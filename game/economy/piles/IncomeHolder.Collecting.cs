/*
 * Picks up the items of a pile for an entity and moves their worth from the pile's record into the
 * wallet. Interact notes the entity in _inside, and Serve starts a Collect run that interacts with
 * the items slot by slot over several frames. An item's OnCollected leads to PickUp, which removes
 * the piece and adds its value to _collected. Credit books the sums when the last run ends, or at
 * once for an item picked up outside a run. StopInteract keeps the entity for ComesAfter seconds,
 * so that ServeWaiting can still serve it when more lands.
 */
namespace GameModules.ResourceSpending;

// How a pile is picked up.
public sealed partial class IncomeHolder
{
    private const int MostSounds = 4; // a whole pile comes within a few frames
    private const int UsualFrames = 5;
    private const float UsualRate = 60; // frames a second

    /// <summary>
    /// An entity stands here once, the latest last. Until is infinite while it is inside, and a
    /// clock time once it has left.
    /// </summary>
    private readonly List<(IInteractionEntity Who, double Until)> _inside = new(2);
    /// <summary>
    /// Sums since the last Credit. The second holds only the part from stored pieces, because
    /// temporary ones never entered this pile's record.
    /// </summary>
    private readonly Dictionary<CurrencyType, PlaceValueNumberInt> _collected = new(2), _collectedFromRecord = new(2);
    private Action<AudioData>? _play;
    private bool _isInteractionEnabled = true;
    private int _collections;
    private InteractionEntityType _collector;

    /// <summary>Somebody is picking it up right now.</summary>
    public bool IsBeingCollected => _collections > 0;

    public bool IsInteractionEnabled
    {
        get => _isInteractionEnabled;
        set
        {
            _isInteractionEnabled = value;
            if (value) ServeWaiting();
        }
    }

    public event Action<IResourceItem>? OnCollected;

    /// <summary>So much of it has just been put into the wallet, in this frame.</summary>
    public event Action<BigResourceData>? OnCredited;

    private Spares<Collection> SpareCollections => field ??= new(() => new(this));

    public void Interact(IInteractionEntity entity)
    {
        if (!InteractionEntityType.Admits(entity)) return;
        Note(entity, double.PositiveInfinity);
        Serve(entity);
    }

    public void StopInteract(IInteractionEntity entity)
    {
        if (InteractionEntityType.Admits(entity)) Note(entity, World.Clock.Time + ComesAfter);
    }

    /// <summary>A scene may end in the middle of a collection. What the rider has by then is his.</summary>
    protected override void OnDisabled() => Credit();

    private void Note(IInteractionEntity entity, double until)
    {
        for (var i = _inside.Count - 1; i >= 0; i--)
            if (_inside[i].Who == entity) _inside.RemoveAt(i);
        _inside.Add((entity, until));
    }

    private void ServeWaiting()
    {
        for (var i = _inside.Count - 1; i >= 0; i--)
        {
            var (who, until) = _inside[i];
            if (who.IsAlive() && World.Clock.Time < until) Serve(who);
            else _inside.RemoveAt(i);
        }
    }

    private void Serve(IInteractionEntity entity)
    {
        if (!IsInteractionEnabled || IsEmpty || !Object.IsActive) return;
        var collection = SpareCollections.Take();
        collection.Collector = entity;
        Run(collection.Steps);
    }

    /// <summary>From the top, a few places each frame, and more where frames are slow. The wallet gets the whole at the end.</summary>
    private IEnumerable<Wait> Collect(Collection collection)
    {
        var entity = collection.Collector;
        _collections++;
        try
        {
            // Slots in a frame, not items: 30 slots give 30 / 5 = 6, 80 give 16, which the default
            // limit cuts to 10, and 3 give 0, raised to 1.
            var inFrame = Math.Clamp(_slots!.Count / UsualFrames, 1, Math.Max(CollectMaxItemCountInTick, 1));
            var left = inFrame;
            for (var i = _slots.Count - 1; i >= 0 && entity.IsAlive(); i--)
            {
                // Interact can end in PickUp, which shortens _pieces, so k is checked again before
                // each access.
                for (var k = _pieces.Count - 1; k >= 0; k--)
                    if (k < _pieces.Count && _pieces[k].Slot == _slots[i]) _pieces[k].Item.Interact(entity);
                if (--left > 0) continue;
                yield return Wait.Frame;
                // At 30 frames a second Delta is 1/30, and 1/30 * 60 = 2 doubles the slots of the
                // next frame.
                left = inFrame * Math.Max((int)MathF.Round(World.Clock.Delta * UsualRate), 1);
            }
        }
        finally
        {
            // Reached also when the entity is gone before the bottom slot. With several rounds
            // under way, the last one to end credits for all.
            if (--_collections == 0) Credit();
            SpareCollections.GiveBack(collection);
        }
    }

    private void PickUp(IResourceItem item, InteractionEntityType collector)
    {
        item.OnCollected -= _pickUp;
        if (PieceOf(item) is not { } piece) return;
        PlayLater(PickUpAudioData ?? _resourcesConfig.GetResourceData(item.CurrencyType)?.ReceivedAudioData, PickUpDelay);
        PlayLater(CollectedAudioData, CollectedDelay);
        // The item is not despawned here: GiveBack stays subscribed to its OnDespawned and returns
        // it to the pool then.
        Remove(piece, giveBack: false);
        _collector = collector;
        Count(_collected, item);
        if (piece.IsStored) Count(_collectedFromRecord, item);
        OnCollected?.Invoke(item);
        if (_collections == 0) Credit();
        TellEmpty();
    }

    private Piece? PieceOf(IResourceItem item)
    {
        foreach (var piece in _pieces)
            if (piece.Item == item) return piece;
        return null;
    }

    private static void Count(Dictionary<CurrencyType, PlaceValueNumberInt> sums, IResourceItem item) =>
        sums[item.CurrencyType] = sums.GetValueOrDefault(item.CurrencyType) + item.Value;

    /// <summary>Moves what was picked up from the record into the wallet, both in the same frame.</summary>
    private void Credit()
    {
        if (_collected.Count == 0) return;
        // Copied because the sums are cleared before the wallet and the listeners are called; a
        // Credit they set off finds nothing to book twice.
        BigResourceData[] collected = [.. _collected.Select(sum => new BigResourceData(sum.Key, sum.Value))];
        foreach (var (currency, sum) in _collectedFromRecord)
            Record.Income[currency] = MathPV.Max(0, Record.Income.GetValueOrDefault(currency) - sum);
        if (_collectedFromRecord.Count > 0) _saveService.Save(UniqueID, Record);
        _collected.Clear();
        _collectedFromRecord.Clear();
        foreach (var sum in collected)
        {
            Credit(sum);
            OnCredited?.Invoke(sum);
        }
    }

    private void Credit(BigResourceData resource)
    {
        // Icons fly only to a player still listed in _inside. If none is found, Who is null and
        // the wallet is paid directly.
        var rider = _collector == InteractionEntityType.Player ? _inside.Find(one => one.Who.Interactor.EntityType == _collector).Who : null;
        if (rider != null) _underWay.AddFlying(resource, rider.Object, IconDelay);
        else _resourcesService.AddResource(resource, _collector);
    }

    private void PlayLater(AudioData? sound, float delay)
    {
        if (sound != null) World.Tweens.Call(delay, sound, _play ??= Play);
    }

    private void Play(AudioData sound) => _audioService.Play(sound, Object.Position, maxCounts: MostSounds);

    /// <summary>One round over the pile. Several may be under way, while coins go on landing.</summary>
    private sealed class Collection(IncomeHolder pile) : KeptRun<Collection>(pile.Collect)
    {
        public IInteractionEntity Collector { get; set; } = null!;
    }
}
