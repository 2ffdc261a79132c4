namespace GameModules.AudioSystem;

/// <summary>A sound that goes on until it is stopped. It lets go of its player in time, so it never stops another one's sound.</summary>
public sealed class LastingSound(IAudioService audioService)
{
    private Action<IAudioPlayer>? _forget;

    /// <summary>None while it is silent.</summary>
    public IAudioPlayer? AudioPlayer { get; private set; }

    /// <summary>Takes the place of the one before.</summary>
    public void Play(AudioData? sound, Vector3? worldPosition = null, SceneObject? owner = null, int maxCounts = -1)
    {
        Stop();
        if (sound == null) return;
        AudioPlayer = audioService.Play(sound, worldPosition, owner, maxCounts);
        AudioPlayer?.OnStopped += _forget ??= Forget;
    }

    public void Stop()
    {
        if (AudioPlayer is not { } player) return;
        Forget(player);
        audioService.Stop(player);
    }

    private void Forget(IAudioPlayer player)
    {
        player.OnStopped -= _forget;
        AudioPlayer = null;
    }
}
