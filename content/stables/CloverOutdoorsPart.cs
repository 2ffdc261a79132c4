/*
 * Puts a loose horse figure at the window of the old stable and hands it to two components that
 * share it: one greets the rider once the first mission is reached, the other also gets the second
 * mission's id and the position of a mark that lists that mission.
 */
using Content.Horses;
using Content.Scenes;
using Content.Tables;

namespace Content.Stables;

/// <summary>Clover on the ranch: she looks out of the window of her old stable, and once she leads the rider to the coach house.</summary>
internal sealed class CloverOutdoorsPart : IScenePart
{
    private const string OldStable = "clear_special_stable", Hello = "interactableArea_motherHorse", Leading = "interactableArea_motherHorse_2";

    public void Build(SceneInMaking scene)
    {
        // First throws when nothing matches, so a scene without this horse or without a mark for
        // the mission fails while it is being built.
        var window = scene.Scenery.Things.First(thing => thing.Piece == SceneryStage.Horse && thing.Place?.Name == OldStable);
        var mission = MissionTable.Named(Leading);
        var goal = scene.Scenery.Marks.First(mark => mark.Missions.Contains(mission));
        var root = scene.Root.AddChild("Clover");
        root.Add(new ObjectActiveChange(SpecialSpotState.Full));

        var figure = scene.Container.Get<HorseTemplates>().Loose.Build(root);
        figure.Name = "Mare";
        figure.Place(window.Position, Angles.Turn(0, window.Yaw, 0));
        figure.With(new ShownHorse(scene.Container.Get<HorseStyles>().Clover), new HorseGreeting(scene.Kit.Effects) { Near = 3.6f });
        var hello = MissionTable.Named(Hello);
        root.Add(new CloverOutdoors(figure, hello.Id, mission.Id, goal.Position));
        root.Add(new CloversHello(figure, hello.Id));
    }
}
