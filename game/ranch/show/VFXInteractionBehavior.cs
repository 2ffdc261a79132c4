namespace GameCore.Gameplay.Interactable;

/// <summary>Starts or ends an effect, at once or by letting it swell or ebb.</summary>
public sealed class VFXInteractionBehavior : InteractionBehaviorBase
{
    private IAudioService _audioService = null!;
    private Tween _emissionTween;

    public InteractablePlayMode PlayMode { get; init; }
    public required ParticleEmitter Vfx { get; init; }

    /// <summary>From this step on the effect plays by itself whenever it is switched on.</summary>
    public bool PlayOnAwake { get; init; } = true;

    /// <summary>It swells or ebbs, and the chain waits for that.</summary>
    public bool IsEmission { get; init; }

    public float EmissionDuration { get; init; } = 0.25f;

    /// <summary>Heard when it starts.</summary>
    public AudioData? AudioData { get; init; }

    public override void StartInteraction()
    {
        if (Vfx.Look.PlaysAtOnce != PlayOnAwake) Vfx.Look = Vfx.Look with { PlaysAtOnce = PlayOnAwake };
        _emissionTween.Stop();
        if (PlayMode == InteractablePlayMode.Play) Begin();
        else if (IsEmission) Ramp(Vfx.Rate, 0).OnComplete(End);
        else End();
    }

    public override void InterruptInteraction() => _emissionTween.Stop();

    /// <summary>The full rate is that of its look, whatever an earlier ebb has left.</summary>
    private void Begin()
    {
        Vfx.Rate = IsEmission ? 0 : Vfx.Look.Rate;
        Vfx.Play();
        if (AudioData != null) _audioService.Play(AudioData, Vfx.Object.Position);
        if (IsEmission) Ramp(0, Vfx.Look.Rate).OnComplete(CompleteInteraction);
        else CompleteInteraction();
    }

    private void End()
    {
        Vfx.Stop();
        CompleteInteraction();
    }

    private Tween Ramp(float from, float to) => _emissionTween = World.Tweens.Number(from, to, EmissionDuration, rate => Vfx.Rate = rate).TiedTo(Object);

    [Inject]
    private void Construct(IAudioService audioService) => _audioService = audioService;
}
