/*
 * Stores the volume of the sounds, half at first, and lends it to VolumeSettings as Volume.
 */
namespace Kestrum.UI.SettingsUI;

[StoredAs("Kestrum.UI.SettingsUI.SoundSettingSaveData")]
public sealed class SoundSettingSaveData : RootSaveData, IVolumeRecord
{
    public float SoundsVolume { get; set; } = 0.5f;

    float IVolumeRecord.Volume { get => SoundsVolume; set => SoundsVolume = value; }
}
