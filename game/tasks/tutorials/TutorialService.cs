namespace GameCore.Gameplay.Tasks;

internal sealed class TutorialService(ISaveService saveService, ISaveConfiguration saveConfiguration) : ITutorialService
{
    private TutorialSaveData _saveData = new();

    private string Key => saveConfiguration.SaveConfig.TutorialSavePath;

    public void Initialize() => _saveData = saveService.Load<TutorialSaveData>(Key);

    public void CompleteScenario(TutorialScenario scenario)
    {
        _saveData.CompletedScenarios.Add(scenario.UniqueID);
        saveService.Save(Key, _saveData);
    }

    public bool IsCompletedScenario(TutorialScenario scenario) => _saveData.CompletedScenarios.Contains(scenario.UniqueID);
}
