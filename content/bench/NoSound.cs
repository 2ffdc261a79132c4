/*
 * Stands in for the audio service where no sound is wanted: each call does nothing, so code that
 * needs the service runs without a sound device.
 */
namespace Content.Bench;

/// <summary>For measured and tested worlds, in which nobody listens.</summary>
public sealed class NoSound : IAudioService
{
    public void Initialize() { }

    public void GameSoundsOff() { }

    public void GameSoundsOn() { }

    public void SetMusicVolume(float value) { }

    public void SetSoundsVolume(float value) { }

    /// <summary>
    /// The answer is null for any sound, so callers must manage without a player.
    /// </summary>
    public IAudioPlayer? Play(AudioData audioData, Vector3? worldPosition = null, SceneObject? soundOwner = null, int maxCounts = -1) => null;

    public void Stop(IAudioPlayer audioPlayer) { }

    public void PlayMusic(AudioData audioData, int channel = 0) { }

    public void StopMusic(int channel = 0) { }
}
