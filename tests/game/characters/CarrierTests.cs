using Content.Art.People;
using Content.Helpers;
using Content.Places;
using Content.Scenes;

/// <summary>Two shelves of different wares, each with its source, and one helper who fills both.</summary>
public sealed class CarrierTests : IDisposable
{
    private readonly EconomyWorld _game = new();
    private readonly SceneObject _root = new("Yard");

    public CarrierTests() => _root.Add(new Ground { Low = new(-20), High = new(20) });

    public void Dispose() => _game.Dispose();

    /// <summary>A guest may take one just while the last that the shelf had room for flies into the arms.</summary>
    [Fact]
    public void Who_carries_two_wares_keeps_both_shelves_filled_whenever_guests_come()
    {
        Ware[] wares = [Make("paper"), Make("saddle")];
        SceneObject[] sources = [Put("Paper box", -8, wares[0], Source.Build), Put("Saddle rack", 0, wares[1], Source.Build)];
        SceneObject[] places = [Put("Washrooms", 8, wares[0], Stock), Put("Saddlery", 14, wares[1], Stock)];
        var figure = new Template("Figure", one => one.Add(new Animator(new PersonSkeleton(), PersonMoves.Layers)));
        var helper = CarrierHelper.Build(new(_root.AddChild("Home", new(4, 0, 5)), "helper", figure, figure)
        {
            Wares = ["paper", "saddle"], Sources = sources, WorkPlaces = places,
        });
        _game.World.Lasting.Add(_root);
        helper.Build(AssistantData.AssistantType.Basic);
        var shelves = places.Select(place => place.Child("Shelf")!.Get<ItemHolder>()).ToArray();
        var lastFilled = new int[2];
        var guests = new Random(1);
        for (var moment = 0; moment < 36_000; moment++)
        {
            _game.Run(0.1f);
            for (var i = 0; i < 2; i++)
            {
                if (!shelves[i].IsEmpty) lastFilled[i] = moment;
                Assert.True(moment - lastFilled[i] < 1200, $"{places[i].Name}: nothing for two minutes, {moment / 600} minutes after the start.");
                if (guests.Next(150) == 0 && shelves[i].TryGetLastReservedSlot(ItemFilter.Everything, out var slot)) Use(shelves[i], slot.Item!);
            }
        }
    }

    private static Ware Make(string name)
    {
        var kind = new ItemData { UniqueID = name };
        return new(kind, new(name, one => one.Add(new Item { ItemData = kind })));
    }

    private static void Stock(Site site) => Handover.Delivery(site, new(0, 1, 0));

    private static void Use(ItemHolder shelf, IItem item)
    {
        shelf.Remove(item);
        item.Object.Destroy();
    }

    private SceneObject Put(string name, float x, Ware ware, Action<Site> build)
    {
        var place = _root.AddChild(name, new(x, 0, 0));
        Dictionary<MarkKind, Vector3> spots = new() { [MarkKind.Take] = new(0, 0, 1.5f), [MarkKind.Drop] = new(0, 0, 1.5f) };
        build(new(place, name, EconomyWorld.Money) { Ware = ware, Product = ware, Spots = spots });
        return place;
    }
}
