namespace Content.Sounds;

/// <summary>A sound that belongs to an object: from its place in the world, or from the screen if it lies on one. Where nobody has ears it is silent.</summary>
public sealed class Heard(string name) : Component
{
    private AudioData? _sound;
    private IAudioService? _audio;

    /// <summary>It is heard whenever the object appears, and not only when asked.</summary>
    public bool OnAppearing { get; init; } = true;

    public void Play()
    {
        if (_sound != null) _audio?.Play(_sound, Object.Position);
    }

    protected override void OnEnabled()
    {
        if (OnAppearing) Play();
    }

    [Inject]
    private void Construct(GameSounds? sounds = null, IAudioService? audio = null) =>
        (_sound, _audio) = (Object.Has<Rectangle>(out _) ? sounds?.Interface(name) : sounds?.World(name), audio);
}
