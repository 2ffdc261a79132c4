namespace GameModules.BreakableSystem;

/// <summary>Bars a part of the scene until something unlocks it, for good.</summary>
public sealed class AreaBlocker : Component, IKeepsRecord
{
    private ISaveService _saveService = null!;
    private SaveData _saveData = new();

    public required string UniqueID { get; init; }

    /// <summary>What fades away: all that is seen below it, unless given.</summary>
    public View? Renderer { get; init; }

    public float HideDuration { get; init; } = 0.5f;

    public void Initialize()
    {
        Load();
        if (_saveData.IsOpened) UnlockImmediately();
    }

    public void Unlock()
    {
        if (_saveData.IsOpened) return;
        _saveData.IsOpened = true;
        Save();
        Object.FadeAway(HideDuration, Renderer);
    }

    /// <summary>Out of the way at once, and stored nowhere.</summary>
    public void UnlockImmediately() => Object.Active = false;

    public void Save() => _saveService.Save(UniqueID, _saveData);

    public void Load() => _saveData = _saveService.Load<SaveData>(UniqueID);

    [Inject]
    private void Construct(ISaveService saveService) => _saveService = saveService;

    [StoredAs("GameModules.BreakableSystem.AreaBlocker+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public bool IsOpened;
    }
}
