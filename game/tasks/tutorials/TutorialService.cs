/*
 * Keeps two facts in one saved list: a plain id means the lesson was had, an id ending in "_later"
 * that it was put off once. Initialize has to run first, to load the list and rebuild the put-off
 * set from it. Each change is saved at once.
 */
namespace GameCore.Gameplay.Tasks;

internal sealed class TutorialService(ISaveService saveService, ISaveConfiguration saveConfiguration) : ITutorialService
{
    private const string Later = "_later"; // behind the id of one that was put off

    private readonly HashSet<string> _putOff = [];
    private TutorialSaveData _saveData = new();

    private string Key => saveConfiguration.SaveConfig.TutorialSavePath;

    public void Initialize()
    {
        _saveData = saveService.Load<TutorialSaveData>(Key);
        foreach (var id in _saveData.CompletedScenarios)
            if (id.EndsWith(Later, StringComparison.Ordinal)) _putOff.Add(id[..^Later.Length]);
    }

    public void CompleteScenario(TutorialScenario scenario) => Remember(scenario.UniqueID);

    public bool IsCompletedScenario(TutorialScenario scenario) => _saveData.CompletedScenarios.Contains(scenario.UniqueID);

    public void PutOff(TutorialScenario scenario)
    {
        // Add returns false for an id already in the set. For "map", the first call stores
        // "map_later", the second stores "map", and IsPutOff turns false.
        if (_putOff.Add(scenario.UniqueID)) Remember(scenario.UniqueID + Later);
        else CompleteScenario(scenario);
    }

    public bool IsPutOff(TutorialScenario scenario) => _putOff.Contains(scenario.UniqueID) && !IsCompletedScenario(scenario);

    private void Remember(string id)
    {
        _saveData.CompletedScenarios.Add(id);
        saveService.Save(Key, _saveData);
    }
}
