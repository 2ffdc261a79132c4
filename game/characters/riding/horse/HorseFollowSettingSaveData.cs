namespace GameCore.Gameplay.AI;

public sealed class HorseFollowSettingSaveData : RootSaveData
{
    public bool IsFollowEnabled = true;
}
