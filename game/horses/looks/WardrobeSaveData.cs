namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>What each horse has been given to wear, by its id.</summary>
[StoredAs("GameCore.Gameplay.AI.Visual.Core.WardrobeSaveData")]
internal sealed class WardrobeSaveData : RootSaveData
{
    public SerializableDictionary<string, HorseAccessorySaveData> Given = new();
}
