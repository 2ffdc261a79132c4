namespace GameCore.Gameplay.Interactable;

/// <summary>
/// A workstation that turns the items in one holder into others, batch by batch, whenever there are enough of them and room for
/// what comes out.
/// </summary>
public sealed class ResourceConvertor : Component
{
    private readonly Queue<IItem> _vanishing = new();
    private Action? _vanished;
    private IPoolService _poolService = null!;
    private Routine _conversion;
    private IEnumerable<Wait>? _convert;
    private ConversionRule _nextRule = null!;
    private bool _isConverting; // set before the start is told and cleared before the end is, so that a listener may start the next run

    public required IItemHolder InputHolder { get; init; }

    /// <summary>The one that the spawners of the rules fill.</summary>
    public required IItemHolder OutputHolder { get; init; }

    /// <summary>The first that can be fulfilled counts.</summary>
    public required IReadOnlyList<ConversionRule> ConversionRules { get; init; }

    public bool AutoConvert { get; init; } = true;

    /// <summary>Seconds that each batch takes, from the moment in which its items have vanished.</summary>
    public float ConversionTime { get; init; } = 2;

    /// <summary>Seconds between two items that come out.</summary>
    public float ItemSpawnDelay { get; init; } = 0.5f;

    /// <summary>Goes on with the next batch by the same rule.</summary>
    public bool ContinuousConversion { get; init; } = true;

    public event Action<ConversionRule>? OnConversionStarted;

    /// <summary>With the number of batches.</summary>
    public event Action<ConversionRule, int>? OnConversionCompleted;

    public event Action<string>? OnConversionFailed;
    public event Action<ConversionRule, IItem>? OnItemSpawned;

    public bool HasValidConversion => FindRule() != null;

    public bool CanConvert => !_isConverting && HasValidConversion;

    /// <summary>Starts working, unless it does already or there is nothing to do.</summary>
    public bool TryConvert()
    {
        if (!AutoConvert || !IsWorking || _isConverting || FindRule() is not { } rule) return false;
        _nextRule = rule;
        _conversion = Run(_convert ??= Convert());
        return true;
    }

    /// <summary>Converts one batch at once, whatever else is going on.</summary>
    public bool TryConvert(string itemId)
    {
        if (ConversionRules.FirstOrDefault(rule => rule.InputItemId == itemId) is not { } rule) return Fail("No conversion rule found for item: " + itemId);
        if (!CanFulfil(rule)) return Fail("Cannot perform conversion for " + itemId);
        if (!TryPutOut(rule)) return Fail("Output holder is full");
        TakeIn(rule);
        OnConversionCompleted?.Invoke(rule, 1);
        return true;
    }

    public bool TryConvert(ItemData itemData) => TryConvert(itemData.UniqueID);

    protected override void OnCreated()
    {
        InputHolder.OnReserved += HolderChanged;
        OutputHolder.OnUnreserved += HolderChanged;
    }

    protected override void OnDisabled()
    {
        _conversion.Stop();
        _isConverting = false;
    }

    protected override void OnDestroyed()
    {
        InputHolder.OnReserved -= HolderChanged;
        OutputHolder.OnUnreserved -= HolderChanged;
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    private IEnumerable<Wait> Convert()
    {
        var rule = _nextRule;
        _isConverting = true;
        OnConversionStarted?.Invoke(rule);
        var count = 0;
        do
        {
            TakeIn(rule);
            while (_vanishing.Count > 0) yield return Wait.Frame;
            yield return Wait.Seconds(ConversionTime);
            for (var i = 0; i < rule.OutputAmount; i++)
            {
                if (i > 0) yield return Wait.Seconds(ItemSpawnDelay);
                if (rule.OutputSpawner.Spawn() is not { } item)
                {
                    _isConverting = false;
                    Fail("Failed to spawn output item");
                    yield break;
                }
                OnItemSpawned?.Invoke(rule, item);
            }
            count++;
        }
        while (ContinuousConversion && CanFulfil(rule));
        _isConverting = false;
        OnConversionCompleted?.Invoke(rule, count);
    }

    private void HolderChanged(IItemHolder holder, ItemHolderEventArgs args) => TryConvert();

    private ConversionRule? FindRule()
    {
        for (var i = 0; i < ConversionRules.Count; i++)
            if (CanFulfil(ConversionRules[i])) return ConversionRules[i];
        return null;
    }

    private bool CanFulfil(ConversionRule rule)
    {
        var goods = 0;
        var room = 0;
        for (var i = 0; i < InputHolder.Slots.Count; i++)
            if (InputHolder.Slots[i].Item?.ItemData.UniqueID == rule.InputItemId) goods++;
        for (var i = 0; i < OutputHolder.Slots.Count; i++)
            if (OutputHolder.Slots[i].IsFree) room++;
        return goods >= rule.InputAmount && room >= rule.OutputAmount * rule.OutputSize;
    }

    private void TakeIn(ConversionRule rule)
    {
        for (var i = 0; i < rule.InputAmount && InputHolder.TryGetLastReservedSlotByID(rule.InputItemId, out var slot); i++)
        {
            var item = slot.Item!;
            InputHolder.Remove(item);
            if (item.TryGetItemBehavior<IDespawnableItemBehavior>(out var behavior))
            {
                _vanishing.Enqueue(item);
                behavior.Despawn(_vanished ??= () => _poolService.Despawn(_vanishing.Dequeue().Object));
            }
            else _poolService.Despawn(item.Object);
        }
    }

    /// <summary>The whole batch lies there at once, or none of it.</summary>
    private bool TryPutOut(ConversionRule rule)
    {
        List<IItem> batch = [];
        while (batch.Count < rule.OutputAmount)
        {
            var item = _poolService.Spawn<IItem>(rule.OutputSpawner.ItemPrefab);
            item.Initialize();
            if (!OutputHolder.CanHold(item))
            {
                _poolService.Despawn(item.Object);
                foreach (var placed in batch) _poolService.Consume(placed, OutputHolder, withAnimation: false);
                return false;
            }
            OutputHolder.Add(item);
            batch.Add(item);
        }
        return true;
    }

    private bool Fail(string message)
    {
        OnConversionFailed?.Invoke(message);
        return false;
    }
}
