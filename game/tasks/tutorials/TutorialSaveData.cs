namespace GameCore.Gameplay.Tasks;

[StoredAs("GameCore.Gameplay.Tasks.TutorialSaveData")]
internal sealed class TutorialSaveData : RootSaveData
{
    /// <summary>The ids of the lessons that the player has had.</summary>
    public List<string> CompletedScenarios = [];
}
