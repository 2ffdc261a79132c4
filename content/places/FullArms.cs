using Content.Tables;
using GameCore.Gameplay.SpawnPoints;

namespace Content.Places;

/// <summary>
/// Gives the rider what he carried when he set out, or when the game ended. What he has put down in a scene that has no shelf for it
/// lies where he arrives, and he takes it along when he leaves.
/// </summary>
/// <param name="wares">Made as this scene shows them.</param>
/// <param name="scene">Its name.</param>
/// <param name="putDown">Where it lies.</param>
internal sealed class FullArms(Wares wares, string scene, IItemHolder putDown) : Component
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
        _rider.PutDown = putDown;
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
        Unpack(_record.Carried, Arms);
        if (!_record.PutDown.ContainsKey(scene)) _record.PutDown[scene] = [];
        Unpack(_record.PutDown[scene], putDown);
        _isOnJourney = false;
        Watch(Arms);
        Watch(putDown);
    }

    private void Unpack(List<string> names, IItemHolder holder)
    {
        foreach (var name in names)
            if (WareRow.Find(name) is { } ware) Object.Add(new ItemSpawner { ItemPrefab = wares[ware].Template, ItemHolder = holder }).Spawn();
    }

    private void Watch(IItemHolder holder)
    {
        holder.OnHeld += Note;
        holder.OnReserved += Note;
        holder.OnUnreserved += Note;
    }

    private void Note(IItemHolder holder, ItemHolderEventArgs change)
    {
        if (_isOnJourney) return;
        var names = holder == putDown ? _record.PutDown[scene] : _record.Carried;
        if (TryUpdate(names, holder)) _saves.Save(LuggageSaveData.Key, _record);
    }

    /// <summary>Names also what is still on its way there, so that nothing is new when it arrives.</summary>
    private bool TryUpdate(List<string> names, IItemHolder holder)
    {
        _named.Clear();
        var hasChanged = false;
        for (var i = 0; i < holder.Slots.Count; i++)
        {
            var slot = holder.Slots[i];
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

    /// <summary>What he cannot carry besides the rest goes on waiting here.</summary>
    private void Leave(string nextScene)
    {
        if (_isOnJourney) return;
        _isOnJourney = true;
        var waiting = _record.PutDown[scene];
        var taken = Math.Min(waiting.Count, Arms.Slots.Count - _record.Carried.Count);
        _record.Carried.AddRange(waiting[..taken]);
        waiting.RemoveRange(0, taken);
        _saves.Save(LuggageSaveData.Key, _record);
    }
}
