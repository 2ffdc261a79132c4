namespace GameCore.Gameplay.Breeding;

/// <summary>What petting and brushing have taught the horses lately.</summary>
[StoredAs("GameCore.Gameplay.Breeding.KindnessSaveData")]
internal sealed class KindnessSaveData : RootSaveData
{
    /// <summary>In UTC. Each kindness that taught a horse something moves its moment on; far enough ahead, the next ones teach nothing.</summary>
    public SerializableDictionary<string, DateTime> TaughtUntil = new();
}
