namespace GameCore.Gameplay.Advertisement.PopupLifecycle;

[StoredAs("GameCore.Gameplay.Advertisement.PopupLifecycle.PopupLifecycleSaveData")]
internal sealed class PopupLifecycleSaveData : RootSaveData
{
    public const string SaveKey = "PopupLifecycle";

    /// <summary>Names of window types, each with its state at the same index.</summary>
    public List<string> Keys = [];

    public List<PopupLifecycleEntryState> States = [];

    public PopupLifecycleEntryState? Find(RvOfferWindowType type) => States.ElementAtOrDefault(Keys.IndexOf($"{type}"));

    public void Set(RvOfferWindowType type, PopupLifecycleEntryState state)
    {
        if (!Keys.Contains($"{type}")) Keys.Add($"{type}");
        while (States.Count < Keys.Count) States.Add(new());
        States[Keys.IndexOf($"{type}")] = state;
    }
}

[StoredAs("GameCore.Gameplay.Advertisement.PopupLifecycle.PopupLifecycleEntryState")]
internal sealed class PopupLifecycleEntryState
{
    public PopupLifecycleState State;

    /// <summary>In UTC; 0 for a state without an end.</summary>
    public long StateEndsAtTicks;
}
