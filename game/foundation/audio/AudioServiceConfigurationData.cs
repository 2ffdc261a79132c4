/*
 * Settings for AudioService and its music channels: fade lengths in real seconds, and the keys
 * under which the mixer keeps each volume in decibels.
 */
namespace GameModules.AudioSystem;

public sealed class AudioServiceConfigurationData
{
    public int MusicChannels { get; init; } = 1;
    public float SoundsFadeDuration { get; init; } = 0.5f;
    public float MusicFadeInDuration { get; init; } = 1;
    /// <summary>
    /// A change of music takes both fades in turn, by default 0.7 + 1 = 1.7 seconds.
    /// </summary>
    public float MusicFadeOutDuration { get; init; } = 0.7f;

    /// <summary>How a piece of music comes and goes.</summary>
    public Easing SoundsFadeCurve { get; init; } = Ease.Linear;

    public string MusicVolumeKey { get; init; } = "MusicVolume";
    public string SoundsVolumeKey { get; init; } = "SoundsVolume";
    public string GameSoundsVolumeKey { get; init; } = "GameSoundsVolume";
}
