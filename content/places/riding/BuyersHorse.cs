using Content.Horses;
using Content.Scenes;

namespace Content.Places;

/// <summary>Somebody who shops on foot has left a horse outside: it waits where the plan has one at the place, and wears what is sold there.</summary>
internal static class BuyersHorse
{
    private const float Near = 2.6f; // metres

    public static void Build(Site site, Finery[] worn)
    {
        var scene = site.Scene;
        var looks = scene.Container.Get<HorseStyles>().Visitors.Styles;
        foreach (var (number, spot) in scene.Scenery.Things.Where(static thing => thing.Piece == SceneryStage.Horse).Index())
        {
            if (spot.Place?.Name != site.Name) continue;
            var horse = spot.AddTo(scene.Root, $"Horse at {site.Name}").Off();
            scene.Container.Get<HorseTemplates>().AddFigure(horse);
            horse.With(new ShownHorse(looks[number % looks.Length], worn), new HorseGreeting(scene.Kit.Effects) { Near = Near });
            horse.With(new Obstacle { Shape = Shape.Box(0.9f, 1.5f, 1.9f) }, new Bulk());
            scene.Root.Add(new OpensWithMissions([(spot.During, horse)]));
        }
    }
}
