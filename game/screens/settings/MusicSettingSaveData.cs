namespace Kestrum.UI.SettingsUI;

public sealed class MusicSettingSaveData : RootSaveData, IVolumeRecord
{
    public float MusicVolume { get; set; } = 0.5f;

    float IVolumeRecord.Volume { get => MusicVolume; set => MusicVolume = value; }
}
