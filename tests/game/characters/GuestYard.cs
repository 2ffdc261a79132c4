/*
 * Builds the ranch in which the guest tests play and counts who comes and goes. The constructor
 * puts the places under one root: a guest comes in at the entrance, goes to the till, from there
 * to one of the two stands and then to the way out. What others refer to is built first, so the
 * way out and the places exist before the entrance that sends guests to them. The root joins the
 * world near the end, and the entrance is initialized last, when the counters are already
 * listening. Disposing the yard disposes the game.
 */
using Content.Art.People;
using Content.Guests;
using Content.Helpers;
using Content.Places;
using Content.Scenes;

/// <summary>A small ranch: a till, two stands, a way in and a way out.</summary>
internal sealed class GuestYard : IDisposable
{
    /// <summary>
    /// The carrier's list of wares names this same "crisps"; the two have to agree or he would have
    /// nothing to fetch.
    /// </summary>
    private static readonly ItemData Kind = new() { UniqueID = "crisps" };
    private static readonly Ware Crisps = new(Kind, new("Crisps", one => one.Add(new Item { ItemData = Kind })));

    /// <summary>
    /// Relative to a place and turned with it. The till is turned by 180 degrees, so its Stand mark
    /// at z -1.4 comes to lie at z 1.4, which is where the tests put the rider to serve.
    /// </summary>
    private static readonly Dictionary<MarkKind, Vector3> Spots = new()
    {
        [MarkKind.Stand] = new(0, 0, -1.4f),
        [MarkKind.Drop] = new(2.5f, 0, 0.3f),
        [MarkKind.Take] = new(0, 0, 1.5f),
    };

    private readonly SceneObject _root = new("Yard");

    /// <param name="stored">What was saved before.</param>
    /// <param name="hasPantry">The stands are filled from a pantry, and not by themselves.</param>
    public GuestYard(Dictionary<string, byte[]>? stored = null, bool hasPantry = false)
    {
        Game = new EconomyWorld(stored, bind: game =>
        {
            new OfflineIncomeServiceInstaller { Config = new() { Settings = [], SceneEntries = [] } }.Install(game);
            new IncomeHoldersContainerInstaller().Install(game);
            game.BindExisting(Standing.At<IPlayer>(new("Far away") { LocalPosition = new(99) })); // who makes no remarks
        });
        _root.Add(new Ground { Low = new(-20), High = new(20) });
        var wayOut = WayOut.Build(Spot("Exit", -18, -10, 0));
        var tillSite = new Content.Places.Site(Spot("Till", 0, 0, 180), "till", EconomyWorld.Money, new IncomeUpgrade(1, 10)) { Spots = Spots };
        Till = Content.Places.Till.Build(tillSite, isLast: false);
        Stands = [BuildStand("stand_1", 8, !hasPantry), BuildStand("stand_2", 14, !hasPantry)];
        // This makes the chain: the till sends guests on to a stand, and a stand sends them to the
        // way out.
        Till.NextDestinations.AddRange(Stands);
        foreach (var stand in Stands) stand.NextDestinations.Add(wayOut);
        // Eight meshes without any geometry, different objects so that bodies can be told apart.
        GuestLook[] looks = [.. Enumerable.Range(0, 8).Select(i => new GuestLook(new Mesh([], [], $"Body {i}"), 1))];
        Entrance = Content.Guests.Entrance.Build(Spot("Entrance", 18, -10, 0), GuestTemplate.Make(looks), GuestClothes.Make(), Till, wayOut);
        // Has to be hooked up before the entrance is initialized, or guests could come uncounted.
        Entrance.OnSpawned += guest =>
        {
            Come++;
            guest.OnDespawned += Leave;
        };
        var figure = new Template("Figure", one => one.Add(new Animator(new PersonSkeleton(), PersonMoves.Layers)));
        var star = new Template("Star", one => figure.Build(one));
        Helper = RegisterHelper.Build(new(Spot("Helper", 4, 4, 180), "helper", figure, star) { Stars = 15, WorkPlaces = [Till.Object] });
        var pantry = Spot("Pantry", 16, -4, 0);
        Source.Build(new(pantry, "pantry", EconomyWorld.Money) { Product = Crisps, Spots = Spots });
        // The pantry is built in either case because the carrier is given it as a source; without
        // hasPantry it is merely switched off.
        pantry.Active = hasPantry;
        Carrier = CarrierHelper.Build(new(Spot("Carrier", 12, -4, 180), "carrier", figure, star)
        {
            Stars = 15, Wares = ["crisps"], Sources = [pantry], WorkPlaces = [.. Stands.Select(stand => stand.Object)],
        });
        // Far from till, stands and pantry, so that nothing is served or fetched until a test
        // moves him.
        Rider = Visitor.Put(_root, new(-10, 0, 10));
        Game.World.Lasting.Add(_root);
        Entrance.Initialize();
    }

    public EconomyWorld Game { get; }
    public ChainActorInteractablePlace Till { get; }
    public ChainActorInteractablePlace[] Stands { get; }
    public AutoActorSpawn Entrance { get; }
    public int Come { get; private set; }
    public int Gone { get; private set; }

    public AssistantSpawner Helper { get; }
    public AssistantSpawner Carrier { get; }

    public IEnumerable<CustomerActor> Guests => Entrance.SpawnedActors.Cast<CustomerActor>();

    /// <summary>Serves, and picks up money.</summary>
    public SceneObject Rider { get; }

    public void Dispose() => Game.Dispose();

    private void Leave(IActor guest)
    {
        // A guest who is spawned again gets this handler again. Left on, it would count his next
        // leaving twice.
        guest.OnDespawned -= Leave;
        Gone++;
    }

    private ChainActorInteractablePlace BuildStand(string id, float x, bool fillsUp)
    {
        var stand = Stand.Build(new(Spot(id, x, 6, 180), id, EconomyWorld.Money, new IncomeUpgrade(1, 12)) { Ware = Crisps, Spots = Spots });
        // Without the spawner the shelf stays empty until rider or carrier brings something.
        if (!fillsUp) return stand;
        var shelf = stand.Object.Child("Shelf")!;
        shelf.Add(new ItemSpawner { ItemPrefab = Crisps.Template, ItemHolder = shelf.Get<ItemHolder>() });
        shelf.Add(new AutoItemSpawn { SpawnDelay = 8 });
        return stand;
    }

    private SceneObject Spot(string name, float x, float z, float yaw) => _root.AddChild(name, new(x, 0, z), Angles.Turn(0, yaw, 0));
}
