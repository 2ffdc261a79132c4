namespace Content.Sounds;

/// <summary>A sound that belongs to an object: from its place in the world, or from the screen if it lies on one. Where nobody has ears it is silent.</summary>
public sealed class Heard(string name) : Component
{
    private AudioData? _sound;
    private IAudioService? _audio;
    private bool _hasStarted;

    /// <summary>It is heard whenever the object appears, and not only when asked.</summary>
    public bool OnAppearing { get; init; } = true;

    /// <summary>It is news, and heard from far beyond the picture.</summary>
    public bool Carries { get; init; }

    public void Play()
    {
        if (_sound != null) _audio?.Play(_sound, Object.Position);
    }

    /// <summary>The first time it waits for the frame: a screen is switched on and off once while it is made, and that is no appearing.</summary>
    protected override void OnStarted()
    {
        _hasStarted = true;
        if (OnAppearing) Play();
    }

    protected override void OnEnabled()
    {
        if (OnAppearing && _hasStarted) Play();
    }

    [Inject]
    private void Construct(GameSounds? sounds = null, IAudioService? audio = null)
    {
        _sound = sounds == null ? null : Among(sounds);
        _audio = audio;
    }

    private AudioData Among(GameSounds sounds)
    {
        if (Object.Has<Rectangle>(out _)) return sounds.Interface(name);
        return Carries ? sounds.Carrying(name) : sounds.World(name);
    }
}
