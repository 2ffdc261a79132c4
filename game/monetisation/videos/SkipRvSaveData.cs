namespace GameCore.Gameplay.Advertisement;

/// <summary>While set, buttons that ask for a video grant at once. Only the developer's options write it.</summary>
[StoredAs("GameCore.Gameplay.Advertisement.SkipRvSaveData")]
internal sealed class SkipRvSaveData : RootSaveData
{
    public const string SaveKey = "ApplySkipRV";

    public bool SkipRv;
}
