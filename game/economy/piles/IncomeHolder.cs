namespace GameModules.ResourceSpending;

/// <summary>
/// A pile in a scene. What lies on it stands in its record from the moment it is added until the frame in which the wallet
/// gets it; the items only show it. An amount is never split into items that are worth nothing.
/// </summary>
public sealed partial class IncomeHolder : Component, IIncomeHolder, IInteractable, IKeepsRecord
{
    private readonly List<Piece> _pieces = [];
    private List<IncomeSlot>? _slots; // lowest first; none until it wakes
    private readonly Dictionary<CurrencyType, PlaceValueNumberInt> _hundredths = []; // of a coin, which multipliers have left over
    private bool _wasEmpty = true;
    private GameResources.ItemHolderEventHandler? _pickUp, _giveBack;
    private ILevelsService _levelsService = null!;
    private ISaveService _saveService = null!;
    private IPoolService _poolService = null!;
    private IAudioService _audioService = null!;
    private IIncomeService _incomeService = null!;
    private IGameResourcesService _resourcesService = null!;
    private ResourcesUnderWay _underWay = null!;
    private GameResourcesConfig _resourcesConfig = null!;

    public required string UniqueID { get; init; }

    /// <summary>Items of an addition that names no number.</summary>
    public int InteractionsCount { get; init; } = 4;

    public int CollectMaxItemCountInTick { get; init; } = 10;
    public bool IsAutoSave { get; init; } = true;
    public InteractionEntityType InteractionEntityType { get; init; } = InteractionEntityType.Player | InteractionEntityType.CollectAssistant;
    public int TemporaryIncomeItemsCount { get; init; } = 30;
    public float NextItemDelay { get; init; } = 0.3f;

    /// <summary>The height in the world over which items fly.</summary>
    public float PathHeight { get; init; } = 2;

    public float PathDuration { get; init; } = 0.5f;
    public Easing PathEase { get; init; } = Ease.OutQuint;

    /// <summary>The sound of the currency, if not given.</summary>
    public AudioData? PickUpAudioData { get; init; }

    public float PickUpDelay { get; init; } = 0.3f;
    public AudioData? CollectedAudioData { get; init; }
    public float CollectedDelay { get; init; } = 0.3f;

    /// <summary>When the rider has the first items, and their icons go on to the panel.</summary>
    public float IconDelay { get; init; } = 0.6f;

    /// <summary>Seconds in which what lands there still comes after somebody who has left.</summary>
    public float ComesAfter { get; init; }

    /// <summary>Amounts up to this do not count.</summary>
    public PlaceValueNumberInt MinIncomeAmount { get; init; }

    public bool IsEmpty => _pieces.Count == 0;

    /// <summary>What lies there, if anything does: not every pile is of coins.</summary>
    public CurrencyType? Currency => _pieces is [var piece, ..] ? piece.Item.CurrencyType : null;

    public event Action<bool>? OnEmptyChanged;

    /// <summary>It is worth more or less than before.</summary>
    public event Action? OnIncomeChanged;

    private SaveData Record => field ??= _saveService.Load<SaveData>(UniqueID);

    [Inject]
    private void Construct(
        ILevelsService levelsService,
        ISaveService saveService,
        IPoolService poolService,
        IAudioService audioService,
        IIncomeService incomeService,
        IGameResourcesService resourcesService,
        ResourcesUnderWay underWay,
        GameResourcesConfig resourcesConfig)
    {
        _levelsService = levelsService;
        _saveService = saveService;
        _poolService = poolService;
        _audioService = audioService;
        _incomeService = incomeService;
        _resourcesService = resourcesService;
        _underWay = underWay;
        _resourcesConfig = resourcesConfig;
    }

    public void Add(
        CurrencyData currency,
        PlaceValueNumberInt amount,
        Vector3 spawnPoint,
        int interactionsCount = 0,
        Func<SpawnTweenContext, Tween>? animation = null,
        bool isSave = true,
        Action? onComplete = null)
    {
        var isStored = isSave && IsAutoSave;
        if (TryRecord(currency.CurrencyType, ref amount, isStored)) Throw(currency, amount, spawnPoint, interactionsCount, animation, isStored, onComplete);
    }

    public PlaceValueNumberInt Promise(CurrencyData currency, PlaceValueNumberInt amount) =>
        TryRecord(currency.CurrencyType, ref amount, IsAutoSave) ? amount : 0;

    public void Fulfil(CurrencyData currency, PlaceValueNumberInt amount, Vector3 spawnPoint, int interactionsCount = 0, Action? onComplete = null) =>
        Throw(currency, amount, spawnPoint, interactionsCount, animation: null, IsAutoSave, onComplete);

    public void AddImmediately(CurrencyData currency, PlaceValueNumberInt amount, Vector3 spawnPoint, bool isSave = true)
    {
        var isStored = isSave && IsAutoSave;
        if (!TryRecord(currency.CurrencyType, ref amount, isStored)) return;
        Place(currency, amount, InteractionsCount, isStored);
        ServeWaiting();
    }

    public PlaceValueNumberInt WorthOf(CurrencyType currency, PlaceValueNumberInt amount) =>
        _incomeService.GetAdjustedIncomeAmount(_levelsService.ActiveScene, BusinessType.None, currency, amount);

    public PlaceValueNumberInt GetCurrentIncome()
    {
        PlaceValueNumberInt sum = 0;
        foreach (var piece in _pieces) sum += piece.Item.Value;
        return sum;
    }

    /// <summary>Shows an amount that belongs to someone else's record, in place of the last one.</summary>
    public void SetTemporaryIncome(CurrencyData currency, PlaceValueNumberInt amount)
    {
        ClearTemporaryIncome();
        if (amount <= MinIncomeAmount) return;
        Place(currency, amount, TemporaryIncomeItemsCount, isStored: false);
        ServeWaiting();
    }

    public void ClearTemporaryIncome()
    {
        for (var i = _pieces.Count - 1; i >= 0; i--)
            if (!_pieces[i].IsStored) Remove(_pieces[i], giveBack: true);
        TellEmpty();
    }

    protected override void OnCreated()
    {
        _slots = [.. Object.All<IncomeSlot>().OrderBy(Rank)];
        foreach (var (type, amount) in Record.Income)
        {
            if (_resourcesConfig.GetResourceData(type) is { } currency) Place(currency, amount, InteractionsCount, isStored: true);
            else World.Log.Warning($"[IncomeHolder] {Object.Path}: saved income has unknown CurrencyType={type}, skipping.");
        }
    }

    /// <summary>In steps of ten centimetres, so that a row is one row.</summary>
    private static (float Layer, float Row, float Column) Rank(IncomeSlot slot)
    {
        var steps = Vector3.Round(slot.Object.Position * 10);
        return (steps.Y, steps.Z, steps.X);
    }

    private bool TryRecord(CurrencyType currency, ref PlaceValueNumberInt amount, bool isStored)
    {
        amount = Adjusted(currency, amount);
        if (amount <= MinIncomeAmount) return false;
        if (!isStored) return true;
        Record.Income[currency] = Record.Income.GetValueOrDefault(currency) + amount;
        _saveService.Save(UniqueID, Record);
        return true;
    }

    /// <summary>Ten percent of sixteen coins are more than one: what is left over counts for the next payment.</summary>
    private PlaceValueNumberInt Adjusted(CurrencyType currency, PlaceValueNumberInt amount)
    {
        var hundredths = _hundredths.GetValueOrDefault(currency) + WorthOf(currency, amount * 100);
        _hundredths[currency] = hundredths % 100;
        return hundredths / 100;
    }

    private void Place(CurrencyData currency, PlaceValueNumberInt amount, int count, bool isStored)
    {
        foreach (var piece in Spawn(currency, amount, Object.Position, count, isStored))
        {
            piece.Item.Transform.Place(piece.Slot.Object.Position, piece.Slot.Object.Rotation);
            Land(piece);
        }
    }

    /// <summary>Free places are filled from below. What finds none goes to others, and is added to what lies there when it lands.</summary>
    private List<Piece> Spawn(CurrencyData currency, PlaceValueNumberInt amount, Vector3 spawnPoint, int count, bool isStored)
    {
        List<Piece> pieces = [];
        if (_slots is not { Count: > 0 } || currency.ResourceItem is not { } template || amount <= 0) return pieces;
        if (amount < count) count = (int)(float)amount;
        var share = amount / count;
        var rest = amount % count;
        var luckyOne = World.Chance.Next(count);
        for (var i = 0; i < count; i++)
        {
            var slot = _slots.Find(static slot => !slot.IsReserved) ?? _slots[World.Chance.Next(_slots.Count)];
            var item = _poolService.Spawn<IResourceItem>(template, spawnPoint, Quaternion.Identity, slot.Object);
            item.Value = i == luckyOne ? share + rest : share;
            item.OnCollected += _pickUp ??= PickUp;
            item.OnDespawned += _giveBack ??= GiveBack;
            var piece = new Piece(item, slot, isStored);
            if (!slot.IsReserved) slot.Reserve(item);
            _pieces.Add(piece);
            pieces.Add(piece);
        }
        TellEmpty();
        return pieces;
    }

    private void Throw(
        CurrencyData currency,
        PlaceValueNumberInt amount,
        Vector3 spawnPoint,
        int interactionsCount,
        Func<SpawnTweenContext, Tween>? animation,
        bool isStored,
        Action? onComplete)
    {
        var pieces = Spawn(currency, amount, spawnPoint, interactionsCount > 0 ? interactionsCount : InteractionsCount, isStored);
        var flying = pieces.Count;
        if (flying == 0) onComplete?.Invoke();
        for (var i = 0; i < pieces.Count; i++)
        {
            var piece = pieces[i];
            var place = piece.Slot.Object;
            var context = new SpawnTweenContext(piece.Item, spawnPoint, place.Position, place.Rotation, () => Land(piece));
            piece.Flight = (animation ?? Fly)(context).After(NextItemDelay * i).OnStop(() =>
            {
                if (--flying > 0) return;
                onComplete?.Invoke();
                ServeWaiting();
            });
        }
    }

    private Tween Fly(SpawnTweenContext context)
    {
        var one = context.Item.Transform;
        var middle = (context.SpawnPoint + context.TargetPosition) / 2;
        middle.Y = PathHeight;
        return World.Tweens.Sequence()
            .Append(one.Follow([middle, context.TargetPosition], PathDuration, isSmooth: false).With(PathEase))
            .Join(one.TurnTo(context.TargetRotation, PathDuration).With(PathEase)).Call(context.Call);
    }

    private void Land(Piece piece)
    {
        foreach (var other in _pieces)
        {
            if (other == piece || !other.IsSameKind(piece)) continue;
            if (other.Slot.Item == other.Item) other.Slot.Add(piece.Item);
            else other.Item.Value += piece.Item.Value; // it shares its place with another kind
            Remove(piece, giveBack: true);
            return;
        }
    }

    private void Remove(Piece piece, bool giveBack)
    {
        _pieces.Remove(piece);
        if (piece.Slot.Item == piece.Item) PassOn(piece.Slot);
        piece.Flight.Stop();
        if (!giveBack) return;
        piece.Item.OnCollected -= _pickUp;
        GiveBack(piece.Item, InteractionEntityType.None);
    }

    /// <summary>To the next item that lies there or is on its way, if there is one.</summary>
    private void PassOn(IncomeSlot slot)
    {
        slot.Unreserve();
        foreach (var piece in _pieces)
            if (piece.Slot == slot && !slot.IsReserved) slot.Reserve(piece.Item);
    }

    private void GiveBack(IResourceItem item, InteractionEntityType collector)
    {
        item.OnDespawned -= _giveBack;
        _poolService.Despawn(item.Transform);
    }

    private void TellEmpty()
    {
        OnIncomeChanged?.Invoke();
        if (_wasEmpty == IsEmpty) return;
        _wasEmpty = IsEmpty;
        OnEmptyChanged?.Invoke(_wasEmpty);
    }

    /// <summary>An item of the pile, on its way there or lying on it.</summary>
    private sealed class Piece(IResourceItem item, IncomeSlot slot, bool isStored)
    {
        public IResourceItem Item => item;
        public IncomeSlot Slot => slot;

        /// <summary>Its value stands in the pile's own record.</summary>
        public bool IsStored => isStored;

        public Tween Flight { get; set; }

        public bool IsSameKind(Piece other) => slot == other.Slot && isStored == other.IsStored && item.CurrencyType == other.Item.CurrencyType;
    }

    [StoredAs("GameModules.ResourceSpending.IncomeHolder+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public SerializableDictionary<CurrencyType, PlaceValueNumberInt> Income = new();
    }
}
