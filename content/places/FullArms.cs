using Content.Tables;
using Content.Talkers;
using GameCore.Gameplay.SpawnPoints;

namespace Content.Places;

/// <summary>
/// Gives the rider what he carried when he set out, or when the game ended. What nobody gives out or needs in this scene stays behind until he is back,
/// so that he is not laden with it here.
/// </summary>
/// <param name="wares">Made as this scene shows them.</param>
/// <param name="scene">Where he is.</param>
internal sealed class FullArms(Wares wares, LevelEnum scene) : Component
{
    private readonly HashSet<IItem> _named = []; // a large item has several slots
    private ILevelsService _levels = null!;
    private ISaveService _saves = null!;
    private Player _rider = null!;
    private LuggageSaveData _record = null!;
    private bool _isOnJourney = true;

    private IItemHolder Arms => _rider.ItemHolder;

    protected override void OnStarted()
    {
        _record = _saves.Load<LuggageSaveData>(LuggageSaveData.Key);
        _rider = World.Find<Player>()!;
        _levels.SceneChanged += Leave;
        Run(Arrive());
    }

    protected override void OnDestroyed() => _levels.SceneChanged -= Leave;

    [Inject]
    private void Construct(ILevelsService levels, ISaveService saves)
    {
        _levels = levels;
        _saves = saves;
    }

    private IEnumerator<Wait> Arrive()
    {
        while (_rider.CurrentMoveController == null) yield return Wait.Frame; // he is not ready yet
        var useless = _record.Carried.Find(name => !IsOfUse(name));
        Sort();
        foreach (var name in _record.Carried) Object.Add(new ItemSpawner { ItemPrefab = wares[WareRow.Find(name)!].Template, ItemHolder = Arms }).Spawn();
        _isOnJourney = false;
        Arms.OnHeld += Note;
        Arms.OnReserved += Note;
        Arms.OnUnreserved += Note;
        if (useless != null && WareRow.Find(useless) is { } ware && World.Find<OwnWords>() is { } voice)
            Run(voice.SayInTime(() => $"No use for {ware.Called} here! I left my load behind for later."));
    }

    private bool IsOfUse(string name) => PlaceRow.All.Any(place => place.Scene == scene
        && (place.Product?.Name == name || place.Wares.Any(ware => ware.Name == name)));

    private void Sort()
    {
        var (carried, behind) = (_record.Carried, _record.Behind);
        var all = carried.Concat(behind).Concat(_record.PutDown.Values.SelectMany(static names => names)).ToList();
        _record.PutDown.Clear();
        carried.Clear();
        carried.AddRange(all.Where(IsOfUse).Take(Arms.Slots.Count));
        foreach (var name in carried) all.Remove(name);
        behind.Clear();
        behind.AddRange(all);
        _saves.Save(LuggageSaveData.Key, _record);
    }

    private void Note(IItemHolder holder, ItemHolderEventArgs change)
    {
        if (!_isOnJourney && TryUpdate(_record.Carried)) _saves.Save(LuggageSaveData.Key, _record);
    }

    /// <summary>Names also what is still on its way there, so that nothing is new when it arrives.</summary>
    private bool TryUpdate(List<string> names)
    {
        _named.Clear();
        var hasChanged = false;
        for (var i = 0; i < Arms.Slots.Count; i++)
        {
            var slot = Arms.Slots[i];
            if ((slot.Item ?? slot.HoldingItem) is not { } item || !_named.Add(item)) continue;
            var place = _named.Count - 1;
            var name = item.ItemData.UniqueID;
            if (place < names.Count && names[place] == name) continue;
            if (place < names.Count) names[place] = name;
            else names.Add(name);
            hasChanged = true;
        }
        if (_named.Count == names.Count) return hasChanged;
        names.RemoveRange(_named.Count, names.Count - _named.Count);
        return true;
    }

    /// <summary>His arms are empty once the scene has ended, but not because he has given anything away.</summary>
    private void Leave(string nextScene) => _isOnJourney = true;
}
