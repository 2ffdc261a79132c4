/*
 * Saved income multipliers: one set for everywhere, and one for each scene name.
 */
namespace GameModules.ResourceSpending;

[StoredAs("GameModules.ResourceSpending.IncomeSaveData")]
internal sealed class IncomeSaveData : RootSaveData
{
    public SerializableDictionary<string, SceneIncomeSaveData> SceneIncomes = new();
    public SceneIncomeSaveData GlobalSceneIncome = new();
}
