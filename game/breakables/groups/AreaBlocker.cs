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
        var views = Renderer == null ? Object.All<View>() : [Renderer];
        if (views.Count == 0) UnlockImmediately();
        else World.Tweens.Number(views[0].Opacity, 0, HideDuration, Fade).TiedTo(Object).OnComplete(UnlockImmediately);

        void Fade(float opacity)
        {
            foreach (var view in views) view.Opacity = opacity;
        }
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
