/// <summary>Items go from hand to hand. Whatever happens on the way, each belongs to exactly one stack.</summary>
public class HandoverTests
{
    /// <summary>
    /// The kinds are static and shared, so items made in different tests and by different helpers
    /// count as the same kind.
    /// </summary>
    private static readonly ItemData Hay = new() { UniqueID = "hay" }, Soap = new() { UniqueID = "soap" };

    /// <summary>
    /// The seed fixes the whole course of events, so a row that fails can be run again and fails at
    /// the same step.
    /// </summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void No_item_is_lost_doubled_or_left_in_the_air(int seed)
    {
        using var test = new TestWorld();
        var chance = new Random(seed);
        // The index modulo 2 makes the types alternate along the row. The places stand 10 apart,
        // so a carrier at one of them is out of reach of the others.
        ItemTransferMediator[] places = [.. Enumerable.Range(0, 4).Select(i => Place(test, (TransferType)(i % 2), new(i * 10, 0, 0), room: 8))];
        Visitor[] carriers = [.. Enumerable.Range(0, 3).Select(_ => Visitor.Put(test, slots: 5))];
        List<Item> items = [];
        // Only Output places start with goods, so whatever turns up elsewhere has been carried
        // there. The size is 1 + i % 3 / 2 in whole numbers: 1, 1, 2, 1, 1 for i from 0 to 4,
        // which fills 6 of the 8 rooms and leaves space to spare.
        foreach (var place in places.Where(place => place.Type == TransferType.Output))
            for (var i = 0; i < 5; i++) items.Add(Put(test, place.ItemHolder, i % 2 == 0 ? Hay : Soap, size: 1 + i % 3 / 2));
        // All stacks an item may belong to, places and carriers alike. A stack left out here would
        // make an item look lost.
        IItemHolder[] holders = [.. places.Select(place => place.ItemHolder), .. carriers.Select(carrier => carrier.ItemHolder)];

        for (var step = 0; step < 600; step++)
        {
            // Of twelve draws, 0 to 7 move a carrier, 8 switches a place, 9 switches a carrier,
            // and 10 and 11 change a filter. Walking is therefore much the most frequent, and the
            // disturbances fall among handovers that are under way.
            switch (chance.Next(12))
            {
                case < 8:
                    // A draw of 0 sends the carrier away; 1 to 4 are shifted down by one to become
                    // an index into the four places.
                    carriers[chance.Next(carriers.Length)].Object.Position = chance.Next(5) is > 0 and var where
                        ? places[where - 1].Object.Position
                        : Visitor.Away;
                    break;
                case 8:
                    var place = places[chance.Next(places.Length)];
                    // Switching off may hit a handover that has begun, which is just where an item
                    // could be dropped or counted twice.
                    place.Object.Active = !place.Object.Active;
                    break;
                case 9:
                    var hidden = carriers[chance.Next(carriers.Length)].Object;
                    hidden.Active = !hidden.Active;
                    break;
                default:
                    // The filter names one kind and, half of the time, also lets any kind in, so a
                    // place may change its mind while something is on its way to it.
                    var (any, kinds) = (chance.Next(2) == 0, (ItemData[])[chance.Next(2) == 0 ? Hay : Soap]);
                    places[chance.Next(places.Length)].ItemHolder.SetItemFilter(any, kinds);
                    break;
            }
            // Between 0.1 and 0.4 seconds pass, so the next event cuts into a handover at varying
            // moments.
            test.Run(0.1f + chance.NextSingle() * 0.3f);
            // Checked after each step and not only at the end. An item in the air counts for the
            // stack that expects it, so a sum of 0 means lost and 2 means that giver and taker
            // both claim it.
            Assert.All(items, item => Assert.Equal(1, holders.Count(holder => Holds(holder, item))));
        }

        // Before the final check all are switched on again and the carriers sent out of reach, so
        // that open handovers can finish and no new ones begin.
        foreach (var one in places) one.Object.Active = true;
        foreach (var carrier in carriers)
        {
            carrier.Object.Active = true;
            carrier.Object.Position = Visitor.Away;
        }
        test.Run(1);
        Assert.All(items, item =>
        {
            Assert.Contains(holders, holder => holder.GetFirstOrDefaultReservedSlotByItem(item)?.Transform == item.Object.Parent);
            // No offset from the parent means that the hop was finished and did not stop halfway.
            Assert.Equal(Vector3.Zero, item.Object.LocalPosition);
        });
        // A slot that still expects something would stay blocked for good, since nothing is on its
        // way any more.
        Assert.All(holders, holder => Assert.Null(holder.GetFirstOrDefaultHoldingSlot()));
        // Without this the test could pass though nothing had moved: at least one item must have
        // come from an Output place to an Input place.
        Assert.Contains(items, item => places.Where(place => place.Type == TransferType.Input).Any(place => Holds(place.ItemHolder, item)));
    }

    [Fact]
    public void A_feeder_that_was_filled_to_the_brim_takes_more_once_it_has_been_eaten_empty()
    {
        using var test = new TestWorld();
        // With controlsArea the mediator ties the area to the state of the holder, which is what
        // this test is about.
        var feeder = Place(test, TransferType.Input, default, room: 2, controlsArea: true);
        var rider = Visitor.Put(test);
        // Four bales are twice the room of the feeder, enough for exactly two fillings.
        for (var i = 0; i < 4; i++) Put(test, rider.ItemHolder, Hay);
        test.Run(0.5f);
        rider.Object.Position = default;
        test.Run(3);
        Assert.True(feeder.ItemHolder.IsFull);
        // Full means that the area is off, so the rider is no longer noticed although he stands in
        // it.
        Assert.False(feeder.InteractableArea.Object.Active);

        // The rider does not move from here on. The second filling comes about only if the area is
        // switched on again and finds him still there.
        feeder.ItemHolder.RemoveAll();
        test.Run(3);
        Assert.True(feeder.ItemHolder.IsFull);
        Assert.True(rider.ItemHolder.IsEmpty);
    }

    [Fact]
    public void What_is_used_up_as_it_lands_makes_room_for_the_next()
    {
        using var test = new TestWorld();
        var shelf = Place(test, TransferType.Input, default, room: 1);
        // The item is removed from within the notice of its own landing, so the one slot is free
        // again before the next bale is due. Three bales thus pass through a room of 1.
        shelf.ItemHolder.OnReserved += (holder, landed) => holder.Remove(landed.Item);
        var rider = Visitor.Put(test);
        for (var i = 0; i < 3; i++) Put(test, rider.ItemHolder, Hay);
        rider.Object.Position = default;
        test.Run(3);
        Assert.Equal((true, true), (rider.ItemHolder.IsEmpty, shelf.ItemHolder.IsEmpty));
    }

    [Fact]
    public void The_kind_that_is_liked_best_goes_first_and_large_items_wait_for_room()
    {
        using var test = new TestWorld();
        // The order in the filter is the order of liking: hay before soap.
        var shelf = Place(test, TransferType.Input, default, room: 2, filter: new ItemFilter(Hay, Soap));
        var rider = Visitor.Put(test);
        // Hay lies at the bottom, yet it goes first. That leaves 1 of the 2 rooms, too little for
        // the large soap of size 2.
        var (below, top, large) = (Put(test, rider.ItemHolder, Hay), Put(test, rider.ItemHolder, Soap), Put(test, rider.ItemHolder, Soap, size: 2));
        rider.Object.Position = default;
        test.Run(0.7f);
        Assert.True(Holds(shelf.ItemHolder, below));
        test.Run(3);
        Assert.True(Holds(rider.ItemHolder, large)); // it lies on top, has no room, and nothing passes it
        Assert.True(Holds(rider.ItemHolder, top));
    }

    /// <summary>
    /// Both sides of a slot count: Item for what lies in it, HoldingItem for what it is kept for.
    /// </summary>
    private static bool Holds(IItemHolder holder, IItem item) => holder.Slots.Any(slot => slot.Item == item || slot.HoldingItem == item);

    /// <summary>
    /// Stocks a stack directly, with no transmitter and no hop, so a test starts from a settled
    /// state.
    /// </summary>
    private static Item Put(TestWorld test, IItemHolder holder, ItemData kind, int size = 1)
    {
        var item = new Item { ItemData = kind, Size = size };
        test.Put(item);
        holder.Add(item);
        holder.ResetItemTransform(item);
        return item;
    }

    /// <summary>
    /// Builds a place with its stack, its area and its mediator. The world gets it only at the end,
    /// when all the parts refer to each other.
    /// </summary>
    private static ItemTransferMediator Place(TestWorld test, TransferType type, Vector3 at, int room, bool controlsArea = false, ItemFilter? filter = null)
    {
        var place = new SceneObject("Place") { LocalPosition = at };
        var holder = Visitor.Stack(place, room, filter);
        var spot = place.AddChild("Area");
        spot.Add(new Trigger { Shape = Shape.Box(2, 2, 2) });
        var area = spot.Add(new InteractableArea { InteractionEntityType = InteractionEntityType.All });
        var mediator = place.Add(new ItemTransferMediator
        {
            Type = type, InteractableArea = area, ItemHolder = holder, ControlAreaByHolderState = controlsArea, Transmitter = place.Add(new ItemTransmitter()),
        });
        test.World.Lasting.Add(place);
        return mediator;
    }
}
