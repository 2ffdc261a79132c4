using Content.Guests;
using Content.Horses;
using Content.Places;
using Content.Riders;
using Content.Scenes;
using Content.Tables;

namespace Content.Levels;

/// <summary>The guests who come on horseback: the roads between their places, and a stream of them for each place that earns.</summary>
internal sealed class RidingGuestsPart : IScenePart
{
    private const int MostAtOnce = 3;
    private const float MudAfter = 1; // metres from the entrance

    private static readonly Vector2 Interval = new(7, 10);

    public void Build(SceneInMaking scene)
    {
        foreach (var from in scene.Scenery.Rides.Select(ride => ride.From).Distinct()) Connect(scene, from);
        var horse = GuestHorse.Make(scene.Container.Get<HorseTemplates>(), scene.Kit, scene.Sounds);
        GuestHorseLooks looks = new(scene.Container.Get<HorseStyles>().Visitors);
        var clothes = GuestClothes.Make();
        var bows = SoldBows.In(scene);
        foreach (var entrance in scene.Places.OfKind(PlaceKind.HorseEntrance))
            foreach (var first in scene.Places.Sites(entrance.Row.LeadsTo).Where(static site => site.Row.Kind != PlaceKind.RedCarpet))
            {
                var road = Road(entrance, first);
                var way = road.Destinations[0];
                var pair = new RidingPair
                {
                    HorseTemplate = horse,
                    HorseLooks = looks,
                    CustomerTemplate = scene.Guest,
                    CustomerStyles = clothes,
                    SplineRoad = road,
                };
                Site[] goals = first.Income.Count > 0 ? [first] : [.. scene.Places.Sites(first.Row.LeadsTo)];
                if (goals.Any(goal => goal.Row.Kind == PlaceKind.WashingPlace)) way.Spline.AddTrigger(way.Spline.At(MudAfter), new SetHorseDirtyTrigger());
                scene.Entrances.AddRange(goals.Select(goal => Stream(goal, entrance.Object, pair, HomeOf(goal), Famous(entrance, goal, horse), bows)));
            }
    }

    private static ActorDespawner HomeOf(Site goal) =>
        goal.Scene.Places.Sites(goal.Row.LeadsTo).Single(static next => next.Row.Kind == PlaceKind.HorseExit).Object.Get<ActorDespawner>();

    /// <summary>From an entrance to one of the places that it leads to.</summary>
    private static SplineRoad Road(Site entrance, Site first)
    {
        var way = entrance.Object.Get<SplineRoad>().Destinations.Single(one => one.Place.Object == first.Object);
        return entrance.Object.AddChild($"To {first.Name}").Add(new SplineRoad { Destinations = [way] });
    }

    /// <summary>She is one of the guests of the place that a red carpet leads to.</summary>
    private static VipRvPresetData? Famous(Site entrance, Site goal, Template horse) =>
        entrance.Scene.Places.OfKind(PlaceKind.RedCarpet).FirstOrDefault(carpet => carpet.Row.LeadsTo.Contains(goal.Row)) is { } carpet
            ? FamousGuest.Preset(entrance.Scene, horse, Road(entrance, carpet))
            : null;

    /// <summary>Gives a place the road that leads on from it.</summary>
    private static void Connect(SceneInMaking scene, string name)
    {
        if (PlaceRow.Find(scene.Level, name) is not { } from) return; // the check of the rides names what is wrong
        SplineDestination[] destinations = [.. scene.Places.Visited(from.LeadsTo).Select(To)];
        scene.Places.Sites([from]).Single().Object.Add(new SplineRoad { Destinations = destinations });

        SplineDestination To(ActorInteractablePlace place) => new()
        {
            Place = place,
            Spline = Roads.Line(scene.Scenery, scene.Scenery.Rides.Find(ride => ride.From == name && ride.To == place.Object.Name)
                ?? throw from.Line.Wrong($"{scene.Scenery.Name}.txt has no ride from {name} to {place.Object.Name}")),
        };
    }

    /// <summary>Hangs below its place, so it begins when that opens.</summary>
    private static AutoActorSpawn Stream(
        Site goal, SceneObject entrance, RidingPair pair, ActorDespawner home, VipRvPresetData? famous, AdornedHorses.Shelf[] bows)
    {
        var stream = goal.Object.AddChild("Guests");
        var guests = stream.Add(new AutoActorSpawn
        {
            MaxSpawnCount = MostAtOnce,
            SpawnDelay = Interval,
            FirstDelay = Entrance.AtOnce,
            ActorFactory = stream.Add(new HorseActorFactory { ActorsWorldHolder = entrance, Ordinary = pair, VipPreset = famous }),
        });
        stream.Add(new UnseenRides { Guests = guests, Home = home });
        if (goal.Row.Kind != PlaceKind.BowStand) stream.Add(new AdornedHorses(guests, bows)); // nobody comes for what his horse already has on
        return guests;
    }
}
