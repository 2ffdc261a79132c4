/*
 * Supplies VolumeSettings with the record, key and audio call for music.
 */
namespace Kestrum.UI.SettingsUI;

public sealed class MusicSettings() : VolumeSettings<MusicSettingSaveData>(KeyMusicSettings, static (audio, volume) => audio.SetMusicVolume(volume))
{
    public const string KeyMusicSettings = "MusicSettings";
}
