/*
 * Owns the playing sounds and the idle players that are used again. Play checks whether a sound
 * may begin, sets up a player and hands its source to the mixer; Update moves the players each
 * frame and ends those that are over; Stop is the one way back to the idle stack. Music goes
 * through AudioMusicPlayer channels, which call Play and Stop here. Initialize must come first, as
 * there are no channels before it.
 */
namespace GameModules.AudioSystem;

/// <summary>
/// Plays the game's sounds through the program's mixer. Everything takes the same time and reports the same ends whether or
/// not there is a device to hear it on.
/// </summary>
internal sealed class AudioService(World world, Mixer mixer, AudioServiceConfigurationData configuration) : IAudioService, IDisposable
{
    private readonly List<AudioPlayer> _playing = [];
    private readonly Stack<AudioPlayer> _idle = new();
    private readonly Random _chance = new(1); // its own: how often it draws depends on which clips are ready, and must change nothing else
    private AudioMusicPlayer[] _musicChannels = [];
    private IDisposable? _hook;

    public void Initialize()
    {
        _musicChannels = [.. Enumerable.Range(0, configuration.MusicChannels).Select(_ => new AudioMusicPlayer(this, world.Tweens, configuration))];
        SetMusicVolume(1);
        SetSoundsVolume(1);
        _hook = world.Frame.On(Phase.Cameras, Update);
        world.Scenes.Started += StopAllSounds;
        world.Presence.Left += Pause;
        world.Presence.Returned += GoOn;
    }

    public void Dispose()
    {
        world.Presence.Left -= Pause;
        world.Presence.Returned -= GoOn;
        // Pause can no longer be undone by the event just removed, so the mixer is released here.
        GoOn();
        _hook?.Dispose();
        world.Scenes.Started -= StopAllSounds;
        StopAllSounds(null);
    }

    private void Pause() => mixer.IsPaused = true;

    private void GoOn() => mixer.IsPaused = false;

    private float GameSounds
    {
        // The inverse of Decibels: 0 dB gives 1, and -20 dB gives 0.1.
        get => MathF.Pow(10, mixer[configuration.GameSoundsVolumeKey] / 20);
        set => mixer[configuration.GameSoundsVolumeKey] = Decibels(value);
    }

    public void GameSoundsOff() => FadeGameSounds(0);

    public void GameSoundsOn() => FadeGameSounds(1);

    public void SetMusicVolume(float value) => mixer[configuration.MusicVolumeKey] = Decibels(value);

    public void SetSoundsVolume(float value) => mixer[configuration.SoundsVolumeKey] = Decibels(value);

    /// <summary>
    /// Gives null when the sound is refused, so callers must expect that. A player that is returned
    /// goes back to the idle stack when its sound ends and may then carry another one.
    /// </summary>
    public IAudioPlayer? Play(AudioData? audioData, Vector3? worldPosition = null, SceneObject? soundOwner = null, int maxCounts = -1)
    {
        if (audioData == null)
        {
            world.Log.Error("AudioData is null");
            return null;
        }
        // A negative maxCounts means no limit, while 0 refuses the sound outright. Sounds are
        // counted by their clip set, whatever AudioData they were started with.
        if (maxCounts >= 0 && CountOf(audioData) >= maxCounts || HasJustBegun(audioData)) return null;
        if (soundOwner != null && (!soundOwner.IsAlive() || !soundOwner.IsActive)) return null;
        var position = worldPosition ?? soundOwner?.Position ?? mixer.Ear;
        if (IsOutOfEarshot(audioData, position)) return null;

        if (!_idle.TryPop(out var player)) player = new AudioPlayer();
        var pitch = audioData.Pitch.GetRandom(_chance);
        var group = audioData.AudioMixerGroup is { } name ? mixer.Group(name) : null;
        player.Setup(audioData, audioData.AudioClip?.Pick(_chance), group, pitch, position, soundOwner, world.Clock);
        _playing.Add(player);
        audioData.AudioClip?.TimesPlayed += 1;
        mixer.Play(player.Source);
        return player;
    }

    public void Stop(IAudioPlayer audioPlayer)
    {
        // Remove also guards against a second Stop, which would put the same player on the idle
        // stack twice.
        if (audioPlayer is not AudioPlayer player || !_playing.Remove(player)) return;
        mixer.Stop(player.Source);
        player.End();
        // Pushed after End, so that a listener which starts a new sound there, as the music does,
        // gets another player.
        _idle.Push(player);
    }

    public void PlayMusic(AudioData audioData, int channel = 0)
    {
        if (channel >= 0 && channel < _musicChannels.Length) _musicChannels[channel].PlayMusic(audioData);
        else world.Log.Error("[Play Music] Audio channel out of range.");
    }

    public void StopMusic(int channel = 0)
    {
        if (channel >= 0 && channel < _musicChannels.Length) _musicChannels[channel].StopMusic();
        else world.Log.Error("[Stop Music] Audio channel out of range.");
    }

    /// <summary>
    /// Volume 1 gives 0 dB and 0.5 about -6 dB. The lower bound turns 0 into -80 dB, where the
    /// logarithm would give negative infinity.
    /// </summary>
    private static float Decibels(float volume) => 20 * MathF.Log10(Math.Clamp(volume, 0.0001f, 1));

    private void Update()
    {
        // Runs backwards because Stop takes players out of the list on the way.
        for (var i = _playing.Count - 1; i >= 0; i--)
        {
            if (i >= _playing.Count) continue; // others ended with the last one
            var player = _playing[i];
            if (!player.Follow(world.Clock.RealTime)) Stop(player);
            else if (player.Source.Clip == null) BeginLate(player);
        }
    }

    /// <summary>At the very first start music and other loops are asked for before they have been made.</summary>
    private void BeginLate(AudioPlayer player)
    {
        // Only loops come this far: without a clip a single sound has a length of 0, so Follow has
        // already ended it.
        if (player.AudioData.AudioClip?.Pick(_chance) is not { } clip) return;
        player.Source.Clip = clip;
        mixer.Play(player.Source);
    }

    private int CountOf(AudioData data)
    {
        var count = 0;
        foreach (var player in _playing)
            if (player.AudioData.AudioClip == data.AudioClip) count++;
        return count;
    }

    /// <summary>Unheard, it would still take a voice, and the turn of a like sound that is near. Loops begin anyway: the ear may come.</summary>
    private bool IsOutOfEarshot(AudioData data, Vector3 position) =>
        data is { Loop: false, SpatialBlend: 1, RollOffMode: RollOff.Linear } && Vector3.Distance(position, mixer.Ear) >= data.MaxSoundDistance;

    private bool HasJustBegun(AudioData data)
    {
        // With a gap of 0.1, a sound begun 0.04 seconds ago blocks its like. The default gap of 0
        // blocks nothing.
        foreach (var player in _playing)
            if (player.AudioData.AudioClip == data.AudioClip && world.Clock.RealTime - player.StartedAt < data.ShortestGap) return true;
        return false;
    }

    private void StopAllSounds(SceneLoad? next)
    {
        // A scene loaded beside the present one leaves the sounds alone; null, as Dispose passes
        // it, stops them. A waiting piece of music that starts during the loop is stopped by it as
        // well.
        if (next is { IsBeside: true }) return;
        while (_playing.Count > 0) Stop(_playing[0]);
    }

    private void FadeGameSounds(float volume)
    {
        // Ends an earlier fade of the game sounds, so that two do not write the same volume; the
        // new one starts from the level reached.
        world.Tweens.StopAll(this);
        world.Tweens.Number(
            this, static service => service.GameSounds, static (service, value) => service.GameSounds = value, volume, configuration.SoundsFadeDuration)
            .With(Ease.Linear).InRealTime();
    }
}
