namespace GameCore.Gameplay.AI;

[StoredAs("Kestrum.UI.SettingsUI.HorseFollowSettingSaveData")]
public sealed class HorseFollowSettingSaveData : RootSaveData
{
    public bool IsFollowEnabled = true;
}
