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
        feast.Add(new Fireworks(scene.Kit.Pieces["rocket_burst"], scene.Sounds));
        feast.Add(new SkyLanterns(scene.Kit.Pieces["sky_lantern"]));
        feast.Add(new BandMusic(scene.Sounds.Music("party"), scene.Sounds.Music("garden")));
        square.Add(new OpensWithMissions([(new(ribbons - 1, int.MaxValue), gathering), (new(ribbons, int.MaxValue), feast)]));
        scene.Container.Get<IMessagingClient>().Subscribe<CompleteTaskMessage>(Open, SubscriptionType.Disposable);

        void Open(CompleteTaskMessage message)
        {
            if (message.TaskID != MissionTable.All[^1].Id) return;
            square.World.Routines.Start(LeadToFront(square, scene.Root.Get<SceneryStage>().Standing(fountain)), square);
        }
    }

    /// <summary>Whoever has cut the last ribbon behind the fountain would see nothing of it. He gets round it while the comic covers all.</summary>
    private static IEnumerator<Wait> LeadToFront(SceneObject square, IEnumerable<SceneObject> shown)
    {
        yield return Wait.Until(() => square.World.Find<ComicController>() is { IsDisplaying: true });
        FrontRow.Take(square.World, shown, heart: square.Position);
    }
}
