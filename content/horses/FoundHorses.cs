using Content.Scenes;
using Content.Tables;

namespace Content.Horses;

/// <summary>Horses that wait behind what a mission clears away, and then come into the stable.</summary>
internal static class FoundHorses
{
    /// <param name="root">What they hang below.</param>
    /// <param name="container">The scene's.</param>
    /// <param name="scenery">Where they wait.</param>
    /// <param name="breakables">The groups that are cleared away, by the names of their missions.</param>
    public static void Build(SceneObject root, Container container, Scenery scenery, SceneObject breakables)
    {
        var templates = container.Get<HorseTemplates>();
        var horses = container.Get<NamedHorses>();
        foreach (var thing in scenery.Things)
        {
            if (thing.Piece != SceneryStage.Horse || thing.During.Until > MissionTable.All.Length) continue;
            var mission = MissionTable.All[thing.During.Until - 1];
            if (mission.Gives(GiftKind.Horse) is not { } name || breakables.Child(mission.Name)?.Find<BreakableGroup>() is not { } group) continue;
            var horse = horses.Find(name);
            var place = thing.AddTo(root, name);
            var waiting = place.AddChild("Waiting");
            templates.AddFigure(waiting);
            waiting.Add(new ShownHorse(horse.StyleData));
            place.Add(new GoesWith(group, waiting));
            group.Object.Add(new AddAndSpawnHorseMonoCommand
            {
                HorseData = horse,
                HorseActorPrefab = templates.Standing,
                WorldHolder = place,
                Feel = place.Add(new HorseVfxFeel { Entries = [new(HorseEffects.Cheer, new(0, 1, 0))] }),
            });
            group.Object.Add(new FoundHorseMoment(name, place));
        }
    }

    /// <summary>Is there as long as something of the group stands.</summary>
    private sealed class GoesWith(BreakableGroup group, SceneObject one) : Component
    {
        protected override void OnStarted()
        {
            one.Active = !group.IsBroke;
            group.OnBroke += Leave;
        }

        protected override void OnDestroyed() => group.OnBroke -= Leave;

        private void Leave() => one.Active = false;
    }
}
