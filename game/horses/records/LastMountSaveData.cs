namespace GameCore.Gameplay.Breeding;

/// <summary>The horse that was ridden last, also while nobody rides: it comes when the rider calls for one.</summary>
[StoredAs("GameCore.Gameplay.Breeding.LastMountSaveData")]
internal sealed class LastMountSaveData : RootSaveData
{
    public string? HorseUniqueID;
}
