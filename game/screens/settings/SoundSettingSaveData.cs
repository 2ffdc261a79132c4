namespace Kestrum.UI.SettingsUI;

public sealed class SoundSettingSaveData : RootSaveData
{
    public float SoundsVolume = 0.5f;
}
