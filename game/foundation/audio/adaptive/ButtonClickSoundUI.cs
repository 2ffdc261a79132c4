namespace GameCore.Gameplay.Audio;

/// <summary>Lets a button or a switch be heard: as all of them sound in this game, unless it is given a sound of its own.</summary>
public sealed class ButtonClickSoundUI : Component
{
    private IAudioService? _audioService;
    private ClickSounds? _usual;

    public AudioData? ClickSound { get; init; }

    [Inject]
    private void Construct(IAudioService? audioService = null, ClickSounds? usual = null)
    {
        _audioService = audioService;
        _usual = usual;
    }

    protected override void OnCreated()
    {
        if (Object.Has<Button>(out var button)) button.Clicked += () => Play(_usual?.Click);
        if (Object.Has<Switch>(out var toggle)) toggle.Clicked += () => Play(toggle.IsOn ? _usual?.On : _usual?.Off);
    }

    private void Play(AudioData? usual)
    {
        if ((ClickSound ?? usual) is { } sound) _audioService?.Play(sound);
    }
}
