namespace GameModules.ResourceSpending;

/// <summary>
/// Where the rider pays for a place. What is paid stands in the records at once; the coins that fly only show it, and the
/// place pops up with the first one that lands once everything is paid.
/// </summary>
public sealed class SpendArea : Component
{
    private const int MostSounds = 5;

    private readonly Action _land, _endSpend, _ring, _removeEffect;
    private readonly Action<BigResourceData> _take;
    private readonly Action<float> _fill;
    private readonly Func<bool> _canPay;
    private IPoolService _poolService = null!;
    private ICurrencySpenderService _spenderService = null!;
    private IResourceSpendingService _spendingService = null!;
    private IAudioService _audioService = null!;
    private IGameResourcesService _resourcesService = null!;
    private bool _isInitialized;
    private double _lastSpawnTime = double.MinValue;
    private IInteractionEntity? _payer;
    private Routine _spending, _waiting;
    private SceneObject? _effect;
    private Tween _filling, _effectEnd;
    private int _rung;

    public SpendArea()
    {
        _land = Land;
        _endSpend = EndSpend;
        _ring = Ring;
        _removeEffect = RemoveEffect;
        _take = Take;
        _fill = Fill;
        _canPay = () => CanTake;
    }

    public required SpendAreaData SpendAreaData { get; init; }

    /// <summary>Only who has every one of these kinds may pay, so it should name a single one.</summary>
    public InteractionEntityType InteractionEntityType { get; init; } = InteractionEntityType.Player;

    public required InteractableArea InteractableArea { get; init; }

    /// <summary>Seen before it is paid. What is paid has then arrived, and need not fly.</summary>
    public IPrelude? Prelude { get; init; }

    public MoveableLabelWUI? MoveableLabel { get; init; }
    public GroundMark? ProgressBar { get; init; }
    public float ShowDuration { get; init; } = 0.4f;
    public Easing ShowEase { get; init; } = Ease.OutBack;
    public float FillDuration { get; init; } = 0.1f;
    public Template? SpendVFXTemplate { get; init; }
    public float SpendVFXDestroyDelay { get; init; } = 3;

    /// <summary>One for each coin in turn, so that they ring higher and higher. The last one stays.</summary>
    public IReadOnlyList<AudioData> AudioData { get; init; } = [];

    public float AudioDelay { get; init; } = 0.3f;

    /// <summary>When everything is paid.</summary>
    public AudioData? CompletedAudioData { get; init; }

    /// <summary>In the order in which they are built.</summary>
    public List<IPlaceBuilder> Builders { get; init; } = [];

    public SpendAreaData Data => SpendAreaData;
    public string UniqueID => SpendAreaData.UniqueID;
    public List<SpendAreaData.CostResource> Resources => SpendAreaData.Resources;
    public bool IsEnabled => _spendingService.IsEnabledSpendArea(UniqueID);
    public bool IsCompleted => _spendingService.IsCompletedSpendArea(SpendAreaData);

    /// <summary>The share that is paid, all currencies added together.</summary>
    public float Progress
    {
        get
        {
            var spent = 0f;
            var cost = 0f;
            foreach (var line in Resources)
            {
                spent += (float)_spendingService.GetSpentResourceAmount(UniqueID, line.Currency.CurrencyType);
                cost += (float)line.Cost;
            }
            return cost > 0 ? spent / cost : 1;
        }
    }

    /// <summary>Whoever stands there is paying, and can pay some more.</summary>
    public bool IsTaking => _payer != null && IsEnabled && CanTake;

    /// <summary>The wallet holds something of what is owed.</summary>
    public bool CanTake
    {
        get
        {
            foreach (var line in Resources)
                if (_resourcesService.GetCount(line.Currency.CurrencyType) > 0 && GetRemainingResource(line.Currency.CurrencyType) > 0) return true;
            return false;
        }
    }

    /// <summary>The wallet holds all that is owed.</summary>
    public bool IsAffordable
    {
        get
        {
            foreach (var line in Resources)
                if (_resourcesService.GetCount(line.Currency.CurrencyType) < GetRemainingResource(line.Currency.CurrencyType)) return false;
            return true;
        }
    }

    public event Action? OnEnter, OnExit, OnSpendStart;

    /// <summary>Paying has ended by itself. With an empty wallet this comes before <see cref="OnSpendStart"/>.</summary>
    public event Action? OnValueSpendEnd;

    /// <summary>Everything is paid and its places have been built.</summary>
    public event Action<SpendArea>? OnCompleted;

    [Inject]
    private void Construct(
        IPoolService poolService,
        ICurrencySpenderService spenderService,
        IResourceSpendingService spendingService,
        IGameResourcesService resourcesService,
        IAudioService audioService)
    {
        _poolService = poolService;
        _spenderService = spenderService;
        _spendingService = spendingService;
        _resourcesService = resourcesService;
        _audioService = audioService;
    }

    /// <summary>Called by whatever collects the areas of a scene. Once is enough.</summary>
    public void Initialize()
    {
        if (_isInitialized) return;
        _isInitialized = true;
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Exit;
        MoveableLabel?.Initialize(Resources);
        Redraw();
    }

    public void Show()
    {
        Redraw();
        Object.StopTweens();
        Object.LocalScale = Vector3.Zero;
        Object.Active = true;
        Object.ScaleTo(1, ShowDuration).With(ShowEase);
    }

    public void ShowImmediately()
    {
        Redraw();
        Object.Active = true;
    }

    public void Hide() => HideImmediately();

    public void HideImmediately() => Object.Active = false;

    public void Redraw()
    {
        _filling.Stop();
        if (ProgressBar != null) _filling = World.Tweens.Number(ProgressBar.Fill, Progress, FillDuration, _fill).TiedTo(Object);
        foreach (var line in Resources) Tell(line.Currency.CurrencyType);
    }

    public PlaceValueNumberInt GetInitialCost(CurrencyType currency) =>
        FindCost(currency) ?? throw new KeyNotFoundException($"{UniqueID} costs no {currency}.");

    public PlaceValueNumberInt GetResourceCost(CurrencyType currency) => FindCost(currency) ?? 0;

    public PlaceValueNumberInt GetRemainingResource(CurrencyType currency) =>
        MathPV.Max(0, GetResourceCost(currency) - _spendingService.GetSpentResourceAmount(UniqueID, currency));

    public void StartSpend()
    {
        ShowEffect();
        _rung = 0;
        List<BigResourceData> owed = [];
        foreach (var line in Resources)
            if (GetRemainingResource(line.Currency.CurrencyType) is var rest && rest > 0) owed.Add(new(line.Currency.CurrencyType, rest));
        if (owed.Count > 0) World.Routines.Replace(ref _spending, Spend(owed), Object);
        else Land();
        OnSpendStart?.Invoke();
    }

    public void StopSpend()
    {
        _spending.Stop();
        _waiting.Stop();
        RemoveEffectLater();
    }

    /// <summary>Builds the places of an area that is paid. Nothing that goes wrong with one of them keeps the others away.</summary>
    internal void Complete()
    {
        StopSpend();
        Object.Active = false;
        if (CompletedAudioData != null) _audioService.Play(CompletedAudioData, Object.Position);
        foreach (var builder in Builders)
        {
            try { builder.Build(); }
            catch (Exception error) { World.Log.Error($"[SpendArea] {UniqueID}", error); }
        }
        OnCompleted?.Invoke(this);
    }

    protected override void OnDisabled()
    {
        _spending.Stop();
        _effectEnd.Stop();
        RemoveEffect();
    }

    protected override void OnDestroyed()
    {
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Exit;
    }

    private bool MayPay(IInteractionEntity entity) =>
        entity.Interactor.EntityType is var kind && kind != InteractionEntityType.None && (InteractionEntityType & ~kind) == 0;

    private void Enter(IInteractionEntity entity)
    {
        if (!MayPay(entity)) return;
        OnEnter?.Invoke();
        MoveableLabel?.Activate();
        _payer = entity;
        if (Prelude == null || !CanTake) StartSpend();
        else Prelude.Begin(InteractableArea, StartSpend);
    }

    private void Exit(IInteractionEntity entity)
    {
        if (!MayPay(entity)) return;
        OnExit?.Invoke();
        _payer = null;
        MoveableLabel?.Deactivate();
        StopSpend();
    }

    private void Tell(CurrencyType currency) => MoveableLabel?.UpdateLabel(currency, GetRemainingResource(currency));

    /// <summary>Records a chunk in the frame in which the wallet loses it. The price falls with the purse, and the place fills with what lands.</summary>
    private void Take(BigResourceData chunk)
    {
        _spendingService.AddResource(UniqueID, chunk.Type, chunk.Value);
        Tell(chunk.Type);
        if (Prelude == null && FindLine(chunk.Type)?.Currency.ResourceItem is { } piece && _payer.IsAlive())
            _spenderService.SpawnCurrencyItem(piece, _payer.Object, Object, ref _lastSpawnTime, _land);
        else Land();
        if (AudioData.Count > 0) World.Tweens.Call(AudioDelay, _ring);
    }

    /// <summary>Who is already on his way elsewhere pays no more, though he, or his horse, still has to leave the mark.</summary>
    private IEnumerator<Wait> Spend(List<BigResourceData> owed)
    {
        for (var paying = _spenderService.Spend(owed, 1, _take, _endSpend); ;)
        {
            while (_payer is IMovableObject { IsMoving: true }) yield return Wait.Frame;
            if (!paying.MoveNext()) yield break;
            yield return paying.Current;
        }
    }

    private void EndSpend()
    {
        OnValueSpendEnd?.Invoke();
        if (!IsCompleted) World.Routines.Replace(ref _waiting, GoOnPaying(), Object);
    }

    /// <summary>Whoever stands here with an empty purse need not step off and on again when it fills.</summary>
    private IEnumerator<Wait> GoOnPaying()
    {
        yield return Wait.Until(_canPay);
        StartSpend();
    }

    private void Land()
    {
        if (!this.IsAlive()) return;
        Redraw();
        if (IsCompleted && IsEnabled) Complete();
    }

    /// <summary>A coin that is not heard takes no note away from the tune.</summary>
    private void Ring()
    {
        if (_audioService.Play(AudioData[Math.Min(_rung, AudioData.Count - 1)], Object.Position, maxCounts: MostSounds) != null) _rung++;
    }

    private void Fill(float share) => ProgressBar!.Fill = share;

    private void ShowEffect()
    {
        _effectEnd.Stop();
        if (SpendVFXTemplate != null) _effect ??= _poolService.Spawn(SpendVFXTemplate, Object.Position, Quaternion.Identity);
    }

    private void RemoveEffectLater()
    {
        _effectEnd.Stop();
        if (_effect != null) _effectEnd = World.Tweens.Call(SpendVFXDestroyDelay, _removeEffect).InRealTime();
    }

    private void RemoveEffect()
    {
        if (_effect.IsAlive()) _poolService.Despawn(_effect);
        _effect = null;
    }

    private SpendAreaData.CostResource? FindLine(CurrencyType currency)
    {
        foreach (var line in Resources)
            if (line.Currency.CurrencyType == currency) return line;
        return null;
    }

    private PlaceValueNumberInt? FindCost(CurrencyType currency) => FindLine(currency)?.Cost;
}
