namespace GameModules.AudioSystem;

/// <summary>A sound that plays. Drop it when it tells its end: its player then serves another sound.</summary>
public interface IAudioPlayer
{
    AudioData AudioData { get; }

    float Volume { get; set; }

    event Action<IAudioPlayer>? OnStopped;
}
