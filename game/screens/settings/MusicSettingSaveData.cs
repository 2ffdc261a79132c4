/*
 * Stores the music volume, half at first, and lends it to VolumeSettings as Volume.
 */
namespace Kestrum.UI.SettingsUI;

[StoredAs("Kestrum.UI.SettingsUI.MusicSettingSaveData")]
public sealed class MusicSettingSaveData : RootSaveData, IVolumeRecord
{
    public float MusicVolume { get; set; } = 0.5f;

    float IVolumeRecord.Volume { get => MusicVolume; set => MusicVolume = value; }
}
