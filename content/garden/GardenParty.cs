using Content.Films;
using Content.Places;
using Content.Scenes;
using Content.Tables;
using Content.Templates;

namespace Content.Garden;

/// <summary>
/// The party at the fountain. Everybody gathers for the last mission while the sun sets; with the last ribbon the band
/// strikes up, and from then on there is dancing and there are fireworks whenever the rider comes by.
/// </summary>
internal sealed class GardenParty(Light day) : IScenePart
{
    private const float Front = 5; // metres south of the fountain: the camera looks north
    private const float High = 4.5f; // metres above that spot, where the camera looks at nothing for which the statue would have to make room
    private static readonly Vector3 Sky = new(0, 3, 1), Around = new(10, 0.5f, 8); // metres from there: whatever of the picture has nobody in it

    public void Build(SceneInMaking scene)
    {
        var ribbons = MissionTable.All[^1].Number;
        var fountain = scene.Scenery.Place("fountain");
        var square = scene.Root.AddChild("Party", fountain.Position);
        var gathering = square.AddChild("Gathering").Off();
        var feast = square.AddChild("Feast").Off();
        new PartyGuests(scene, gathering, feast).Invite();
        gathering.Add(new Dusk(day, feast));
        gathering.Add(new Halos(scene.Country.Lamps, scene.Root.Get<SceneryStage>()));
        gathering.Add(scene.Sounds.Murmur("crickets", 0.8f));
        feast.Add(new JoinsDance(feast.Add(new Feast { Radius = Dusk.Near })));
        feast.Add(new Fireworks(scene.Kit.Pieces["rocket_burst"], scene.Sounds) { Sky = Sky, Spread = Around, Guests = gathering });
        feast.Add(new SkyLanterns(scene.Kit.Pieces["sky_lantern"]));
        feast.Add(new BandMusic(scene.Sounds.Music("party"), scene.Sounds.Music("garden")));
        square.Add(new OpensWithMissions([(new(ribbons - 1, int.MaxValue), gathering), (new(ribbons, int.MaxValue), feast)]));
        scene.Container.Get<IMessagingClient>().Subscribe<CompleteTaskMessage>(Open, SubscriptionType.Disposable);

        void Open(CompleteTaskMessage message)
        {
            if (message.TaskID != MissionTable.All[^1].Id) return;
            square.World.Routines.Start(ShowDance(square, scene.Root.Get<SceneryStage>().Standing(fountain)), square);
        }
    }

    /// <summary>
    /// Wherever he has cut the last ribbon the camera shows all the dancers while night falls. While the comic covers them he gets before the fountain, and
    /// they pass behind him.
    /// </summary>
    private static IEnumerator<Wait> ShowDance(SceneObject square, IEnumerable<SceneObject> shown)
    {
        var (world, camera) = (square.World, square.World.Find<ICameraController>()!);
        camera.FocusTarget(square.AddChild("Overlook", new(0, High, -Front)), Dusk.Nightfall);
        yield return Wait.Until(() => world.Find<ComicController>() is { IsDisplaying: true });
        camera.ComeBack();
        FrontRow.Take(world, shown, square.Position - Vector3.UnitZ * Front);
    }
}
