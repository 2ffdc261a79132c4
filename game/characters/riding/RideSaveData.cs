namespace GameCore.Gameplay.Riding;

/// <summary>How the player and his horse were last together.</summary>
[StoredAs("GameCore.Gameplay.Riding.RideSaveData")]
public sealed class RideSaveData : RootSaveData
{
    public const string Key = "ride";

    /// <summary>He was in the saddle, or about to be.</summary>
    public bool IsRiding;

    /// <summary>Where his horse was last left in each scene.</summary>
    public SerializableDictionary<string, SerializableVector3> Left = new();
}
