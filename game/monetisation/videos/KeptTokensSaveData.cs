namespace GameCore.Gameplay.Advertisement;

/// <summary>Whether the player sees the pages of the album and keeps his skip tokens.</summary>
[StoredAs("GameCore.Gameplay.Advertisement.KeptTokensSaveData")]
internal sealed class KeptTokensSaveData : RootSaveData
{
    public const string Key = "kept_tokens";

    public bool AreKept;

    /// <summary>He has said so himself.</summary>
    public bool IsDecided;
}
