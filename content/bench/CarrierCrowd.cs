/*
 * Fills a world with an endless round of deliveries. Fill builds 30 pairs of places, each with an
 * output and an input; carriers walk from the first to the second, and a Belt returns what
 * arrives, so the goods do not run out. The yard is built apart, joins the world as a whole, and
 * only then are the items put into their holders.
 */
namespace Content.Bench;

/// <summary>40 figures carry things between 60 places, and 300 things stand about that could be broken.</summary>
internal static class CarrierCrowd
{
    /// <summary>
    /// Two places for each pair make the 60. Six slots apply to places and carriers alike, so one
    /// carrier can take a full place's load.
    /// </summary>
    private const int Pairs = 30, Carriers = 40, Breakables = 300, Slots = 6;

    private static readonly ItemData Kind = new() { UniqueID = "hay" };

    public static void Fill(World world)
    {
        var yard = new SceneObject("Yard");
        yard.Add(new Ground { Low = new(-40), High = new(40) });
        var pairs = new (ItemTransferMediator From, ItemTransferMediator To)[Pairs];
        for (var i = 0; i < Pairs; i++)
        {
            // Six pairs in a row: pair 29 stands at (28, 26) and its input at (33, 32), still on
            // the ground, which ends at 40.
            var at = new Vector3(i % 6 * 12 - 32, 0, i / 6 * 14 - 30);
            pairs[i] = (Place(yard, TransferType.Output, at), Place(yard, TransferType.Input, at + new Vector3(5, 0, 6)));
            // Deliberately the wrong way round: the belt takes from the input and gives to the
            // output.
            yard.Add(new Belt { From = pairs[i].To.ItemHolder, To = pairs[i].From.ItemHolder });
            // So far the items are only children of the place; the last loop of Fill hands them to
            // the holder.
            for (var item = 0; item < Slots; item++) pairs[i].From.Object.AddChild("Hay").Add(new Item { ItemData = Kind });
        }
        // With 40 carriers for 30 pairs, the first ten pairs get two each.
        for (var i = 0; i < Carriers; i++) Carrier.Put(yard, pairs, i % Pairs);
        for (var i = 0; i < Breakables; i++)
        {
            var thing = yard.AddChild("Thing");
            thing.Position = new(i % 20 * 4 - 38, 0, i / 20 * 5 - 37);
            thing.Add(new Trigger { Layer = BreakableLayers.Item, Mask = 0 });
        }
        world.Lasting.Add(yard);
        foreach (var (from, _) in pairs)
            foreach (var item in from.Object.All<Item>()) from.ItemHolder.Add(item);
    }

    private static ItemTransferMediator Place(SceneObject yard, TransferType type, Vector3 at)
    {
        var place = yard.AddChild("Place");
        place.Position = at;
        place.Add(new Trigger { Shape = Shape.Box(2, 2, 2) });
        // The initializer runs before Add, so stack, transmitter and area are in place when the
        // mediator joins them.
        return place.Add(new ItemTransferMediator
        {
            Type = type,
            ItemHolder = Stack(place),
            Transmitter = place.Add(new ItemTransmitter()),
            InteractableArea = place.Add(new InteractableArea { InteractionEntityType = InteractionEntityType.All }),
        });
    }

    private static ItemHolder Stack(SceneObject one)
    {
        var stack = one.AddChild("Stack");
        for (var i = 0; i < Slots; i++) stack.AddChild("Slot").Add(new ItemSlot());
        return stack.Add(new ItemHolder());
    }

    /// <summary>Brings what was delivered back to where it came from.</summary>
    private sealed class Belt : Component, IFrameStep
    {
        public required IItemHolder From { get; init; }
        public required IItemHolder To { get; init; }

        public void FrameStep(float seconds)
        {
            // Moves at most one item a frame, and none when nothing is there or the target cannot
            // hold it. The check comes before Remove, so an item is not taken out without a place
            // to go.
            if (From.GetFirstOrDefaultReservedSlot()?.Item is not { } item || !To.CanHold(item)) return;
            From.Remove(item);
            To.Add(item);
        }
    }

    /// <summary>Fetches until his hands are full or nothing is left, and delivers.</summary>
    private sealed class Carrier : Component, IInteractionEntity, IMovableObject, IItemHolderOwner, IFrameStep
    {
        private Walker _walker = null!;
        private float _stays;
        private bool _isDelivering;

        public required (ItemTransferMediator From, ItemTransferMediator To) Pair { get; init; }
        public Interactor Interactor { get; } = new() { EntityType = InteractionEntityType.Assistant };
        public required IItemHolder ItemHolder { get; init; }
        public bool IsMoving => _walker.IsOnWay;

        public static void Put(SceneObject yard, (ItemTransferMediator, ItemTransferMediator)[] pairs, int number)
        {
            var one = yard.AddChild("Carrier");
            one.Add(new Trigger { Shape = Shape.Cylinder(0.3f, 1.7f) });
            // Comes before the carrier, whose OnCreated looks for the walker on the same object.
            one.Add(new Walker());
            var carrier = one.Add(new Carrier { Pair = pairs[number], ItemHolder = Stack(one) });
            one.Position = carrier.Pair.From.Object.Position + Vector3.UnitX;
            one.Add(carrier.Interactor).Bind(carrier);
        }

        public void FrameStep(float seconds)
        {
            // Only standing time counts towards the four seconds. They alone send him on; what he
            // holds is not looked at.
            if (IsMoving) return;
            _stays += seconds;
            if (_stays < 4) return;
            _stays = 0;
            // Turned before the goal is chosen: he starts beside the output with false, so his
            // first walk goes to the input.
            _isDelivering = !_isDelivering;
            _walker.GoTo((_isDelivering ? Pair.To : Pair.From).Object.Position);
        }

        protected override void OnCreated() => _walker = Object.Get<Walker>();
    }
}
