/// <summary>What counts for a mission, what does not, and where it leads.</summary>
public class TargetTests
{
    /// <summary>
    /// Shared by all tests, so an item and a filter for it refer to the same kind.
    /// </summary>
    private static readonly ItemData Hay = new() { UniqueID = "hay" }, Soap = new() { UniqueID = "soap" };

    [Fact]
    public void Foals_count_where_they_may_be_born_and_stay_counted()
    {
        var twoFoals = new BreedHorseObjective
        {
            UniqueID = "foals",
            Scene = "Stables",
            BreedInteractableAreaID = "pen",
            Amount = 2,
            AdditionalAllowedScenes = ["Ranch"],
        };
        Dictionary<string, byte[]> stored;
        using (var story = new StoryWorld([]))
        {
            // Differs from the other only in allowing no further scene, so the same birth in the
            // Ranch counts for one and not for the other. Its own UniqueID keeps their saved
            // progress apart.
            var elsewhere = story.Track(twoFoals with { UniqueID = "elsewhere", AdditionalAllowedScenes = [] });
            var target = story.Track(twoFoals);
            story.Economy.Get<IMessagingClient>().Publish(new CompleteBreedingMessage("pen", "foal"));
            Assert.Equal((0, 1), (elsewhere.Progress, target.Progress));
            // A frame passes before the save is taken, so the count of 1 is in it.
            story.Economy.Step();
            stored = story.Economy.Saves.Stored;
        }
        using var later = new StoryWorld([], stored);
        var pen = Area("pen");
        later.Economy.Put(pen);
        // Takes up the saved count of 1, so a single birth is enough to reach 2.
        var again = later.Track(twoFoals);
        Assert.Same(pen.Object, again.GetFocusTarget());
        pen.IsInteractionEnabled = false;
        Assert.False(again.IsAvailable);
        // The pen is closed to the rider, yet the birth still counts: availability affects only
        // where the mission leads, not what it measures.
        later.Economy.Get<IMessagingClient>().Publish(new CompleteBreedingMessage("pen", "foal"));
        Assert.True(again.IsCompleted);
    }

    [Fact]
    public void A_place_that_has_gone_after_its_use_is_done_and_a_zone_is_found_when_all_its_parts_are_held_at_once()
    {
        using var story = new StoryWorld([]);
        var foal = Area("foal");
        var east = Area();
        var west = Area();
        story.Economy.Put(foal);
        // Both zones carry the same UniqueID and so form one place with two parts, each with its
        // own area.
        story.Economy.Put(east, new DiscoveryZone { UniqueID = "wash", InteractableArea = east });
        story.Economy.Put(west, new DiscoveryZone { UniqueID = "wash", InteractableArea = west });
        var hello = story.Track(new InteractableAreaObjective
        {
            UniqueID = "hello",
            Scene = "Ranch",
            InteractableAreaID = "foal",
            Amount = 3,
            SkipIfInactive = true,
        });
        // Amount is the number of parts that must be held at the same moment, here both.
        var wash = story.Track(new DiscoverZoneObjective { UniqueID = "wash", Scene = "Ranch", DiscoveryZoneID = "wash", Amount = 2 });
        var rider = story.Economy.Rider;
        foreach (var area in (InteractableArea[])[foal, east]) area.Interact(rider);
        Assert.Equal((1, 1), (hello.Progress, wash.Progress));
        // East is left before west is entered. Two visits have been made but only one part is
        // held, so the zone is not found yet.
        east.StopInteract(rider);
        west.Interact(rider);
        Assert.False(wash.IsCompleted);
        east.Interact(rider);
        Assert.True(wash.IsCompleted);
        // The greeting stands at 1 of 3. SkipIfInactive completes it when the foal is switched off
        // after its use.
        foal.Object.Active = false;
        Assert.True(hello.IsCompleted);
    }

    [Fact]
    public void Things_are_fetched_and_brought_as_the_places_ask_for_them()
    {
        using var story = new StoryWorld([]);
        var stack = Place(story, TransferType.Output, "stack", Hay);
        var corner = Place(story, TransferType.Input, "corner", Soap);
        // Four are put in and three taken out below, so Take finds a filled slot each time.
        for (var i = 0; i < 4; i++) Add(story, stack, Hay);
        var fetch = story.Track(new TransferItemObjective
        {
            UniqueID = "fetch",
            Scene = "Ranch",
            TransferType = TransferType.Output,
            Filter = new(Hay),
            Amount = 2,
        });
        var bring = story.Track(new TransferItemObjective
        {
            UniqueID = "bring",
            Scene = "Ranch",
            TransferType = TransferType.Input,
            Filter = new(Soap),
            Amount = 5,
        });
        var wish = story.Track(new DeliverItemPickupObjective { UniqueID = "wish", Scene = "Ranch", AllowedItems = new(Hay), DestinationHolderID = "corner" });
        var gift = story.Track(new DeliverItemDropObjective { UniqueID = "gift", Scene = "Ranch", AllowedItems = new(Hay), DestinationHolderID = "corner" });
        Take();
        Add(story, corner, Soap);
        // The first hay taken counts for fetch but not for wish, because the corner asks only for
        // soap so far.
        Assert.Equal((1, 1, 0, 0), (fetch.Progress, bring.Progress, wish.Progress, gift.Progress));
        // With no place that wants hay, wish has nowhere to lead and gives null.
        Assert.Equal((stack.InteractableArea.Object, null), (fetch.GetFocusTarget(), wish.GetFocusTarget()));
        // From here on the corner asks for hay, so wish becomes available and the next hay taken
        // counts for it.
        corner.ItemHolder.SetItemFilter(any: false, [Hay]);
        Assert.True(wish.IsAvailable);
        Take();
        Add(story, corner, Hay);
        // The third hay changes nothing: fetch stays at its Amount of 2 and wish at 1.
        Take();
        Assert.Equal((2, 2, 1, 1), (fetch.Progress, bring.Progress, wish.Progress, gift.Progress));

        // First throws if the stack is empty, so a test must fill it before taking.
        void Take() => stack.ItemHolder.Remove(stack.ItemHolder.Slots.First(slot => slot.Item != null).Item!);
    }

    [Fact]
    public void Hands_that_are_full_of_something_else_are_led_to_the_shelf_which_empties_them()
    {
        // The world is built before the rider exists, so the binding gets a function that looks
        // the rider up when asked. The variable must be set before anything asks for it.
        Visitor rider = null!;
        using var story = new StoryWorld([], bind: game => StoryWorld.BindSilentHints(game, Standing.Carrying(() => rider)));
        var yard = new SceneObject("Yard");
        rider = Visitor.Put(yard, default).Get<Visitor>();
        story.Economy.World.Lasting.Add(yard);
        var stack = Place(story, TransferType.Output, "stack", Hay);
        var fetch = story.Track(new TransferItemObjective
        {
            UniqueID = "fetch", Scene = "Ranch", TransferType = TransferType.Output, Filter = new(Hay), Amount = 2,
        });
        while (!rider.ItemHolder.IsFull) rider.ItemHolder.Add(story.Economy.Put(new Item { ItemData = Soap }).Get<Item>());
        // The hands are full of soap and the stack is the only place in this world, so the way
        // still leads there.
        Assert.Same(stack.InteractableArea.Object, fetch.GetWaypoint());
    }

    private static InteractableArea Area(string id = "") =>
        new() { UniqueID = id, InteractionType = InteractionType.InteractWhenTriggered, InteractionEntityType = InteractionEntityType.Player };

    /// <summary>
    /// Builds a whole place on one object: area, holder with 8 slots for the given kind, and the
    /// mediator that joins them. Only an Output place gets a spawner. The object enters the world
    /// last, when its parts are already connected.
    /// </summary>
    private static ItemTransferMediator Place(StoryWorld story, TransferType type, string id, ItemData kind)
    {
        var place = new SceneObject(id);
        var area = Area();
        var holder = Visitor.Stack(place, slots: 8, new(kind));
        place.AddChild("Area").Add(area);
        if (type == TransferType.Output) place.Add(new ItemSpawner { ItemPrefab = new("Item", static _ => { }), ItemHolder = holder });
        var mediator = place.Add(new ItemTransferMediator
        {
            ID = id,
            Type = type,
            InteractableArea = area,
            ItemHolder = holder,
            Transmitter = place.Add(new ItemTransmitter()),
        });
        story.Economy.World.Lasting.Add(place);
        return mediator;
    }

    /// <summary>
    /// The item is put into the world before it goes into the holder, so the holder receives an
    /// object that already lives there.
    /// </summary>
    private static void Add(StoryWorld story, ItemTransferMediator place, ItemData kind)
    {
        var item = new Item { ItemData = kind };
        story.Economy.Put(item);
        place.ItemHolder.Add(item);
    }
}
