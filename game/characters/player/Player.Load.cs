namespace GameCore.Gameplay;

// How he gets rid of what he carries.
public sealed partial class Player
{
    private const float Scatter = 0.9f, TossHeight = 0.5f, TossSeconds = 0.5f;
    private const float ReturnHeight = 4, ReturnSeconds = 0.9f, BetweenReturns = 0.08f;
    private const float OutOfSight = 20; // metres up the picture

    /// <summary>What he had in his arms flies back to where it is fetched.</summary>
    public event Action? OnLoadReturned;

    public void ClearHands()
    {
        while (TakeFromArms() is { } item)
        {
            var aside = Angles.Turn(0, World.LookChance.NextSingle() * Angles.PerTurn, 0);
            var spot = Object.Position + Vector3.Transform(Vector3.UnitZ * Scatter, aside);
            Throw(item, spot.WithY(World.Space.HeightAt(spot)), TossHeight, TossSeconds);
        }
    }

    public void ReturnLoad()
    {
        for (var seconds = ReturnSeconds; TakeFromArms() is { } item; seconds += BetweenReturns) Throw(item, HomeOf(item), ReturnHeight, seconds);
        OnLoadReturned?.Invoke();
    }

    private IItem? TakeFromArms()
    {
        if (ItemHolder.GetLastOrDefaultReservedSlot()?.Item is not { } item) return null;
        ItemHolder.Remove(item);
        return item;
    }

    private void Throw(IItem item, Vector3 to, float height, float seconds)
    {
        item.Object.SetParent(World.Scenes.Current?.Root ?? World.Lasting);
        item.Object.JumpTo(to, height, seconds).OnComplete(() => _poolService.Consume(item));
    }

    /// <summary>The nearest place that gives out such things. From another scene they come from beyond the picture.</summary>
    private Vector3 HomeOf(IItem item)
    {
        ItemFilter kind = new(item.ItemData);
        var homes = World.All<ItemTransferMediator>().FindAll(place => place.IsWorking && place.Supplies(kind));
        var places = homes.ConvertAll(static home => home.ItemHolder.Slots[0].Transform.Position);
        return places.Count > 0 ? places.MinBy(place => Vector3.Distance(place, Object.Position)) : Object.Position + Vector3.UnitZ * OutOfSight;
    }
}
