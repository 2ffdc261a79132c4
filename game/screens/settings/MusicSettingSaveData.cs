namespace Kestrum.UI.SettingsUI;

public sealed class MusicSettingSaveData : RootSaveData
{
    public float MusicVolume = 0.5f;
}
