namespace GameCore.Gameplay;

// How he gets rid of what he carries.
public sealed partial class Player
{
    private const float Scatter = 0.9f, TossHeight = 0.5f, TossSeconds = 0.5f;
    private const float ReturnHeight = 4, ReturnSeconds = 0.9f, BetweenReturns = 0.08f;
    private const int KeptFree = 1; // for what a machine may be making right now

    /// <summary>He has to swing, so what he had in his arms flies back to where it is fetched. Nothing tells that nobody has it or wants it any more.</summary>
    public event Action<IItemHolder?>? OnHandsFreed;

    private SaddleLoad? Load => field ??= Object.FindBelow<SaddleLoad>();

    private bool IsToolInHand => ItemHolder.GetLastOrDefaultReservedSlot()?.Item is ITool;

    public void ClearHands()
    {
        while (TakeFromArms() is { } item)
        {
            var aside = Angles.Turn(0, World.LookChance.NextSingle() * Angles.PerTurn, 0);
            var spot = Object.Position + Vector3.Transform(Vector3.UnitZ * Scatter, aside);
            Throw(item, spot.WithY(World.Space.HeightAt(spot)), TossHeight, TossSeconds);
        }
    }

    /// <summary>What he carries stays behind the saddle if he gets off for something that takes both hands.</summary>
    public void GetOff(SceneObject saddle, bool leavesLoad) => Load?.GetOff(saddle, leavesLoad);

    public void FreeHands()
    {
        if (IsToolInHand || Load?.TryLeave() != true) OnHandsFreed?.Invoke(ReturnLoad());
    }

    /// <summary>It waits beside him while he works with both hands.</summary>
    public void SetLoadDown(Vector3 work)
    {
        if (!ItemHolder.IsEmpty && !IsToolInHand) Load?.SetDown(work);
    }

    /// <summary>Whatever he carries flies back to where it is fetched: the last of it there.</summary>
    public IItemHolder? ReturnLoad()
    {
        var shelf = default(IItemHolder);
        for (var seconds = ReturnSeconds; ItemHolder.GetLastOrDefaultReservedSlot()?.Item is { } item; seconds += BetweenReturns)
        {
            shelf = HomeOf(item);
            Return(item, shelf, seconds);
        }
        return shelf;
    }

    private IItem? TakeFromArms()
    {
        if (ItemHolder.GetLastOrDefaultReservedSlot()?.Item is not { } item) return null;
        ItemHolder.Remove(item);
        return item;
    }

    /// <summary>A shelf that has room gets it back. One that has filled up again needs it no more.</summary>
    private void Return(IItem item, IItemHolder? shelf, float seconds)
    {
        if (shelf != null && shelf.Slots.Count - shelf.GetItemsCount() > KeptFree) shelf.Hold(item);
        ItemHolder.Remove(item);
        var slot = shelf?.GetFirstOrDefaultHoldingSlotByItem(item) ?? shelf?.Slots[0];
        Throw(item, slot?.Transform.Position ?? Object.Position, ReturnHeight, seconds, shelf);
    }

    private void Throw(IItem item, Vector3 to, float height, float seconds, IItemHolder? shelf = null)
    {
        item.Object.SetParent(World.Scenes.Current?.Root ?? World.Lasting);
        item.Object.JumpTo(to, height, seconds).OnComplete(() => Land(item, shelf));
    }

    private void Land(IItem item, IItemHolder? shelf)
    {
        if (shelf?.GetFirstOrDefaultHoldingSlotByItem(item) == null) _poolService.Consume(item);
        else
        {
            shelf.Add(item);
            shelf.ResetItemTransform(item);
        }
    }

    /// <summary>The nearest place that gives out such things.</summary>
    private IItemHolder? HomeOf(IItem item)
    {
        ItemFilter kind = new(item.ItemData);
        var homes = World.All<ItemTransferMediator>().FindAll(place => place.IsWorking && place.Supplies(kind));
        return homes.MinBy(home => Vector3.Distance(home.ItemHolder.Slots[0].Transform.Position, Object.Position))?.ItemHolder;
    }
}
