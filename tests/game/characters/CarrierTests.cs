/*
 * Lets a helper carry wares from their sources to shelves, a trough and a can in a simulated
 * world, and checks that no place is forgotten and no load gets stuck. A test sets out its places
 * with Put, passing Stock, Pour or Throw to say what is built there, and then calls Hire, which
 * adds the sources and the helper, puts the yard into the world and sets _arms. From there
 * _game.Run moves time on, while the test takes wares away or fills shelves itself.
 */
using Content.Art.People;
using Content.Helpers;
using Content.Places;
using Content.Scenes;

/// <summary>Shelves of different wares, each with its source, and one helper who fills them.</summary>
public sealed class CarrierTests : IDisposable
{
    private static readonly Ware Paper = Make("paper"), Saddle = Make("saddle"), Water = Make("water", isLiquid: true);

    private readonly EconomyWorld _game = new(bind: static game => game.BindExisting(Basin.Settings));
    private readonly SceneObject _root = new("Yard");
    private IItemHolder _arms = null!;

    public CarrierTests() => _root.Add(new Ground { Low = new(-20), High = new(20) });

    public void Dispose() => _game.Dispose();

    /// <summary>A guest may take one just while the last that the shelf had room for flies into the arms, or the player ride by.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_carries_two_wares_keeps_both_shelves_filled_whenever_guests_come(bool isRiddenPast)
    {
        SceneObject[] places = [Put("Washrooms", 8, Paper, Stock), Put("Saddlery", 14, Saddle, Stock)];
        Hire([Paper, Saddle], places);
        // The helper has to be hired already, since RidesPast looks for a GivesWay below the yard
        // in each frame.
        if (isRiddenPast) _root.Add(new RidesPast());
        var shelves = places.Select(ShelfOf).ToArray();
        var lastFilled = new int[2];
        var guests = new Random(1);
        // 36,000 steps of 0.1 seconds are one hour of the game, and the 1200 below are two
        // minutes. As lastFilled begins at 0, the first delivery has the same limit.
        for (var moment = 0; moment < 36_000; moment++)
        {
            _game.Run(0.1f);
            for (var i = 0; i < 2; i++)
            {
                if (!shelves[i].IsEmpty) lastFilled[i] = moment;
                Assert.True(moment - lastFilled[i] < 1200, $"{places[i].Name}: nothing for two minutes, {moment / 600} minutes after the start.");
                // A chance of 1 in 150 at each tenth of a second means one guest in 15 seconds per
                // shelf on average. The draw comes first in the condition, so with the fixed seed
                // the numbers do not depend on whether a shelf has wares.
                if (guests.Next(150) == 0 && shelves[i].TryGetLastReservedSlot(ItemFilter.Everything, out var slot)) Use(shelves[i], slot.Item!);
            }
        }
    }

    [Fact]
    public void Who_carries_two_wares_also_fills_a_trough_and_a_shelf_that_takes_everything()
    {
        SceneObject[] places = [Put("Trough", 8, Water, Pour), Put("Bazaar", 14, Saddle, Stock)];
        Hire([Water, Saddle], places);
        ShelfOf(places[1]).SetItemFilter(any: true, []);
        // The trough holds 60 litres and a load of water brings 10, so it takes at least six loads
        // within these four minutes.
        _game.Run(240);
        Assert.True(places[0].Get<LiquidHolder>().IsFull);
        Assert.True(ShelfOf(places[1]).IsFull);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_who_has_a_can_throws_away_what_no_shelf_takes_any_more(bool hasCan)
    {
        SceneObject[] places = [Put("Washrooms", 8, Paper, Stock), Put("Saddlery", 14, Saddle, Stock)];
        var can = Put("Can", 2, Paper, Throw).Get<TrashCan>();
        // Without hasCan the can still stands in the yard, but the helper is not told of it.
        Hire([Paper, Saddle], places, hasCan ? can : null);
        Fill(ShelfOf(places[1]), Saddle);
        // Waits at most a minute for the arms to hold something. Should they stay empty, the case
        // without a can fails below, where they must not be.
        for (var i = 0; i < 600 && _arms.IsEmpty; i++) _game.Run(0.1f);
        Fill(ShelfOf(places[0]), Paper); // the player was faster
        var thrown = 0;
        // Empty arms alone could also mean that nothing was fetched, so what is reserved in the
        // can is counted too.
        can.ItemHolder.OnReserved += (_, _) => thrown++;
        _game.Run(60);
        Assert.Equal((hasCan, hasCan), (_arms.IsEmpty, thrown > 0));
    }

    private static Ware Make(string name, bool isLiquid = false)
    {
        var kind = new ItemData { UniqueID = name };
        return new(kind, new(name, one => one.With(new DespawnableItemBehavior()).Add(isLiquid
            ? new LiquidItem { ItemData = kind, LiquidHolder = one.Add(new LiquidHolder { Type = LiquidType.Water, Capacity = 10, StartLiters = 10 }) }
            : new Item { ItemData = kind })));
    }

    private static void Stock(Site site) => Handover.Delivery(site, new(0, 1, 0));

    private static void Pour(Site site) => site.Object.Add(new LiquidTransferMediator
    {
        Type = TransferType.Input,
        TargetHolder = site.Object.Add(new LiquidHolder { Type = LiquidType.Water, Capacity = 60 }),
        InteractableArea = Area.Add(site.Object, site.Delivery, Handover.Carriers),
        Transmitter = site.Object.Add(new ItemToLiquidTransmitter()),
    });

    private static void Throw(Site site)
    {
        var inside = site.Object.AddChild("Inside");
        inside.Add(new ItemSlot());
        var can = site.Object.Add(new TrashCan
        {
            InteractableArea = Area.Add(site.Object, site.Delivery, Handover.Carriers),
            ItemHolder = inside.Add(new ItemHolder()),
            CanParent = site.Object,
            CanBody = site.Object,
            CanLid = site.Object.AddChild("Lid"),
        });
        Handover.Add(site.Object, "can", can.ItemHolder, TransferType.Input, can.InteractableArea);
    }

    /// <summary>
    /// Meant for places built with Stock; Pour makes no child of this name, so the trough is read
    /// through its LiquidHolder instead.
    /// </summary>
    private static ItemHolder ShelfOf(SceneObject place) => place.Child("Shelf")!.Get<ItemHolder>();

    private static void Use(ItemHolder shelf, IItem item)
    {
        // Taken off the shelf before it is destroyed, so that the shelf does not keep a destroyed
        // item.
        shelf.Remove(item);
        item.Object.Destroy();
    }

    private void Fill(ItemHolder shelf, Ware ware)
    {
        while (!shelf.IsFull) shelf.Add(ware.Template.Copy(_game.World.Container, _root).Get<IItem>());
    }

    private void Hire(Ware[] wares, SceneObject[] places, TrashCan? can = null)
    {
        // Two wares get their sources at x = -8 and 0, to the left of the work places at 8 and 14.
        SceneObject[] sources = [.. wares.Select((ware, i) => Put($"Source of {ware.Kind}", 8 * i - 8, ware, Source.Build))];
        var figure = new Template("Figure", one => one.Add(new Animator(new PersonSkeleton(), PersonMoves.Layers)));
        var helper = CarrierHelper.Build(new(_root.AddChild("Home", new(4, 0, 5)), "helper", figure, figure)
        {
            Wares = [.. wares.Select(ware => ware.Kind.UniqueID)], Sources = sources, WorkPlaces = places, Can = can,
        });
        _game.World.Lasting.Add(_root);
        helper.Build(AssistantData.AssistantType.Basic);
        _arms = _root.FindBelow<CarrierAssistant>()!.ItemHolder;
    }

    private SceneObject Put(string name, float x, Ware ware, Action<Site> build)
    {
        var place = _root.AddChild(name, new(x, 0, 0));
        Dictionary<MarkKind, Vector3> spots = new() { [MarkKind.Take] = new(0, 0, 1.5f), [MarkKind.Drop] = new(0, 0, 1.5f) };
        build(new(place, name, EconomyWorld.Money) { Ware = ware, Product = ware, Spots = spots });
        return place;
    }

    /// <summary>To and fro before sources and shelves, and always a little nearer to them or farther away.</summary>
    private sealed class RidesPast : Component, IFrameStep
    {
        private const float Pace = 5, Length = 24; // metres a second, and metres

        void IFrameStep.FrameStep(float seconds)
        {
            var gone = (float)World.Clock.Time * Pace;
            // The direction changes after each 24 metres, or 4.8 seconds. At gone = 30 the
            // quotient is 1.25, so way is -1 and x is 3 - (6 - 12) = 9. Thus x runs from -9 to 15
            // and back, without a jump at the turns.
            var way = gone / Length % 2 < 1 ? 1 : -1;
            // The sine swings the second coordinate between 0.5 and 2.5, around the 1.5 at which
            // the places have their spots.
            var nose = new Vector2(3 + way * (gone % Length - Length / 2), 1.5f + MathF.Sin(gone));
            Object.FindBelow<GivesWay>()!.Hear(new(Object, nose, new(way, 0), Reach: 3.5f, Length: 1.6f, Radius: 0.36f));
        }
    }
}
