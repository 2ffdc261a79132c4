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
    private ILevelsService _levels = null!;
    private ISaveService _saves = null!;
    private GameCore.Gameplay.Player _rider = null!;
    private LuggageSaveData _record = null!;
    private bool _isOnJourney = true;

    private IItemHolder Arms => _rider.ItemHolder;

    protected override void OnStarted()
    {
        _record = _saves.Load<LuggageSaveData>(LuggageSaveData.Key);
        _rider = World.Find<GameCore.Gameplay.Player>()!;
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
        Unpack(_record.PutDown.GetValueOrDefault(scene, []), putDown);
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
        _record.Carried = NamesIn(Arms);
        _record.PutDown[scene] = NamesIn(putDown);
        _saves.Save(LuggageSaveData.Key, _record);
    }

    /// <summary>Also of what is still on its way there.</summary>
    private static List<string> NamesIn(IItemHolder holder) =>
        [.. holder.Slots.Select(static slot => slot.Item ?? slot.HoldingItem).OfType<IItem>().Distinct().Select(static item => item.ItemData.UniqueID)];

    /// <summary>What he cannot carry besides the rest goes on waiting here.</summary>
    private void Leave(string nextScene)
    {
        if (_isOnJourney) return;
        _isOnJourney = true;
        var waiting = _record.PutDown.GetValueOrDefault(scene, []);
        var taken = Math.Min(waiting.Count, Arms.Slots.Count - _record.Carried.Count);
        _record.Carried.AddRange(waiting[..taken]);
        waiting.RemoveRange(0, taken);
        _saves.Save(LuggageSaveData.Key, _record);
    }
}
