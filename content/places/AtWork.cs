namespace Content.Places;

/// <summary>
/// What is seen and heard of work at a spot. While there is work to do and somebody stands there, he turns to it and moves, with a tool
/// in his hand; effects and a sound go with it. In the saddle he needs a longer tool for it.
/// </summary>
internal sealed partial class AtWork : BaseEvent
{
    private const float DegreesASecond = 540;

    private readonly List<(IInteractionEntity Entity, Animator Animator)> _workers = new(4);
    private IAudioService _audio = null!;
    private LastingSound _sound = null!;
    private WaitTimeInAreaInteractionBehavior? _step;
    private Routine _showing;
    private IEnumerable<Wait>? _show;
    private bool _hasWork, _isShown;
    private Predicate<(IInteractionEntity Entity, Animator Animator)>? _isGettingReady;
    private double _begun;

    public required InteractableArea Area { get; init; }

    /// <summary>Where a helper stands for it.</summary>
    public InteractableArea Post { get => field ??= Area; init; }

    /// <summary>The parameter of the movement that people make there. Without one they only turn.</summary>
    public Cue? Gesture { get; init; }

    /// <summary>What they turn to.</summary>
    public required SceneObject Subject { get; init; }

    /// <summary>Moves with his hands, and so stays in the picture while the player works there, also from behind it.</summary>
    public SceneObject? Machine { get; init; }

    /// <summary>Lies out of sight below this component's object, until somebody takes it up.</summary>
    public SceneObject? Tool { get; init; }

    /// <summary>With this he reaches it from the saddle, and stays there.</summary>
    public SceneObject? LongTool { get; init; }

    public ParticleEmitter[] Effects { get; init; } = [];

    /// <summary>These are set off anew with each <see cref="Beat"/>.</summary>
    public IReadOnlyList<ParticleEmitter> OnBeat { get; init; } = [];

    public LoopAnimation[] Movements { get; init; } = [];

    /// <summary>One that loops goes on; any other is heard once in each <see cref="Beat"/>.</summary>
    public AudioData? Sound { get; init; }

    /// <summary>Seconds.</summary>
    public float Beat { get; init; } = 0.9f;

    /// <summary>Seconds from the beginning of the work.</summary>
    public float FirstBeat { get; init; }

    public override bool HasBegun => !HasLatecomer;

    private Vector3 Mark => Area.Object.Position;

    public override void Activate() => Switch(hasWork: true);

    public override void Deactivate() => Switch(hasWork: false);

    /// <summary>There is work for as long as the time of that step runs.</summary>
    public void Follow(WaitTimeInAreaInteractionBehavior step)
    {
        _step = step;
        step.IsGettingReady = one => IsClearing(one) || IsGettingReady(one);
        step.OnWorkerChanged += () => Switch(step.Worker != null);
    }

    protected override void OnCreated()
    {
        Area.OnTouched += Come;
        Area.OnLeft += Go;
    }

    protected override void OnDisabled() => Deactivate();

    private void Come(IInteractionEntity entity)
    {
        if (entity.Object.FindBelow<Animator>() is { } animator) _workers.Add((entity, animator));
        Switch(_hasWork);
    }

    private void Go(IInteractionEntity entity)
    {
        var index = _workers.Count - 1;
        while (index >= 0 && _workers[index].Entity != entity) index--;
        if (index < 0) return;
        Rest(_workers[index].Animator);
        _workers.RemoveAt(index);
        Switch(_hasWork);
    }

    private void Switch(bool hasWork)
    {
        _hasWork = hasWork;
        var isShown = hasWork && _workers.Count > 0 && IsWorking;
        if (isShown == _isShown) return;
        _isShown = isShown;
        if (isShown) Begin();
        else End();
    }

    private void Begin()
    {
        _begun = World.Clock.Time;
        if (Machine != null && _workers.Exists(static worker => worker.Entity is Player)) World.Find<SeeThrough>()?.TakeInHand(Machine);
        World.Routines.Replace(ref _showing, _show ??= Show(), Object);
    }

    private void End()
    {
        World.Find<SeeThrough>()?.LeaveAlone(Machine);
        _showing.Stop();
        _sound.Stop();
        foreach (var effect in Effects) effect.Stop();
        foreach (var movement in Movements) movement.StopAnimation();
        foreach (var (_, animator) in _workers) Rest(animator);
    }

    private IEnumerable<Wait> Show()
    {
        while (HasLatecomer) yield return Wait.Frame;
        foreach (var effect in Effects) effect.Play();
        foreach (var movement in Movements) movement.PlayAnimation();
        if (Sound is { Loop: true }) _sound.Play(Sound, Subject.Position, Object);
        for (var untilBeat = FirstBeat; ; untilBeat -= World.Clock.Delta)
        {
            if (untilBeat <= 0 && Sound is { Loop: false })
            {
                untilBeat += Beat;
                _audio.Play(Sound, Subject.Position);
                for (var i = 0; i < OnBeat.Count; i++) OnBeat[i].Play();
            }
            foreach (var (entity, animator) in _workers)
                if (entity is IMovableObject { IsMoving: true } || IsClearing(entity)) Rest(animator);
                else if (!animator.Is(Cues.IsRiding)) Work(entity, animator);
                else if (LongTool != null) WorkInSaddle((Player)entity, animator, LongTool);
            yield return Wait.Frame;
        }
    }

    private static bool IsClearing(IInteractionEntity one) => one is Player { Intent.IsClearing: true };

    private void Work(IInteractionEntity entity, Animator animator)
    {
        var worker = entity.Object;
        if (Gesture is { } gesture)
        {
            animator.SetBool(gesture, true);
            (entity as Player)?.SetLoadDown(Subject.Position);
        }
        if (LongTool?.IsHeldBy(animator) == true) PutBack(LongTool); // he has just got off
        if (Tool is { Active: false }) Tool.HandTo(animator);
        worker.Yaw = Angles.Toward(worker.Yaw, Angles.YawOf(Subject.Position - worker.Position), DegreesASecond * World.Clock.Delta);
    }

    private void Rest(Animator animator)
    {
        if (!animator.IsAlive()) return;
        if (Gesture is { } gesture) animator.SetBool(gesture, false);
        if (Tool.IsAlive() && Tool.IsHeldBy(animator)) Tool.PutAway(Object);
        if (LongTool.IsAlive() && LongTool.IsHeldBy(animator)) PutBack(LongTool);
    }

    [Inject]
    private void Construct(IAudioService audio)
    {
        _audio = audio;
        _sound = new(audio);
    }
}
