using Content.Sounds;

namespace Content.Interface;

/// <summary>A popup is heard as it comes and as it goes.</summary>
public sealed class PanelSounds : Component
{
    private GameSounds? _sounds;
    private IAudioService? _audio;
    private bool _isMade; // a screen is switched on and off once while it is made

    protected override void OnEnabled()
    {
        if (_isMade) Play("panel-open");
    }

    protected override void OnDisabled()
    {
        if (_isMade) Play("panel-close");
        _isMade = true;
    }

    [Inject]
    private void Construct(GameSounds? sounds = null, IAudioService? audio = null)
    {
        _sounds = sounds;
        _audio = audio;
    }

    private void Play(string sound)
    {
        if (_sounds != null) _audio?.Play(_sounds.Interface(sound));
    }
}
