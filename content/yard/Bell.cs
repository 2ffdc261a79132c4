namespace Content.Yard;

/// <summary>Rings from where it stands.</summary>
public sealed class Bell : Component
{
    private readonly SoundSource _source = new() { SpatialBlend = 1, MinDistance = 15, MaxDistance = 70 };
    private Mixer _mixer = null!;

    public float Hertz { get; init; } = 880;

    public bool IsRinging => _source.IsPlaying;

    public void Ring()
    {
        _source.Position = Object.Position;
        _mixer.Play(_source);
    }

    protected override void OnCreated() => _source.Clip = Strike();

    protected override void OnDestroyed() => _mixer.Stop(_source);

    [Inject]
    private void Construct(Mixer mixer)
    {
        _mixer = mixer;
        _source.Group = mixer.Group("Interface");
    }

    /// <summary>A tone and its octave, which fade away.</summary>
    private SoundClip Strike()
    {
        var samples = new float[SoundClip.Rate];
        for (var i = 0; i < samples.Length; i++)
        {
            var time = (float)i / SoundClip.Rate;
            var turns = i * MathF.Tau * Hertz / SoundClip.Rate;
            samples[i] = 0.2f * MathF.Exp(-6 * time) * (MathF.Sin(turns) + 0.4f * MathF.Sin(2 * turns));
        }
        return new("bell", loops: false, samples);
    }
}
