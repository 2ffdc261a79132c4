/// <summary>A stack of hay, soap and hay, with soap and hay on their way to it and one slot free.</summary>
public class StackTests
{
    private static readonly ItemData Hay = new() { UniqueID = "hay" }, Soap = new() { UniqueID = "soap" }, Oats = new() { UniqueID = "oats" };

    /// <summary>
    /// The slots hold hay, soap, hay, then await soap and hay; the sixth is free. A row lists the
    /// first and last filled slot and the first and last awaiting one. For "oats soap hay" there
    /// are no oats, so soap decides and gives 1 1 3 3, while the count still takes in all 5 that
    /// the filter allows.
    /// </summary>
    [Theory]
    [InlineData("", "0 2 3 4", 5)]
    [InlineData("hay", "0 2 4 4", 3)]
    [InlineData("oats soap hay", "1 1 3 3", 5)]
    [InlineData("oats", "- - - -", 0)]
    public void The_kind_that_is_liked_best_decides_which_slot_is_found(string kinds, string slots, int count)
    {
        using var test = new TestWorld();
        var stack = Stack(test);
        // The order of the words becomes the order of liking.
        var filter = kinds == "" ? ItemFilter.Everything : new(kinds.Split(' ').Select(id => new[] { Hay, Soap, Oats }.Single(kind => kind.UniqueID == id)));
        IItemSlot?[] found =
        [
            stack.TryGetFirstReservedSlot(filter, out var slot) ? slot : null,
            stack.TryGetLastReservedSlot(filter, out slot) ? slot : null,
            stack.TryGetFirstHoldingSlot(filter, out slot) ? slot : null,
            stack.TryGetLastHoldingSlot(filter, out slot) ? slot : null,
        ];
        var places = found.Select(one => one == null ? "-" : $"{stack.Slots.ToList().IndexOf(one)}");
        Assert.Equal((slots, count), (string.Join(' ', places), stack.GetItemCount(filter)));
    }

    [Fact]
    public void Filters_equal_each_other_when_they_share_a_kind()
    {
        ItemFilter hay = new(Hay), soap = new(Soap), both = new(Soap, Hay), all = ItemFilter.Everything;
        ItemFilter? none = null;
        // Equality does not carry over: hay equals both and both equals soap, yet hay does not
        // equal soap. Do not conclude from two equal filters that they let in the same things.
        Assert.True(hay == both && both == soap && hay != soap && hay.Equals(all) && hay != none && none == null);
        // With ignoreAny, a filter that takes everything no longer matches on that ground alone.
        Assert.False(ItemFilter.Compare(hay, all, ignoreAny: true));
    }

    [Fact]
    public void A_single_handover_takes_the_topmost_that_is_wanted_and_no_more()
    {
        using var test = new TestWorld();
        var stack = Stack(test);
        // Takes hay only and has room for 3, so it is not lack of room that stops after one.
        var manger = Visitor.Stack(test.Put(), 3, new(Hay));
        var hands = test.Put(new ItemTransmitter()).Get<ItemTransmitter>();
        // Slot 2 is the topmost hay that has landed; the hay in slot 4 is still on its way and
        // cannot be given. It is kept here because the slot is empty afterwards.
        var top = stack.Slots[2].Item;
        hands.Run(hands.TransferSingleItem(stack, manger));
        test.Run(3);
        Assert.True(manger.HasFreeSizeFor(top!));
        // Of five, four remain, counting the two that are still expected.
        Assert.Equal((top, 1, 4), (manger.Slots[0].Item, manger.GetItemsCount(), stack.GetItemsCount()));
    }

    [Fact]
    public void What_is_left_of_a_load_closes_up_and_what_comes_lies_on_top()
    {
        using var test = new TestWorld(new MessagingServiceInstaller().Install);
        var load = Stack(test);
        load.Object.Add(new SaddleLoad { BehindSaddle = default });
        // The lowest goes, and the others have to sink by one place while they keep their slots.
        load.Remove(load.Slots[0].Item!);
        Assert.Equal("1 2 3 4", FromBottom(load));
        // The newcomer gets slot 0, the first free one, but lies on top. The number of a slot
        // therefore says nothing about its height.
        load.Add(test.Put(new Item { ItemData = Soap }).Get<Item>());
        Assert.Equal("1 2 3 4 0", FromBottom(load));

        // Lets the stack settle for a second, sorts the filled slots by height and checks that
        // they lie 0.25 apart from the ground up, without a gap.
        string FromBottom(ItemHolder stack)
        {
            test.Run(1);
            var filled = Enumerable.Range(0, stack.Slots.Count).Where(i => !stack.Slots[i].IsFree).OrderBy(Height).ToArray();
            Assert.All(filled, (slot, place) => Assert.Equal(place * 0.25f, Height(slot), 0.001f));
            return string.Join(' ', filled);

            float Height(int slot) => stack.Slots[slot].Transform.LocalPosition.Y;
        }
    }

    [Fact]
    public void On_horseback_a_load_lies_packed_in_its_basket()
    {
        using var test = new TestWorld(new MessagingServiceInstaller().Install);
        var load = Stack(test);
        // One spot for each of the six slots, all different, so a slot that takes its neighbour's
        // spot is noticed.
        Vector3[] packed = [.. Enumerable.Range(0, 6).Select(static i => new Vector3(i, 0, 0))];
        // Switched off at first, so that only mounting can bring it out.
        var basket = load.Object.AddChild("Basket").Off();
        load.Object.Add(new SaddleLoad { BehindSaddle = default, SizeBehindSaddle = 0.5f, Packed = packed, Basket = basket });
        test.World.Container.Get<IMessagingClient>().Publish(new HorseMountedMessage());
        test.Run(1);
        // Slot 2 goes to the spot with the same number, and the whole load shrinks to half.
        Assert.Equal((packed[2], new Vector3(0.5f), true), (load.Slots[2].Transform.LocalPosition, load.Object.LocalScale, basket.Active));
        test.World.Container.Get<IMessagingClient>().Publish(new HorseDismountedMessage());
        test.Run(1);
        Assert.Equal((Vector3.One, false), (load.Object.LocalScale, basket.Active));
    }

    /// <summary>
    /// The order of these calls fixes the slot numbers on which the tests rest: Add fills slots 0
    /// to 2, Hold keeps 3 and 4 for what is to come.
    /// </summary>
    private static ItemHolder Stack(TestWorld test)
    {
        var stack = Visitor.Stack(test.Put(), 6);
        foreach (var kind in (ItemData[])[Hay, Soap, Hay]) stack.Add(test.Put(new Item { ItemData = kind }).Get<Item>());
        foreach (var kind in (ItemData[])[Soap, Hay]) stack.Hold(test.Put(new Item { ItemData = kind }).Get<Item>());
        return stack;
    }
}
