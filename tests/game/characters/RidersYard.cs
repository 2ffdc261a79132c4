using Content.Guests;
using Content.Horses;
using Content.Riders;

/// <summary>A straight road along z: guests ride in at 0, pass a gate at 20, are served at 40 and are gone at 60.</summary>
internal sealed class RidersYard : IDisposable
{
    private readonly SceneObject _root = new("Yard");
    private readonly HorseActorFactory _factory;

    /// <param name="steps">What the place does with each horse.</param>
    /// <param name="slots">How many it has room for.</param>
    /// <param name="leadsHome">Whether a road leads on from it.</param>
    /// <param name="corners">Where the road from the gate bends, if it is not straight.</param>
    public RidersYard(Func<RidersYard, InteractionBehaviorBase[]> steps, int slots = 3, bool leadsHome = true, params Vector3[] corners)
    {
        Game = new EconomyWorld(bind: game =>
        {
            RidingWorld.BindLooks(game);
            game.Bind<IHorseFactory, HorseFactory>();
            game.BindExisting(Silent.Of<IStableService>());
            game.BindExisting(Standing.At<IPlayer>(new("Far away") { LocalPosition = new(99) }));
        });
        _root.Add(new Ground { Low = new(-10), High = new(70) });
        var entrance = Spot(0);
        var home = WayOut.Build(Spot(60));
        Gate = Open(20, 1, Put(new WaitUntilNextDestinationIsFree()));
        Place = Open(40, slots, steps(this));
        Gate.NextDestinations.Add(Place);
        Lead(Gate.Object, Place, corners);
        if (leadsHome) Lead(Place.Object, home);
        var road = Lead(entrance, Gate);
        road.Destinations[0].Spline.AddTrigger(new(0, 0, 5), new SetHorseDirtyTrigger());
        Despawner = home.Object.Get<ActorDespawner>();
        _factory = entrance.Add(new HorseActorFactory
        {
            ActorsWorldHolder = entrance,
            Ordinary = new()
            {
                HorseTemplate = GuestHorse.Make(new HorseTemplates(new("Figure", RidingWorld.Figure))),
                HorseLooks = new(new() { Styles = [new(), new(), new(), new()] }),
                CustomerTemplate = GuestTemplate.Make([new GuestLook(new Mesh([], [], "Body"), 1)]),
                SplineRoad = road,
            },
        });
    }

    public EconomyWorld Game { get; }
    public ChainActorInteractablePlace Gate { get; }
    public ChainActorInteractablePlace Place { get; }
    public ActorDespawner Despawner { get; }

    /// <summary>Horses and riders that are out of their pools.</summary>
    public int Actors => Game.World.All<Actor>().Count(actor => actor.IsWorking);

    public T Put<T>(T component) where T : Component => _root.AddChild("Part").Add(component);

    public SceneObject Spot(float z, float x = 0)
    {
        var spot = _root.AddChild("Spot");
        spot.Position = new(x, 0, z);
        return spot;
    }

    /// <summary>Lets a guest in as soon as the gate is free.</summary>
    public HorseActor Come()
    {
        if (_root.Parent == null) Game.World.Lasting.Add(_root);
        Until(_factory.IsCanCreate);
        var horse = (HorseActor)_factory.Create();
        Game.Step();
        return horse;
    }

    public void Until(Func<bool> holds, float seconds = 60)
    {
        for (var frames = 0; !holds(); frames++)
        {
            Assert.True(frames < seconds * 60, $"Still waiting, while the place is at {Place.ActiveChain}.");
            Game.Step();
        }
    }

    public void Dispose() => Game.Dispose();

    private static SplineRoad Lead(SceneObject from, ActorInteractablePlace to, params Vector3[] corners) =>
        from.Add(new SplineRoad { Destinations = [new() { Place = to, Spline = new([from.Position, .. corners, to.Object.Position], isSmooth: false) }] });

    private ChainActorInteractablePlace Open(float z, int slots, params InteractionBehaviorBase[] steps)
    {
        var place = Spot(z);
        for (var i = 0; i < slots; i++) place.AddChild("Slot").With(new ActorSlot()).LocalPosition = new(0, 0, -3 * i);
        return place.Add(new ChainActorInteractablePlace { ActorHolder = place.Add(new ActorHolder()), InteractionChain = new(steps) });
    }
}
