namespace GameModules.BreakableSystem;

/// <summary>Breakable things that belong together: all that hang below it. When the last one is gone, its commands run.</summary>
public sealed class BreakableGroup : Component, IBreakableSystemComponent, IKeepsRecord
{
    private readonly List<BreakableItem> _items = [];
    private readonly List<MonoCommand> _commands = [];
    private ISaveService _saveService = null!;
    private SaveData _saveData = new();

    public required BreakableGroupData GroupData { get; init; }

    /// <summary>Grows back with its zone.</summary>
    public bool IsRestored { get; init; }

    /// <summary>The rider has been sent to clear it. What only grows back is no errand.</summary>
    public bool IsErrand => !IsRestored && _items is [{ IsAskedFor: true }, ..];

    public string UniqueID => GroupData.UniqueID;

    public IReadOnlyList<BreakableItem> Items => _items;

    /// <summary>How many of its things are broken now.</summary>
    public int GoneItemsCount
    {
        get
        {
            var count = 0;
            foreach (var item in _items)
                if (item.IsDestroyed) count++;
            return count;
        }
    }

    /// <summary>The mean of its things, in percent.</summary>
    public float Health { get; private set; } = 100;

    public bool IsBroke => Health <= 0;

    public event Action? OnBroke;

    public event Action<float>? OnHealthChanged;

    public void Initialize()
    {
        Load();
        CollectItems();
        foreach (var component in Object.Components)
            if (component is MonoCommand command) _commands.Add(command);
        foreach (var item in _items)
        {
            item.Initialize();
            item.IsAskedFor = IsRestored; // who comes to what grows back has come for it
            if (_saveData.IsBroke && !item.IsDestroyed) item.ForceDestroy();
        }
        UpdateHealth();
        foreach (var command in _commands) command.Initialize();
    }

    /// <summary>Watches its things from now on. If they broke while nobody did, it acts at once.</summary>
    public void Run()
    {
        if (_saveData.IsBroke) return;
        if (IsBroke) Break();
        else Watch();
    }

    public void Restore()
    {
        if (_items.Count == 0) CollectItems();
        foreach (var item in _items) item.Restore();
        _saveData.IsBroke = false;
        _saveData.BrokenItemsCount = 0;
        Save();
        Watch();
        UpdateHealth();
    }

    /// <summary>The one that still stands nearest to a place, as long as there is one.</summary>
    public BreakableItem? NearestLeft(Vector3 place)
    {
        BreakableItem? nearest = null;
        var least = float.MaxValue;
        foreach (var item in _items)
        {
            if (item.IsDestroyed || !item.IsAlive()) continue;
            var distance = Vector3.DistanceSquared(item.Object.Position, place);
            if (distance < least)
            {
                nearest = item;
                least = distance;
            }
        }
        return nearest;
    }

    public void Save() => _saveService.Save(UniqueID, _saveData);

    public void Load() => _saveData = _saveService.Load<SaveData>(UniqueID);

    protected override void OnDestroyed() => LetGo();

    [Inject]
    private void Construct(ISaveService saveService) => _saveService = saveService;

    private void CollectItems()
    {
        _items.Clear();
        _items.AddRange(Object.All<BreakableItem>().Where(item => item.Object.IsActive));
    }

    private void Watch()
    {
        LetGo(); // a thing that is heard twice would count twice
        foreach (var item in _items)
            if (!item.IsDestroyed) item.OnHealthUpdate += ItemHit;
    }

    private void LetGo()
    {
        foreach (var item in _items) item.OnHealthUpdate -= ItemHit;
    }

    private void ItemHit(IDamageable item, DamageableEventArgs args)
    {
        if (args.CurrentHealthPercentage <= 0)
        {
            _saveData.BrokenItemsCount++;
            Save();
        }
        UpdateHealth();
        if (IsBroke) Break();
        OnHealthChanged?.Invoke(Health);
    }

    private void Break()
    {
        _commands.Execute();
        _saveData.IsBroke = true;
        Save();
        OnBroke?.Invoke();
    }

    private void UpdateHealth()
    {
        if (_items.Count == 0) return; // an empty group never counts as broken
        var sum = 0f;
        foreach (var item in _items) sum += item.CurrentHealthPercentage;
        Health = sum / _items.Count;
    }

    [StoredAs("GameModules.BreakableSystem.BreakableGroup+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public bool IsBroke;

        /// <summary>Things broken by hand since it last grew back.</summary>
        public int BrokenItemsCount;
    }
}
