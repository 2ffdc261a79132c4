using Content.Tables;

namespace Content.Places;

/// <summary>Gives the rider what he carried when he set out, and packs it again when he leaves.</summary>
internal sealed class FullArms(Wares wares) : Component
{
    private ILevelsService _levels = null!;
    private IPlayer _rider = null!;
    private Luggage _luggage = null!;

    private IItemHolder Arms => _rider.MoveController.Transform.Get<IItemHolder>();

    protected override void OnStarted()
    {
        _levels.SceneChanged += Pack;
        Run(Unpack());
    }

    protected override void OnDestroyed() => _levels.SceneChanged -= Pack;

    [Inject]
    private void Construct(ILevelsService levels, IPlayer rider, Luggage luggage)
    {
        _levels = levels;
        _rider = rider;
        _luggage = luggage;
    }

    private IEnumerator<Wait> Unpack()
    {
        while (_rider.CurrentMoveController == null) yield return Wait.Frame; // he is not ready yet
        foreach (var ware in _luggage.TakeAll()) Object.Add(new ItemSpawner { ItemPrefab = wares[ware].Template, ItemHolder = Arms }).Spawn();
    }

    private void Pack(string nextScene)
    {
        foreach (var slot in Arms.Slots)
            if (slot.Item is { } item && WareRow.Find(item.ItemData.UniqueID) is { } ware) _luggage.Add(ware);
    }
}
