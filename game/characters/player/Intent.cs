namespace GameCore.Gameplay;

/// <summary>
/// What the rider is about. Whoever does something for him, speaks in his name or waits for a good moment asks here, and neither counts nor guesses
/// for himself.
/// </summary>
public sealed partial class Intent : Component, IFrameStep
{
    private const float Step = 0.1f; // metres: who moves less is where he was
    private const float Against = 0.25f; // seconds
    private const float Nearer = 0.9f, Ahead = 45, AWhile = 2; // metres, degrees and seconds: by then he has shown whether he has come for something

    private IPlayer _player = null!;
    private Spotlight _spotlight = null!;
    private double _cameAt, _ledUntil, _lookedOnAt;
    private Vector3 _spot, _setOut;
    private double _calledAt;
    private Vector3 _calledFrom;
    private (Vector3 Spot, Vector3 Inward)? _entrance; // by which he has come, until he has gone on from there

    /// <summary>Where he is, on foot or on horseback.</summary>
    public Vector3 Here => _player.CurrentMoveController?.Transform.Position ?? new(float.PositiveInfinity); // he comes a little later than his scene

    public bool IsOnFoot => _player.CurrentMoveController == _player.MoveController && _player.MoveController.IsEnabled;

    public bool IsSwinging => _player.CurrentInteractionState == PlayerInteractionState.Interacting;

    /// <summary>He has called his horse here, or got on her, and steered nowhere since: he steps up to her, climbs on her or sits there.</summary>
    public bool HasOnlyGotOn => SteeredAt < _calledAt && Vector3.Distance(_calledFrom, Here) < Beside;

    /// <summary>He has taken a few steps into the scene since he came by a door or a road. Before that he does not mean to go back by it.</summary>
    public bool HasComeIn => _entrance == null;

    /// <summary>When he was last steered, be it against a fence.</summary>
    public double SteeredAt { get; private set; }

    /// <summary>When he was last steered on from a halt.</summary>
    public double SetOffAt { get; private set; }

    /// <summary>And where; infinitely far once he has been elsewhere.</summary>
    public Vector3 SetOffFrom { get; private set; } = new(float.PositiveInfinity);

    /// <summary>When he last stood on his feet beside his horse.</summary>
    public double GotOffAt { get; private set; }

    /// <summary>He stands where he hands something over or works, as helpers do.</summary>
    public bool IsAtWork => _player.IsAtWork;

    /// <summary>He gets on or off his horse, or waits for the one that he has called. No card comes before he sits or stands.</summary>
    public bool IsGettingOnOrOff =>
        _player.CurrentMoveController is not { IsEnabled: true } || IsOnFoot && HasOnlyGotOn && GotOffAt < _calledAt;

    /// <summary>Nobody sees now what happens beside him.</summary>
    public bool IsCovered => _spotlight.IsCovered;

    /// <summary>Nobody sees what happens beside him now, or would see how it ends.</summary>
    public bool IsOutOfPicture => _spotlight.IsElsewhere;

    /// <summary>He looks on, or meets somebody, and leaves his work alone meanwhile.</summary>
    public bool IsInGreatMoment => _spotlight.IsGreatMoment;

    /// <summary>He has looked on, or met somebody, or his horse has had her treat, and he has not been steered since.</summary>
    public bool HasOnlyLookedOn => _lookedOnAt > SteeredAt;

    /// <summary>What he was sent to.</summary>
    public SceneObject? Goal => World.Find<ISendsRider>()?.Goal;

    /// <summary>What he was sent to, if he has to stand on it: things to clear he reaches with his axe, and his horse comes by itself.</summary>
    public SceneObject? Spot => Goal is { } goal
        && (goal.Has<IInteractable>(out _) || goal.Has<GroundMark>(out _) || goal.Has<Thoroughfare>(out _)) ? goal : null;

    /// <summary>Where that was when he was last steered. What the arrow shows since then is his to go to.</summary>
    public Vector3? SentTo { get; private set; }

    /// <summary>He has headed for it, and something has stopped him a few steps short of it. No mark beside it is his.</summary>
    public bool IsAllButThere => Spot is { Position: var goal } && goal == SentTo && Vector3.Distance(goal, Here) < Beside && HasHeadedFor(goal, goal);

    /// <summary>For how many seconds he has been on this spot, whatever he does there.</summary>
    /// <param name="from">What he has done before that moment does not count.</param>
    public float Stood(double from = 0) => (float)(World.Clock.Time - Math.Max(from, _cameAt));

    /// <summary>For how many seconds he has been on this spot, and nobody has wanted him to go on.</summary>
    public float Rested(double from = 0) => Stood(Math.Max(from, SteeredAt));

    /// <summary>He steers on foot though something lets him go no further.</summary>
    public bool IsPushing => IsOnFoot && SteeredAt - Math.Max(_cameAt, SetOffAt) > Against && Rested() < Against;

    /// <summary>He has come there since he last stood for a while, or looks where he would go on from there. Who only stops beside a door has not.</summary>
    /// <param name="spot">Where he would have to stand.</param>
    /// <param name="beyond">What he would go to then.</param>
    /// <param name="from">Steps that he took before that moment do not count.</param>
    public bool HasHeadedFor(Vector3 spot, Vector3 beyond, double from = 0)
    {
        if (SteeredAt < from) return false;
        return Vector3.Distance(_setOut, spot) - Vector3.Distance(Here, spot) > Nearer
            || IsFacing(Angles.YawOf(beyond - Here), Ahead);
    }

    /// <summary>He looks that way, or his horse does, give or take so many degrees.</summary>
    public bool IsFacing(float yaw, float within) => MathF.Abs(Angles.Between(_player.CurrentMoveController!.Transform.Yaw, yaw)) < within;

    /// <param name="entrance">Looks into the scene.</param>
    public void ComeIn(SceneObject entrance) => _entrance = (entrance.Position, entrance.Forward);

    /// <summary>For so many seconds he gets out of somebody's way. That is no step of his own.</summary>
    public void BeLed(float seconds) => _ledUntil = World.Clock.Time + seconds;

    public bool IsLed => World.Clock.Time < _ledUntil;

    void IFrameStep.FrameStep(float seconds)
    {
        var now = World.Clock.Time;
        NoteOwnSteps();
        if (_player.IsSteered) NoteSteps();
        else if (IsLed) _spot = Here;
        if (IsOutOfPicture || IsLookingElsewhere) _sawAt = now;
        if (IsInGreatMoment || World.Find<MountHub>()?.RidingHorseActor is { IsVisiting: true }) _lookedOnAt = now;
        if (Vector3.Distance(_spot, Here) > Step)
        {
            _spot = Here;
            _cameAt = now;
        }
        if (Stood() > AWhile) _setOut = Here;
        if (_entrance is { } entrance && IsWellInside(entrance.Spot, entrance.Inward)) _entrance = null;
        NoteErrand();
        NoteHeap();
    }

    protected override void OnStarted() => _arrivedAt = World.Clock.Time;

    /// <summary>Be it along the wall through which he has come.</summary>
    private bool IsWellInside(Vector3 spot, Vector3 inward)
    {
        const float AFewSteps = 2, Back = 1; // metres
        return Vector3.Distance(Here, spot) > AFewSteps && Vector3.Dot(Here - spot, inward) > -Back;
    }

    private void NoteSteps()
    {
        const float Halted = 0.2f; // seconds
        if (Rested() > Halted) (SetOffFrom, SetOffAt) = (Here, World.Clock.Time);
        else if (Vector3.Distance(SetOffFrom, Here) > Elsewhere) SetOffFrom = new(float.PositiveInfinity);
        (SteeredAt, SentTo) = (World.Clock.Time, Spot?.Position);
    }

    private void NoteHorse() => (_calledAt, _settledAt, _calledFrom) = (World.Clock.Time, World.Clock.Time, Here);

    [Inject]
    private void Construct(IMessagingClient messages, Spotlight spotlight, IToolService tools)
    {
        _player = Object.Get<IPlayer>();
        _spotlight = spotlight;
        _tools = tools;
        messages.Subscribe<ResourceUpdateMessage>(Hear, SubscriptionType.Disposable);
        messages.Subscribe<HorseDismountedMessage>(_ => GotOffAt = World.Clock.Time, SubscriptionType.Disposable);
        messages.Subscribe<HorseCallRequestMessage>(_ => NoteHorse(), SubscriptionType.Disposable);
        messages.Subscribe<HorseMountedMessage>(_ => NoteHorse(), SubscriptionType.Disposable);
    }
}
