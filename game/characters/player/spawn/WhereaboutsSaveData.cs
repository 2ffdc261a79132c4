namespace GameCore.Gameplay.SpawnPoints;

/// <summary>Where the rider last stood.</summary>
[StoredAs("GameCore.Gameplay.SpawnPoints.WhereaboutsSaveData")]
internal sealed class WhereaboutsSaveData : RootSaveData
{
    public const string Key = "whereabouts";

    public string Scene = "";
    public SerializableVector3 Position;
    public float Yaw;

    /// <summary>He has paid there, and not taken a step since.</summary>
    public bool HasJustPaid;
}
