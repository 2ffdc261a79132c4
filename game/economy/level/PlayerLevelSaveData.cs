namespace GameModules.LevelUpService;

[StoredAs("GameModules.LevelUpService.PlayerLevelSaveData")]
public sealed class PlayerLevelSaveData : RootSaveData
{
    public int Level = 1;
    public int Stars;
    public int BufferStars;

    /// <summary>The reward for this level has not been taken yet.</summary>
    public bool IsRewardDue;

    /// <summary>Levels below this one whose reward has not been taken either, since they came too quickly for a card each.</summary>
    public int EarlierRewardsDue;
}
