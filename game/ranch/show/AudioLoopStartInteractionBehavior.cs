namespace GameCore.Gameplay.Interactable;

/// <summary>Starts a sound that a later step ends. One that still plays from the last time gives way.</summary>
public sealed class AudioLoopStartInteractionBehavior : InteractionBehaviorBase
{
    private LastingSound? _sound;

    public AudioData? Audio { get; init; }

    /// <summary>Carries the sound along, and ends it when it is switched off.</summary>
    public SceneObject? Owner { get; init; }

    /// <summary>Where it is heard from, if not from its owner.</summary>
    public SceneObject? TransformPosition { get; init; }

    /// <summary>It stays silent while so many of its kind play; -1 sets no limit.</summary>
    public int MaxCounts { get; init; } = -1;

    public IAudioPlayer? Player => _sound?.AudioPlayer;

    public override void StartInteraction()
    {
        _sound!.Play(Audio, TransformPosition?.Position, Owner, MaxCounts);
        CompleteInteraction();
    }

    public override void InterruptInteraction() => Silence();

    public void Silence() => _sound?.Stop();

    [Inject]
    private void Construct(IAudioService audioService) => _sound = new(audioService);
}
