namespace GameModules.BreakableSystem;

/// <summary>
/// Swings by itself at what the rider stops next to, until the thing is gone, he moves, or it turns out to be too strong. The
/// movement of the arms sets the beat.
/// </summary>
public sealed class BreakableController : Component
{
    private const float SecondThought = 1, Patience = 3; // seconds
    private const float HitShake = 0.035f, BreakShake = 0.09f, ShakeSeconds = 0.18f;

    private IPlayer _player = null!;
    private IToolService _toolService = null!;
    private IHapticService _hapticService = null!;
    private ICameraController? _camera;
    private IAudioService? _audioService;
    private BreakableItem? _current, _meant;
    private Routine _loop;
    private IEnumerable<Wait>? _swing;
    private Action? _equip, _hit;
    private LastOne? _last;
    private LastStep? _lastStep;
    private int _failedCount;
    private double _emptyAt;

    /// <summary>Failed swings in a row after which he leaves a thing alone that is too strong for him.</summary>
    public int MaxFailedCount { get; init; } = 1;

    public required CharacterItemHolderWithTool ItemHolderWithTool { get; init; }
    public required BreakableItemDetector BreakableItemDetector { get; init; }

    /// <summary>Heard with each swing, before it hits.</summary>
    public AudioData? SwingSound { get; init; }

    /// <summary>In the rider's hand.</summary>
    public required SceneObject HandSocket { get; init; }

    /// <summary>A swing has shown that this is too strong for the tool.</summary>
    public event Action<BreakableItem>? OnFailed;

    private Stance Stance => BreakableItemDetector.Stance;

    public void Initialize(IPlayer player, IBreakableToolFactory factory)
    {
        _player = player;
        ItemHolderWithTool.Initialize(factory);
        BreakableItemDetector.OnEmpty += ForgetFailures;
        BreakableItemDetector.OnDetectedBreakableItem += Begin;
        BreakableItemDetector.Initialize(player, _toolService, ItemHolderWithTool.Tool);
        var steps = new OwnSteps(player, Stance, _toolService);
        _last = new(player, steps);
        _lastStep = new(player, BreakableItemDetector, steps);
    }

    /// <summary>It is put away altogether for what takes gentle hands.</summary>
    public void ShowTool(bool isSeen) => ItemHolderWithTool.Tool?.Transform.Active = isSeen;

    protected override void OnDestroyed()
    {
        BreakableItemDetector.OnEmpty -= ForgetFailures;
        BreakableItemDetector.OnDetectedBreakableItem -= Begin;
    }

    /// <summary>Switched off, he lets the tool sink.</summary>
    protected override void OnDisabled()
    {
        if (_current != null) End();
    }

    [Inject]
    private void Construct(IToolService toolService, IHapticService hapticService, ICameraController? camera = null, IAudioService? audioService = null)
    {
        _toolService = toolService;
        _hapticService = hapticService;
        _camera = camera;
        _audioService = audioService;
    }

    private void Begin(BreakableItem item)
    {
        if (_loop.IsRunning || _player.IsMoving) return;
        var isTooStrong = item.Level > _toolService.GetEffectiveLevel();
        if (IsToBeginWith(item, isTooStrong)) SwingAt(item);
        else if (isTooStrong) GoOn(); // what waits for later is no reason to leave the rest
    }

    private bool IsToBeginWith(BreakableItem item, bool isTooStrong)
    {
        var isLaden = !Stance.AreHandsFree;
        if (!Stance.HasComeFor(item, isTooStrong)) return false;
        if (isTooStrong && (_failedCount > MaxFailedCount || isLaden)) return false; // no load is thrown away for a blow that does nothing
        return !(isTooStrong && !IsTried) && !(isLaden && !IsWorthTheLoad(item));
    }

    private void SwingAt(BreakableItem item)
    {
        if (!Stance.AreHandsFree) _player.FreeHands();
        _current = item;
        // What only lies beside the heap at which he has ridden does not become what he has come for, unless he was sent to it.
        var heap = item.Object.FindAbove<BreakableGroup>();
        if (Stance.IsMounted && (heap is { IsErrand: true } || _player.Intent.HeapLeft == null)) _player.Intent.ComeToClear(heap);
        Mean(item);
        _player.EnableFullBodyLookAt(item.Center);
        _player.ChangeInteractionState(PlayerInteractionState.Interacting);
        _player.AnimatorController.EventsHandler.OnAttackStart += _equip ??= Equip;
        _player.AnimatorController.EventsHandler.OnAttackHit += _hit ??= Hit;
        _loop = Run(_swing ??= Swing());
    }

    /// <summary>What is too strong is only hit by who stays beside it and wonders why nothing happens.</summary>
    private bool IsTried => !_player.IsInArea && _player.Intent.HasComeToStay(isPlain: false);

    /// <summary>
    /// Full arms are emptied on purpose only: soon for what he was sent to, and after a while for what he only faces. Where he has come to hand over
    /// or to work it takes both and a while.
    /// </summary>
    private bool IsWorthTheLoad(BreakableItem item)
    {
        var isAhead = BreakableItemDetector.IsAhead(item);
        if (_player.IsAtWork ? !isAhead || !item.IsAskedFor : !isAhead && !item.IsAskedFor) return false;
        return World.Clock.Time - _emptyAt > (item.IsAskedFor && !_player.IsAtWork ? SecondThought : Patience);
    }

    private IEnumerable<Wait> Swing()
    {
        while (_player.CurrentMoveController.IsTurning && _player.IsCanBreak) yield return Wait.Frame; // else he strikes over her tail
        _player.AnimatorController.PlayAttackAnimation(true);
        var begun = _current;
        while (_current is { IsDestroyed: false } item && item.IsAlive() && _player.IsCanBreak) yield return Wait.Frame;
        if (begun is { IsDestroyed: true } && begun.IsAlive()) _last!.Follow(begun);
        End();
    }

    private void End()
    {
        _current = null;
        Mean(null);
        _player.AnimatorController.EventsHandler.OnAttackStart -= _equip;
        _player.AnimatorController.EventsHandler.OnAttackHit -= _hit;
        _player.ChangeInteractionState(PlayerInteractionState.Default);
        _player.DisableFullBodyLookAt();
        _player.AnimatorController.PlayAttackAnimation(false);
        PutAway();
    }

    private void Mean(BreakableItem? item)
    {
        var eyes = World.Find<SeeThrough>();
        _meant?.Highlighter?.IsMeant = false;
        eyes?.LeaveAlone(_meant?.Object);
        _meant = item;
        item?.Highlighter?.IsMeant = true;
        if (item != null) eyes?.TakeInHand(item.Object);
    }

    private void Equip()
    {
        if (SwingSound != null) _audioService?.Play(SwingSound, Object.Position);
        if (ItemHolderWithTool.Tool?.Transform is not { } tool) return;
        tool.StopTweens();
        if (_toolService.GetOffsets() is { } offsets) tool.SetToParentAndOffSet(HandSocket, offsets);
        else tool.SetToParentAndReset(HandSocket);
        ItemHolderWithTool.Tool.Lengthen(Stance.IsMounted);
    }

    private void PutAway()
    {
        ItemHolderWithTool.Tool?.Lengthen(isLong: false);
        if (ItemHolderWithTool.Tool?.Transform is { } tool && _toolService.GetBeltOffsets() is { } offsets) tool.SetToParentAndOffSet(HandSocket, offsets);
        else ItemHolderWithTool.ResetToolPosition();
    }

    private void Hit()
    {
        if (_current is not { } item) return; // the arms finish a swing that is over
        if (ItemHolderWithTool.Tool?.TryHit(item) == true)
        {
            _hapticService.Light();
            ShakeCamera(item.IsDestroyed ? BreakShake : HitShake);
            _failedCount = 0;
            return;
        }
        _hapticService.Medium();
        _failedCount++;
        _current = null; // ends the loop at its next look
        OnFailed?.Invoke(item);
    }

    private void ShakeCamera(float strength) => _camera?.MainCamera.Object.Find<CameraBrain>()?.Shake(strength, ShakeSeconds);

    private void ForgetFailures()
    {
        GoOn();
        _failedCount = 0;
        _emptyAt = World.Clock.Time;
    }

    /// <summary>There may be more a few steps away.</summary>
    private void GoOn()
    {
        _last!.Seek();
        _lastStep!.Consider();
    }
}
