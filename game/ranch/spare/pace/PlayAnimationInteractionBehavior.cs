/*
 * Fires an animator trigger and completes after a fixed real time, whatever the length of the
 * clip. The sound takes a separate path: the animator's event reaches Sound, which is subscribed
 * from OnStarted until OnDestroyed and not per run.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Lets a thing move once, such as the stamp of a till. It sounds when the clip says so.</summary>
internal sealed class PlayAnimationInteractionBehavior : InteractionBehaviorBase
{
    private static readonly Cue Stamp = new("Stamp");

    private IAudioService _audioService = null!;
    private Routine _playing;

    public required Animator Animator { get; init; }
    public AudioData? AudioData { get; init; }

    /// <summary>Seconds of real time.</summary>
    public float AnimationDuration { get; init; } = 0.1f;

    public override void StartInteraction()
    {
        Animator.SetTrigger(Stamp);
        World.Routines.Replace(ref _playing, Play());
    }

    /// <summary>
    /// Ends only the wait, so the step does not complete; the trigger has already been set and is
    /// not taken back.
    /// </summary>
    public override void InterruptInteraction() => _playing.Stop();

    protected override void OnStarted() => Animator.Happened += Sound;

    protected override void OnDestroyed() => Animator.Happened -= Sound;

    private IEnumerator<Wait> Play()
    {
        yield return Wait.RealSeconds(AnimationDuration);
        CompleteInteraction();
    }

    private void Sound(string what)
    {
        // The same cue name serves as trigger and as event name, so the clip's event must be
        // called exactly that; other events are ignored.
        if (what == Stamp.Name && AudioData != null) _audioService.Play(AudioData, Object.Position);
    }

    [Inject]
    private void Construct(IAudioService audioService) => _audioService = audioService;
}
