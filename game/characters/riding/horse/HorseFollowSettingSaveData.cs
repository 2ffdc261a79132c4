/*
 * Stores whether the horse follows, which is on until changed.
 */
namespace GameCore.Gameplay.AI;

[StoredAs("Kestrum.UI.SettingsUI.HorseFollowSettingSaveData")]
internal sealed class HorseFollowSettingSaveData : RootSaveData
{
    public bool IsFollowEnabled = true;
}
