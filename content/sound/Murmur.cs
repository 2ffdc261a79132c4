namespace Content.Sounds;

/// <summary>A sound that never ends, at its object. The mixer has few voices, so it takes one only while it is near.</summary>
public sealed class Murmur(AudioData loop) : Component
{
    private const float Every = 0.5f, Margin = 6; // seconds, and the metres that a galloping horse makes in them

    private LastingSound _sound = null!;
    private Mixer _mixer = null!;

    private bool IsNear => Vector3.Distance(Object.Position, _mixer.Ear) < loop.MaxSoundDistance + Margin;

    protected override void OnEnabled() => Run(Listen());

    protected override void OnDisabled() => _sound.Stop();

    [Inject]
    private void Construct(IAudioService audio, Mixer mixer)
    {
        _sound = new(audio);
        _mixer = mixer;
    }

    private IEnumerator<Wait> Listen()
    {
        while (true)
        {
            if (!IsNear) _sound.Stop();
            else if (_sound.AudioPlayer == null) _sound.Play(loop, owner: Object);
            yield return Wait.Seconds(Every);
        }
    }
}
