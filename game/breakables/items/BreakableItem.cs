namespace GameModules.BreakableSystem;

/// <summary>
/// A tree, a rock, a heap of junk: something that the rider knocks down. It looks worse stage by stage, and drops something at
/// the end of each. Its health is stored after every blow.
/// </summary>
public sealed partial class BreakableItem : Component, IBreakableSystemComponent, IDamageable, IInteractableItem, IModuleController, IKeepsRecord
{
    /// <summary>What is left below this breaks as well: nobody swings once more for a splinter.</summary>
    public const int MIN_HEALTH = 5;

    private readonly List<MonoCommand> _commands = [];
    private SaveData _saveData = new();
    private IPoolService _poolService = null!;
    private IResourceDropperService _resourceDropper = null!;
    private ISaveService _saveService = null!;
    private IAudioService _audioService = null!;
    private DestructionLevel? _stage;
    private int _stageNumber;

    public required string UniqueID { get; init; }
    public required BreakableItemData Data { get; init; }
    public HandlePositionType HandlePositionType { get; init; }

    /// <summary>Its meshes, which all show the stage that it is in.</summary>
    public required IReadOnlyList<View> Renderers { get; init; }

    /// <summary>By this trigger it is found.</summary>
    public required Trigger Trigger { get; init; }

    /// <summary>Whatever is solid about it.</summary>
    public SceneObject? Colliders { get; init; }

    /// <summary>The percentage of the full health that a new one starts with.</summary>
    public int HealthPercentage { get; init; } = 100;

    public int Level => Data.Level;

    public SceneObject Transform => Object;

    public IDynamicPosition Center =>
        field ??= HandlePositionType == HandlePositionType.Pivot ? new DynamicTransform(Object) : new DynamicMeshTransform(Renderers);

    public int CurrentHealth { get; private set; }

    public float CurrentHealthPercentage => CurrentHealth * 100f / Data.Health;

    public float CurrentHealthClamped => (float)CurrentHealth / Data.Health;

    public bool IsDestroyed => CurrentHealth <= 0;

    public bool IsInteractable => !IsDestroyed && !IsWaiting;

    /// <summary>Grows over it while it is for later, and what grows there otherwise.</summary>
    public SceneObject? SignOfLater { get; init; }
    public SceneObject? SignOfNow { get; init; }

    /// <summary>The player has been sent here to break it.</summary>
    public bool IsAskedFor
    {
        get;
        set
        {
            field = value;
            ShowTurn();
        }
    }

    /// <summary>It looks like what he has been sent to and is not meant. It waits until it would count.</summary>
    public bool IsMistakable { get; set; }

    /// <summary>His axe may be strong enough for it, but it opens what is far ahead in the story.</summary>
    public bool IsEarly
    {
        get;
        set
        {
            field = value;
            ShowTurn();
        }
    }

    public bool IsForLater => IsEarly && !IsAskedFor;

    /// <summary>Of his axe, or that until which it waits.</summary>
    public int LevelToClear => IsForLater ? Object.FindAbove<InItsTurn>()!.Level : Level;

    /// <summary>He leaves it alone for now.</summary>
    public bool IsWaiting => IsMistakable || IsForLater;

    /// <summary>Somebody has hit it since it was whole.</summary>
    public bool IsBegun => !IsDestroyed && CurrentHealth < WholeHealth;

    /// <summary>When it last stood there again.</summary>
    public double GrownBackAt { get; private set; } = double.MinValue;

    public event HitEventHandler? OnHit;

    public event DamageableEventHandler? OnHealthUpdate, OnHealthOver;

    public void Initialize()
    {
        Load();
        _commands.Clear();
        foreach (var component in Object.Components)
            if (component is MonoCommand command) _commands.Add(command);
        CurrentHealth = StartHealth(); // nothing has happened yet that is worth storing
        ActivateModules();
        ShowStage();
        if (IsDestroyed) Object.Active = false;
    }

    /// <summary>The blow of a tool that is strong enough, without its damage.</summary>
    public void Hit() => TakeBlow(isSuccessful: true);

    /// <summary>The blow of a tool that is too weak: the thing says what it takes.</summary>
    public void FailHit() => TakeBlow(isSuccessful: false);

    public void DamageReceive(int damage, BreakableToolDamageType damageType)
    {
        if (IsDestroyed) return;
        var health = CurrentHealth - damage;
        var shareBefore = CurrentHealthClamped;
        SetHealth(health < MIN_HEALTH ? 0 : health);
        OnHealthUpdate?.Invoke(this, new(damageType, damage, CurrentHealthPercentage, IsRestore: false));
        if (_stage?.IsInRange((int)CurrentHealthPercentage) != true)
        {
            ShowStage();
            SpawnResources(_stageNumber - 1);
        }
        ShowProgressBar(shareBefore);
        SpawnDamageText(damage, damageType);
        if (!IsDestroyed) return;

        SpawnResources(_stageNumber);
        Vanish();
        if (Data.DestroySounds.GetRandom(World.LookChance) is { } sound) _audioService.Play(sound, Object.Position);
        SpawnVFX(Data.DestroyVFX);
        _commands.Execute();
        OnHealthOver?.Invoke(this, new(damageType, damage, CurrentHealthPercentage, IsRestore: true));
    }

    /// <summary>Brings it back as if it had never been touched.</summary>
    public void Restore()
    {
        SetHealth(Data.Health);
        ActivateModules();
        ShowStage();
        Trigger.Enabled = true;
        Colliders?.Active = true;
        var wasGone = !Object.Active;
        Object.Active = true;
        if (!wasGone) return;
        GrownBackAt = World.Clock.Time;
        PlayRestoreFeel();
    }

    /// <summary>Takes it away without a word.</summary>
    public void ForceDestroy()
    {
        SetHealth(0);
        Object.Active = false;
    }

    public void Save() => _saveService.Save(UniqueID, _saveData);

    public void Load() => _saveData = _saveService.Load<SaveData>(UniqueID);

    [Inject]
    private void Construct(IPoolService poolService, IResourceDropperService resourceDropper, ISaveService saveService, IAudioService audioService)
    {
        _poolService = poolService;
        _resourceDropper = resourceDropper;
        _saveService = saveService;
        _audioService = audioService;
    }

    private int WholeHealth => Math.Max(Data.Health * HealthPercentage / 100, MIN_HEALTH);

    private int StartHealth() => _saveData.HealthValue >= 0 ? Math.Min(_saveData.HealthValue, Data.Health) : WholeHealth;

    private void SetHealth(int health)
    {
        CurrentHealth = health;
        _saveData.HealthValue = health;
        Save();
    }

    private void ShowTurn()
    {
        SignOfLater?.Active = IsForLater;
        SignOfNow?.Active = !IsForLater;
    }

    private void ShowStage()
    {
        var percent = (int)CurrentHealthPercentage;
        var stages = Data.DestructionSequenceData.LevelOfDestruction;
        _stageNumber = StageAt(stages, percent);
        if (_stageNumber < 0)
        {
            World.Log.Error($"[BreakableItem] DestructionLevel not found for {percent}%. Check DestructionSequenceData config.");
            _stageNumber = Math.Max(StageAt(stages, 100), 0);
        }
        _stage = stages[_stageNumber];
        foreach (var view in Renderers) view.Mesh = _stage.LevelMesh;
    }

    private static int StageAt(IReadOnlyList<DestructionLevel> stages, int percent)
    {
        for (var i = 0; i < stages.Count; i++)
            if (stages[i].IsInRange(percent)) return i;
        return -1;
    }

    private void SpawnResources(int stage)
    {
        SpawnVFX(Data.ChangeStateVFX);
        foreach (var request in Data.Resources) // a bush may hold coins and wood
            if (request.StageNumber == stage && request.StageResource is { Currency.ResourceParticle: { } burst } resource)
                _resourceDropper.DropResource(burst, resource, Object);
    }

    private void Vanish()
    {
        HideUI();
        Trigger.Enabled = false;
        Colliders?.Active = false;
        InactiveAllModules();
        Object.Active = false;
    }

    [StoredAs("GameModules.BreakableSystem.BreakableItem+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        /// <summary>-1 until it is stored for the first time.</summary>
        public int HealthValue = -1;
    }
}
