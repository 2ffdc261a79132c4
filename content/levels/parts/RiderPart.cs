/*
 * Installs the rider, his axe, the arrival points and the scene's bootstrapper into the container,
 * then adds the components that act around him. The bootstrapper comes from a function given to
 * the constructor, so each scene can supply its own start.
 */
using Content.Horses;
using Content.Manners;
using Content.Places;
using Content.Scenes;
using Content.Talkers;
using Content.Templates;

namespace Content.Levels;

/// <summary>The rider, where he arrives, and what starts the scene once everything stands. It comes last in a scene's list.</summary>
internal sealed class RiderPart(Func<SceneInMaking, Bootstrapper> start) : IScenePart
{
    public void Build(SceneInMaking scene)
    {
        // The initializer runs from top to bottom: the start function is called after the arrivals
        // are built, but before anything is installed here.
        new GameplayInstaller
        {
            Player = Rider.Template(scene.Kit, scene.Sounds),
            DemolitionTool = Axe.Template(scene.Kit),
            SpawnPoints = Arrivals.Build(scene.Root, scene.Scenery),
            Bootstrapper = scene.Root.Add(start(scene)),
        }.Install(scene.Container);
        scene.Root.Add(new FullArms(new(scene.Kit.Pieces), scene.Level));
        scene.Root.AddChild("Rider's words").With(
            new OwnWords(), new CallInVain(scene.Sounds), new HerName(), new Hellos(scene.Sounds), new BothHands(),
            new TooStrong(), new NotMeant(), new DoneEarly(), new OnceMore(), new FoalNews(), new BoughtHorses(scene.Scenery),
            new HalfStep(), new HopsOff(), new ElbowRoom(), new HeardComing(), new GoesNoFurther());
    }
}
