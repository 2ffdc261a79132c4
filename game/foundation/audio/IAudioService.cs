namespace GameModules.AudioSystem;

public interface IAudioService
{
    void Initialize();

    /// <summary>Fades everything that sounds in the world to silence.</summary>
    void GameSoundsOff();

    void GameSoundsOn();

    /// <summary>From 0 to 1.</summary>
    void SetMusicVolume(float value);

    void SetSoundsVolume(float value);

    /// <summary>
    /// Plays a sound, at a place and carried by an owner if they are given. Gives nothing when the same clip already plays
    /// as often as <paramref name="maxCounts"/> allows (-1 sets no limit), or when it is a single sound that is too far away to be heard.
    /// </summary>
    IAudioPlayer? Play(AudioData audioData, Vector3? worldPosition = null, SceneObject? soundOwner = null, int maxCounts = -1);

    void Stop(IAudioPlayer audioPlayer);

    /// <summary>Fades over to another piece; the same one simply goes on.</summary>
    void PlayMusic(AudioData audioData, int channel = 0);

    /// <summary>Fades it away.</summary>
    void StopMusic(int channel = 0);
}
