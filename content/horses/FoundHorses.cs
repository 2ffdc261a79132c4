using Content.Art;
using Content.Scenes;
using Content.Tables;
using Content.Talkers;

namespace Content.Horses;

/// <summary>
/// Horses that wait behind what a mission clears away. They come along with the player, and live on the ranch from then on. In the
/// plan of a scene such a horse stands until its mission where it waits, and from then on where it is at home.
/// </summary>
internal static class FoundHorses
{
    /// <summary>The place in a plan where foals are for which there is no box yet.</summary>
    public const string Pasture = "pasture";

    private const float InSight = 6, InStraw = -0.75f; // metres: the latter up to where only its head looks out of the heap

    private static readonly string Meadow = MissionTable.Named("breakItems_keep_out_breeding").Id, HomeFromForest = MissionTable.Named("loadLevel_ranch").Id;

    /// <param name="root">What they hang below.</param>
    /// <param name="scene">Where they are.</param>
    public static void Build(SceneObject root, SceneInMaking scene)
    {
        var (container, scenery) = (scene.Container, scene.Scenery);
        var loose = container.Get<HorseTemplates>().Loose;
        var stable = container.Get<IStableService>();
        var stables = scenery.Marks.Find(static mark => mark.Kind == MarkKind.Door && mark.What == $"{LevelEnum.Stables}")?.Position;
        foreach (var mission in MissionTable.All)
        {
            if (mission.Gives(GiftKind.Horse) is not { } name) continue;
            var waiting = scenery.Things.Find(thing => SceneryStage.Horses.Contains(thing.Piece) && thing.During.Until == mission.Number);
            var home = scenery.Things.Find(thing => thing.Piece == SceneryStage.Horse && thing.During.After == mission.Number);
            if (waiting == null && home == null) continue;
            var horse = container.Get<NamedHorses>().Find(name);
            var spotAtHome = home?.AddTo(root, $"{name} at home");
            var friend = root.AddChild(name).Add(new FoundHorse(IsIt, loose, spotAtHome, WayHomeFrom(mission)?.Id, stables));
            if (waiting != null && scene.Breakables.Child(mission.Name)?.Find<BreakableGroup>() is { } group) Wait(waiting, group, horse, friend, scene);

            bool IsIt(HorseSaveData one) => one.Personal.IsFamily && horse.StyleData.IsLookOf(one); // a foal may look just like it
        }
        foreach (var stand in scenery.Things.Where(static thing => thing.Place?.Name == Pasture && thing.Piece == SceneryStage.Horse))
            root.AddChild(Pasture).Add(new FoundHorse(IsAtPasture, loose, stand.AddTo(root, "Stand at pasture"), wayHome: null, stables: null));

        bool IsAtPasture(HorseSaveData one) => one.Personal.IsBornHere && !stable.HasBox(one);
    }

    /// <summary>The mission in which a horse that was found elsewhere is taken home.</summary>
    private static Mission? WayHomeFrom(Mission finding) => finding.Scene == LevelEnum.Ranch
        ? null
        : Array.Find(MissionTable.All, mission =>
            mission.Number > finding.Number && mission.Kind == MissionKind.LoadLevel && mission.Target<LevelEnum>() == LevelEnum.Ranch);

    private static void Wait(Thing thing, BreakableGroup group, HorseData horse, FoundHorse friend, SceneInMaking scene)
    {
        var templates = scene.Container.Get<HorseTemplates>();
        var kit = scene.Kit;
        var place = thing.AddTo(friend.Object, "Place");
        var waiting = place.AddChild("Waiting");
        var isHidden = thing.Piece == SceneryStage.HiddenHorse;
        if (isHidden)
        {
            var lying = waiting.AddChild("Lying", new(0, InStraw, 0));
            templates.AddFigure(lying);
            lying.Add(new ShownHorse(horse.StyleData));
            lying.Active = false;
            waiting.Add(new HidesInStraw(kit, lying, group));
        }
        else
        {
            var figure = HorseTemplates.SilhouetteOf(templates.AddFigure(waiting).Tilt);
            waiting.Add(new ShownHorse(horse.StyleData));
            waiting.With(new Obstacle { Shape = Shape.Box(0.7f, 1.6f, 1.9f) }, new Bulk(), figure);
        }
        if (horse.Name == nameof(NamedHorses.Star)) waiting.Add(new Remark(InSight, () => Promise(scene.Container.Get<ITaskService>())));
        place.Add(new GoesWith(group, waiting, () => scene.Root.Get<SceneryStage>().StandingWith(thing)));
        group.Object.Add(new AddAndSpawnHorseMonoCommand
        {
            HorseData = horse,
            HorseActorPrefab = templates.Loose,
            WorldHolder = place,
            Feel = place.Add(new HorseVfxFeel
            {
                Entries = [new(HorseEffects.Cheer, new(0, 1, 0))],
                StartScale = isHidden ? 0.7f : 1, // whoever has lain there gets up
            }),
        });
        group.Object.Add(new FoundHorseMoment(friend, place));
    }

    /// <summary>Star is seen long before one gets to her. What the rider tells her then also tells the player when that will be.</summary>
    private static string Promise(ITaskService tasks)
    {
        if (tasks.ContainsTask(Meadow)) return "Hello, starry one! Only the rocks are left.";
        return tasks.ContainsTask(HomeFromForest)
            ? "Hello, starry one! Soon I'll open the way to you."
            : "Hello, starry one! After the forest I'll come for you.";
    }

    /// <summary>Is there as long as something of the group stands. What caged it goes with the last blow, and it walks out.</summary>
    private sealed class GoesWith(BreakableGroup group, SceneObject one, Func<IEnumerable<SceneObject>> cage) : Component
    {
        protected override void OnStarted()
        {
            one.Active = !group.IsBroke;
            group.OnBroke += Leave;
        }

        protected override void OnDestroyed() => group.OnBroke -= Leave;

        private void Leave()
        {
            const float Fading = 1.2f; // seconds: it is still seen when the camera has come close
            one.Active = false;
            foreach (var part in cage()) part.FadeAway(Fading);
        }
    }
}
