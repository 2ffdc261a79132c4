/// <summary>
/// What was collected, over the button that collects it: each amount adds to a total that rises with the popup. When nothing
/// more comes, it flies off and bursts.
/// </summary>
public sealed class AddMoneyUIFeel : Component, IFrameStep
{
    /// <summary>
    /// The phase decides what a new amount does, and AddMoney counts on Finish moving _sequence
    /// through to its completion call.
    /// </summary>
    private Tween _sequence, _pulse;
    private Vector3 _mainStartPosition, _mainStartScale, _pulseStartScale;
    private PlaceValueNumberInt _currentValue, _countedFrom;
    private Routine _counting;
    /// <summary>
    /// Made once and handed out again for each amount: every new enumeration runs Count from its
    /// top, so it reads the phase and the totals afresh.
    /// </summary>
    private IEnumerable<Wait>? _count;
    private double _lastAddTime;
    private float _riseStarted;
    private Phase _phase;

    /// <summary>
    /// AddMoney leads from Idle to Rising, the end of the rise to Waiting, FrameStep to Leaving,
    /// and Close back to Idle.
    /// </summary>
    private enum Phase { Idle, Rising, Waiting, Leaving }

    public SceneObject? MainTarget { get; init; }
    public SceneObject? PulseTarget { get; init; }
    public CurveScaleTween? CompleteBounce { get; init; }
    public CurveCanvasGroupTween? CompleteFlick { get; init; }

    /// <summary>What springs out of it then.</summary>
    public IconBurst? CompleteBurst { get; init; }
    public Text? ValueText { get; init; }

    /// <summary>The icon of what is collected, as a character.</summary>
    public string Sign { get; init; } = "";

    public Vector3 MoveVector { get; init; } = new(0, 120, 0);
    public float MoveDuration { get; init; } = 0.35f;
    public Ease MoveEase { get; init; } = Ease.OutCubic;
    public float GrowDuration { get; init; } = 0.35f;
    public Vector3 PeakScale { get; init; } = new(1.25f, 1.25f, 1);
    public Ease GrowEase { get; init; } = Ease.OutBack;
    public float BounceDuration { get; init; } = 0.18f;
    /// <summary>
    /// Counted from the risen place: with the defaults and a start at (0, 0, 0) the popup rises to
    /// (0, 120, 0) and leaves towards (140, 60, 0).
    /// </summary>
    public Vector3 SecondMoveVector { get; init; } = new(140, -60, 0);
    public Ease SecondMoveEase { get; init; } = Ease.InCubic;
    public float BoomUpDuration { get; init; } = 0.07f;
    public float BoomDownDuration { get; init; } = 0.11f;
    public float BoomMultiplier { get; init; } = 1.12f;
    public Ease BoomUpEase { get; init; } = Ease.OutCubic;
    public Ease BoomDownEase { get; init; } = Ease.InCubic;
    public Vector3 FinalScale { get; init; } = Vector3.One;
    public float PulseUpDuration { get; init; } = 0.06f;
    public float PulseDownDuration { get; init; } = 0.1f;
    public float PulseMultiplier { get; init; } = 1.1f;
    public Ease PulseUpEase { get; init; } = Ease.OutCubic;
    public Ease PulseDownEase { get; init; } = Ease.InCubic;
    public float IdleDelaySeconds { get; init; } = 0.25f;

    /// <summary>
    /// Without a MainTarget the popup moves, scales and switches off the very object this component
    /// sits on.
    /// </summary>
    private SceneObject Main => MainTarget ?? Object;

    /// <summary>
    /// Move and growth start together, so the longer one decides when the rise ends and how long
    /// the number may count.
    /// </summary>
    private float RiseTime => Math.Max(MoveDuration, GrowDuration);

    public void AddMoney(PlaceValueNumberInt amount)
    {
        _lastAddTime = World.Clock.RealTime;
        // A popup on its way out is finished first, so that Close has emptied the total and set
        // Idle before the next check; the new amount then opens a fresh rise.
        if (_phase == Phase.Leaving) _sequence.Finish();
        Main.Active = true;
        if (_phase == Phase.Idle) Rise();
        Pulse();

        _countedFrom = _currentValue == 0 ? 1 : _currentValue; // never from nothing: the first coin is there at once
        // Added after the old total is kept: 5 and then 3 count from 1 to 5 and from there to 8.
        _currentValue += amount;
        World.Routines.Replace(ref _counting, _count ??= Count(), Object);
    }

    void IFrameStep.FrameStep(float seconds)
    {
        // A lone amount waits out the rise first: by default 0.35 seconds exceed the delay of
        // 0.25, so if both clocks keep pace it leaves on the first step after rising. Later
        // amounts restart the delay.
        if (_phase == Phase.Waiting && World.Clock.RealTime - _lastAddTime >= IdleDelaySeconds) Leave();
    }

    protected override void OnCreated()
    {
        _mainStartPosition = Main.OwnPosition;
        _mainStartScale = Main.LocalScale;
        _pulseStartScale = PulseTarget?.LocalScale ?? Vector3.One;
        Show(0);
    }

    protected override void OnDisabled()
    {
        // Finished, not stopped, because the phase moves on from Rising and Leaving only when the
        // sequence completes.
        _sequence.Finish();
        _pulse.Finish();
    }

    private void Show(PlaceValueNumberInt amount) => ValueText?.Write($"+{amount:short}{Sign}");

    private void ShowEveryDigit(PlaceValueNumberInt amount) => ValueText?.Write($"+{amount:grouped}{Sign}");

    /// <summary>It counts up for as long as it rises. Later amounts are added at once.</summary>
    private IEnumerable<Wait> Count()
    {
        // Amounts share the one rise: with 0.35 seconds in all, one that comes 0.25 seconds in has
        // 0.1 left to count. While waiting nothing is left, so the loop is skipped and the total
        // stands there at once in short form.
        var left = _phase == Phase.Rising ? RiseTime - ((float)World.Clock.Time - _riseStarted) : 0;
        for (var elapsed = World.Clock.Delta; elapsed < left; elapsed += World.Clock.Delta)
        {
            ShowEveryDigit(NumberSequenceGenerator.Between(_countedFrom, _currentValue, elapsed / left));
            yield return Wait.Frame;
        }
        if (left > 0) ShowEveryDigit(_currentValue);
        else Show(_currentValue);
    }

    private void Rise()
    {
        // The last exit left it elsewhere and at FinalScale.
        Main.OwnPosition = _mainStartPosition;
        Main.LocalScale = _mainStartScale;
        _phase = Phase.Rising;
        _riseStarted = (float)World.Clock.Time;
        _sequence = World.Tweens.Sequence()
            .Append(Main.MoveOwnTo(_mainStartPosition + MoveVector, MoveDuration).With(MoveEase))
            .Join(Main.ScaleTo(_mainStartScale * PeakScale, GrowDuration).With(GrowEase))
            .Tween.OnComplete(this, static popup => popup._phase = Phase.Waiting);
    }

    private void Pulse()
    {
        if (PulseTarget is not { } target) return;
        _pulse.Finish();
        // Peak and rest both come from the remembered scale, so quick amounts do not build up: the
        // second pulse again peaks at 1.1, not at 1.21.
        target.LocalScale = _pulseStartScale;
        _pulse = World.Tweens.Sequence()
            .Append(target.ScaleTo(_pulseStartScale * PulseMultiplier, PulseUpDuration).With(PulseUpEase))
            .Append(target.ScaleTo(_pulseStartScale, PulseDownDuration).With(PulseDownEase));
    }

    private void Leave()
    {
        _phase = Phase.Leaving;
        var position = _mainStartPosition + MoveVector;
        var scale = _mainStartScale * PeakScale;
        Main.OwnPosition = position;
        Main.LocalScale = scale;
        _sequence = World.Tweens.Sequence()
            .Append(Main.MoveOwnTo(position + SecondMoveVector, BounceDuration).With(SecondMoveEase))
            .Join(Main.ScaleTo(scale * BoomMultiplier, BoomUpDuration).With(BoomUpEase))
            .Call(this, static popup => popup.Burst())
            .Join(Main.ScaleTo(FinalScale, BoomDownDuration).With(BoomDownEase))
            .Tween.OnComplete(this, static popup => popup.Close());
    }

    private void Burst()
    {
        CompleteBounce?.PlayAnimation();
        CompleteFlick?.PlayAnimation();
        CompleteBurst?.Play();
    }

    private void Close()
    {
        // The count is stopped before the total is emptied, or it could go on writing over the
        // zero.
        _counting.Stop();
        _currentValue = 0;
        Show(0);
        _phase = Phase.Idle;
        Main.Active = false;
    }
}
