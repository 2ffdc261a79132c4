namespace Kestrum.UI.SettingsUI;

public sealed class SoundSettingSaveData : RootSaveData
{
    public float SoundsVolume { get; set; } = 0.5f;
}
