namespace GameCore.Gameplay.Interactable;

/// <summary>What has been brought to a place is there when the player comes back from a journey, or starts the game again.</summary>
public abstract class KeepsStock : Component
{
    private ISaveService? _saves;
    private SaveData _record = new();

    public required string UniqueID { get; init; }

    /// <summary>Some have been there before, be it long ago.</summary>
    public bool HasHadSome => _record.HasHadSome;

    protected abstract int Count { get; }

    protected abstract void Restore(int count);

    /// <summary>From now on it tells each change.</summary>
    protected abstract void Watch();

    protected void Note()
    {
        if (_record.Count == Count) return;
        _record.Count = Count;
        _record.HasHadSome |= Count > 0;
        _saves!.Save(UniqueID, _record);
    }

    protected override void OnStarted()
    {
        if (_saves == null) return; // a bench for trying things
        _record = _saves.Load<SaveData>(UniqueID);
        Restore(_record.Count);
        Watch();
    }

    [Inject]
    private void Construct(ISaveService? saves = null) => _saves = saves;

    [StoredAs("GameCore.Gameplay.Interactable.KeepsStock+SaveData")]
    public sealed class SaveData : RootSaveData
    {
        public int Count;
        public bool HasHadSome;
    }
}
