namespace GameModules.LevelUpService;

public sealed class PlayerLevelSaveData : RootSaveData
{
    public int Level = 1;
    public int Stars;
    public int BufferStars;
}
