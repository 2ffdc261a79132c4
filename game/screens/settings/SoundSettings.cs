/*
 * Supplies VolumeSettings with the record, key and audio call for sounds.
 */
namespace Kestrum.UI.SettingsUI;

public sealed class SoundSettings() : VolumeSettings<SoundSettingSaveData>(KeySoundSettings, static (audio, volume) => audio.SetSoundsVolume(volume))
{
    public const string KeySoundSettings = "SoundSettings";
}
