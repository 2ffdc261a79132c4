/*
 * Drives one music channel as a small state machine: empty, playing, or leaving with perhaps a
 * piece in _next. PlayMusic compares clips, not whole AudioData. Leave fades out and then stops
 * the player through AudioService, whose end event reaches OnStopped, and that starts the waiting
 * piece.
 */
namespace GameModules.AudioSystem;

/// <summary>One channel of music. A new piece waits until the old one has faded away; if others are asked for meanwhile, the latest counts.</summary>
internal sealed class AudioMusicPlayer(AudioService audioService, Tweens tweens, AudioServiceConfigurationData configuration)
{
    private IAudioPlayer? _current;
    private AudioData? _next;
    private Tween _fade;
    private bool _isLeaving;
    private Action? _stop;
    private Action<float>? _fadeStep;
    private Action<IAudioPlayer>? _listen;

    public void PlayMusic(AudioData music)
    {
        if (_current == null) Start(music);
        else if (_current.AudioData.AudioClip != music.AudioClip)
        {
            _next = music;
            Leave();
        }
        else if (_isLeaving)
        {
            // The leaving piece is wanted again: it rises from its present volume, say 0.3, and
            // not from silence.
            _next = null;
            _isLeaving = false;
            FadeTo(music.Volume, configuration.MusicFadeInDuration);
        }
    }

    public void StopMusic()
    {
        _next = null;
        if (_current != null) Leave();
    }

    private void Start(AudioData music)
    {
        _current = audioService.Play(music);
        // Play may refuse; the channel then stays empty and the next PlayMusic starts directly.
        if (_current == null) return;
        _current.OnStopped += _listen ??= OnStopped;
        _current.Volume = 0;
        FadeTo(music.Volume, configuration.MusicFadeInDuration);
    }

    private void Leave()
    {
        if (_isLeaving) return;
        _isLeaving = true;
        FadeTo(0, configuration.MusicFadeOutDuration).OnComplete(_stop ??= () => audioService.Stop(_current!));
    }

    private void OnStopped(IAudioPlayer player)
    {
        // The sound can also be ended from outside, as on a scene change. The fade writes to
        // _current, so it must stop before that becomes null.
        _fade.Stop();
        var next = _next;
        _current = null;
        _next = null;
        _isLeaving = false;
        if (next != null) Start(next);
    }

    private Tween FadeTo(float volume, float seconds)
    {
        _fade.Stop();
        _fadeStep ??= value => _current!.Volume = value;
        return _fade = tweens.Number(_current!.Volume, volume, seconds, _fadeStep).With(configuration.SoundsFadeCurve).InRealTime();
    }
}
