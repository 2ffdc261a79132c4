namespace Content.Riders;

/// <summary>The steps of a guest's horse. Only a few are heard at once: a yard full of them would drown everything else.</summary>
internal sealed class Hoofbeats(Animator animator, AudioData hoof) : Component
{
    private const int MostAtOnce = 2;

    private IAudioService _audio = null!;

    protected override void OnCreated() => animator.Happened += Hear;

    private void Hear(string what)
    {
        if (what == "Step") _audio.Play(hoof, Object.Position, maxCounts: MostAtOnce);
    }

    [Inject]
    private void Construct(IAudioService audio) => _audio = audio;
}
