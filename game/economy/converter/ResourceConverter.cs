namespace GameModules.ResourceSpending;

/// <summary>
/// A machine that turns one currency into another, also while the game is closed. What the rider puts in counts from the
/// frame in which the wallet loses it, and a finished unit lies on the pile in the frame in which the machine gives it away.
/// </summary>
public sealed class ResourceConverter : Component, IKeepsRecord
{
    private const int MostSeconds = 10_000_000; // nearly four months; the machine takes no more at a time
    private const int MostAtOnce = 5, MostLots = 20;
    private const float BetweenLots = 0.02f, TimerStep = 0.1f, ParticleLife = 5;
    private const float GivingSpeed = 0.5f; // of paying: piece by piece, so that who walks on keeps most of it

    private readonly Queue<BigResourceData> _flying = new();
    private readonly Action _land;
    private readonly Action<BigResourceData> _takeIn;
    private ISaveService _saveService = null!;
    private IPoolService _poolService = null!;
    private IMessagingClient _messagingClient = null!;
    private IGameResourcesService _resourcesService = null!;
    private ICurrencySpenderService _spenderService = null!;
    private UserTimeTracker _userTimeTracker = null!;
    private IAudioService _audioService = null!;
    private SaveData _saveData = null!;
    private SavableTimer _timer = null!;
    private IAudioPlayer? _workingSound;
    private IInteractionEntity? _entity;
    private Routine _paying;
    private bool _isGiving;
    private double _lastSpawnTime = double.MinValue;
    private long _leaving; // finished units that are about to be given away

    public ResourceConverter()
    {
        _land = Land;
        _takeIn = TakeIn;
    }

    public required string UniqueID { get; init; }
    public required int ConvertRateSeconds { get; init; }

    /// <summary>How long the tool takes for one unit by itself.</summary>
    public float DurationAnimSeconds { get; init; } = 2;

    public required SceneObject PlankSpawnPoint { get; init; }
    public Template? PlankParticle { get; init; }
    public required ResourceConverterData ResourceConverterData { get; init; }
    public required InteractableArea InteractableArea { get; init; }
    public required IIncomeHolder IncomeHolder { get; init; }

    /// <summary>How much it takes now from a rider who has so much: all of it, if it is not told. Asked until he has nothing left.</summary>
    public Func<long, long> Portion { get; init; } = static all => all;

    public IResourceConverterTool? Tool { get; init; }
    public ResourceConverterWUI? ResourceConverterWUI { get; init; }
    public AudioData? SpawnWoodAudioData { get; init; }
    public AudioData? AddWoodAudioData { get; init; }
    public AudioData? ConvertWoodLoopAudioData { get; init; }

    /// <summary>Where the rider stands to feed it.</summary>
    public SceneObject InteractPoint => InteractableArea.Object;

    /// <summary>The rider still puts something in, or some of it is flying.</summary>
    public bool IsTakingIn => _isGiving || _flying.Count > 0;

    /// <summary>Something that was put in has landed.</summary>
    public event Action<BigResourceData>? OnResourceAdded;

    /// <summary>How long everything in it takes from now on. Nothing when it is idle.</summary>
    public event Action<TimeSpan>? OnRemainTimeChanged;

    private CurrencyData Input => ResourceConverterData.InputResource;

    /// <summary>What was put in and has not come out yet.</summary>
    public long Remaining
    {
        get => (long)Math.Min((double)_saveData.RemainResources, MostSeconds / ConvertRateSeconds);
        private set
        {
            _saveData.RemainResources = value;
            _saveService.Save(UniqueID, _saveData);
        }
    }

    /// <summary>The whole time that what is in it takes.</summary>
    private int WorkSeconds => (int)((Remaining - _leaving) * ConvertRateSeconds);

    [Inject]
    private void Construct(
        ISaveService saveService,
        IPoolService poolService,
        IMessagingClient messagingClient,
        IGameResourcesService resourcesService,
        ICurrencySpenderService spenderService,
        UserTimeTracker userTimeTracker,
        IAudioService audioService)
    {
        _saveService = saveService;
        _poolService = poolService;
        _messagingClient = messagingClient;
        _resourcesService = resourcesService;
        _spenderService = spenderService;
        _userTimeTracker = userTimeTracker;
        _audioService = audioService;
    }

    /// <summary>How many units it finishes in that time.</summary>
    public PlaceValueNumberInt GetResourceCountByTime(int seconds) => seconds <= 0 ? 0 : seconds / ConvertRateSeconds;

    /// <summary>Works as if so much time had passed.</summary>
    public void Skip(int seconds)
    {
        var left = _timer.IsRunning ? _timer.RemainTimeInSeconds : 0;
        if (seconds <= 0 || left <= 0) return;
        if (seconds < left) _timer.RemoveTime(seconds); // its next report hands over what is finished now
        else _timer.Complete();
    }

    protected override void OnCreated()
    {
        _saveData = _saveService.Load<SaveData>(UniqueID);
        _timer = new(_saveService, _messagingClient, UniqueID + "_timer", _userTimeTracker) { TickRateSeconds = TimerStep };
        _timer.OnUpdate += Work;
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Exit;
    }

    protected override void OnStarted()
    {
        Tool?.SetSpeed(DurationAnimSeconds / ConvertRateSeconds);
        ResourceConverterWUI?.SetConvertResources(Input.Icon, ResourceConverterData.OutputResource.Icon);
        if (_timer.HasSavedTimer()) _timer.StartSavedTimer();
        var left = _timer.IsRunning ? Math.Max(_timer.RemainTimeInSeconds, 0) : 0;
        if (left > WorkSeconds)
        {
            _timer.RemoveTime(left - WorkSeconds);
            left = WorkSeconds;
        }
        HandOver((WorkSeconds - left) / ConvertRateSeconds, isAtOnce: true); // what was finished while nobody was here
        _timer.OnComplete += FinishAll;
        ShowState();
    }

    protected override void OnDisabled()
    {
        _leaving = 0; // the routine that would give them away has ended: they count as unfinished again, and their time is over
        StopSound();
    }

    protected override void OnDestroyed()
    {
        _timer.Stop();
        _timer.OnUpdate -= Work;
        _timer.OnComplete -= FinishAll;
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Exit;
    }

    private void Enter(IInteractionEntity entity)
    {
        _entity = entity;
        World.Routines.Replace(ref _paying, Feed(), Object);
    }

    private void Exit(IInteractionEntity entity)
    {
        _paying.Stop();
        _isGiving = false;
        _entity = null;
    }

    private IEnumerator<Wait> Feed()
    {
        while (_resourcesService.GetCount(Input.CurrencyType) is var wood && wood > 0)
        {
            var amount = _flying.Count > 0 ? 0 : Math.Min(Portion((long)(double)wood), MostSeconds / ConvertRateSeconds - Remaining);
            _isGiving = amount > 0;
            if (!_isGiving)
            {
                yield return Wait.Frame;
                continue;
            }
            var giving = _spenderService.Spend([new(Input.CurrencyType, amount)], GivingSpeed, _takeIn, null);
            while (giving.MoveNext()) yield return giving.Current;
            _isGiving = false;
        }
    }

    private void TakeIn(BigResourceData chunk)
    {
        var before = WorkSeconds;
        Remaining += (long)(double)chunk.Value;
        var seconds = WorkSeconds - before;
        if (_timer.IsRunning) _timer.AddTime(seconds);
        else _timer.Start(seconds, ignoreTimeScale: true);
        Play(SpawnWoodAudioData);
        _flying.Enqueue(chunk);
        if (Input.ResourceItem is { } piece && _entity.IsAlive())
            _spenderService.SpawnCurrencyItem(piece, _entity.Object, InteractPoint, ref _lastSpawnTime, _land);
        else Land();
    }

    private void Land()
    {
        if (!this.IsAlive()) return;
        Play(AddWoodAudioData);
        var landed = _flying.Dequeue(); // whether anybody listens or not
        OnResourceAdded?.Invoke(landed);
        ShowState();
    }

    /// <summary>The timer tells how far the machine has come.</summary>
    private void Work(Timer timer, TimeSpan left)
    {
        var unit = ConvertRateSeconds * 1000L;
        var done = Math.Clamp(WorkSeconds * 1000L - (long)left.TotalMilliseconds, 0, WorkSeconds * 1000L);
        ResourceConverterWUI?.SetProgress(done % unit / (float)unit, left);
        OnRemainTimeChanged?.Invoke(left);
        if (done >= unit) Finish(done / unit);
    }

    /// <summary>A timer that is skipped, or ends during an absence, makes no last report.</summary>
    private void FinishAll(Timer timer, TimeSpan left) => Work(timer, TimeSpan.Zero);

    private void Finish(long units)
    {
        if (units <= MostAtOnce) HandOver(units);
        else Run(HandOverInLots(units));
        Tool?.StopWork(); // its next cycle begins with the next unit
        ShowState();
    }

    private IEnumerator<Wait> HandOverInLots(long units)
    {
        _leaving += units;
        var usualLot = Math.Max(units / MostLots, 1);
        for (var given = 0; units > 0; given++)
        {
            var lot = given < MostLots ? usualLot : units; // the last one takes what is over
            units -= lot;
            _leaving -= lot;
            HandOver(lot);
            yield return Wait.Seconds(BetweenLots);
        }
        ShowState();
    }

    private void HandOver(long units, bool isAtOnce = false)
    {
        if (units <= 0) return;
        Remaining -= units;
        var output = ResourceConverterData.OutputResource;
        if (isAtOnce)
        {
            IncomeHolder.AddImmediately(output, units, PlankSpawnPoint.Position);
            return;
        }
        IncomeHolder.Add(output, units, PlankSpawnPoint.Position, (int)Math.Min(units, MostAtOnce));
        if (PlankParticle != null) _poolService.SpawnAndDespawnInTime(PlankParticle, ParticleLife, PlankSpawnPoint.Position, PlankSpawnPoint.Rotation);
    }

    private void ShowState()
    {
        var isWorking = Remaining - _leaving > 0;
        ResourceConverterWUI?.Show(isWorking, Remaining - _leaving);
        if (isWorking)
        {
            Tool?.StartWork();
            if (ConvertWoodLoopAudioData != null) _workingSound ??= _audioService.Play(ConvertWoodLoopAudioData, Object.Position, Object);
            return;
        }
        Tool?.StopWork();
        StopSound();
        OnRemainTimeChanged?.Invoke(TimeSpan.Zero);
    }

    private void Play(AudioData? sound)
    {
        if (sound != null) _audioService.Play(sound, Object.Position);
    }

    private void StopSound()
    {
        if (_workingSound != null) _audioService.Stop(_workingSound);
        _workingSound = null;
    }

    [StoredAs("GameModules.ResourceSpending.ResourceConverter+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        /// <summary>What was put in and has not come out yet.</summary>
        public PlaceValueNumberInt RemainResources;
    }
}
