namespace Kestrum.UI.SettingsUI;

public sealed class MusicSettingSaveData : RootSaveData
{
    public float MusicVolume { get; set; } = 0.5f;
}
