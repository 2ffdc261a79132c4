namespace GameCore.Gameplay.AI.NPC;

/// <summary>The neighbour who has been beating at the same thing since before the player came. When the player breaks it, he falls over.</summary>
public sealed class JacobNPC : Actor
{
    private JacobAnimatorController _animatorController = null!;
    private InteractableArea _interactableTrigger = null!;
    private SpeechBubbleWUI _speechBubble = null!;
    private NavMeshNavigator _navMeshNavigator = null!;
    private double _silentUntil;

    /// <summary>Seconds from one sentence to the next, for whoever works near him and keeps coming by.</summary>
    public float Pause { get; init; }

    public required JacobDialogData DialogData { get; init; }

    /// <summary>Marks him while he has something to say.</summary>
    public ParticleEmitter? QuestVFX { get; init; }

    public HitAnimationFeedbackSetting HitFeedbackSetting { get; init; } = new(0.3f, new(3, 0, 3), 12, 60);

    public required JacobNPCContext Context { get; init; }

    public override bool IsMoving => _navMeshNavigator.IsMoving;

    protected override void OnEnabled()
    {
        _interactableTrigger.OnAreaEnter += Talk;
        _interactableTrigger.OnAreaExit += FallSilent;
        _animatorController.OnRootMove += Object.Place;
    }

    protected override void OnDisabled()
    {
        _interactableTrigger.OnAreaEnter -= Talk;
        _interactableTrigger.OnAreaExit -= FallSilent;
        _animatorController.OnRootMove -= Object.Place;
    }

    protected override void OnStarted()
    {
        Initialize(Context);
        _speechBubble.HideImmediately();
        Enter<WaitJacobNPCState>();
    }

    private void Talk(IInteractionEntity listener)
    {
        if (World.Clock.Time < _silentUntil) return;
        _silentUntil = World.Clock.Time + Pause;
        _speechBubble.Show();
        QuestVFX?.Stop(clear: true);
    }

    private void FallSilent(IInteractionEntity listener)
    {
        _speechBubble.Hide();
        QuestVFX?.Play();
    }

    [Inject]
    private void Construct(
        NavMeshNavigator navMeshNavigator,
        JacobAnimatorController animatorController,
        InteractableArea interactableTrigger,
        SpeechBubbleWUI speechBubble)
    {
        _navMeshNavigator = navMeshNavigator;
        _animatorController = animatorController;
        _interactableTrigger = interactableTrigger;
        _speechBubble = speechBubble;
    }

    /// <summary>How one blow shakes the thing: seconds, degrees for each axis, strokes, and how far they stray in degrees.</summary>
    public readonly record struct HitAnimationFeedbackSetting(float Duration, Vector3 Strength, int Vibrato, float Randomness);
}
