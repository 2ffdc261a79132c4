using Content.Art;
using Content.Horses;
using Content.Scenes;
using Content.Screens;
using Content.Sounds;
using Content.Templates;

namespace Content.Yard;

/// <summary>A small place with everything about riding in it, open from the start.</summary>
public sealed class PaddockScene(Studio studio) : ScenePlan(Called)
{
    public const string Called = "Paddock";

    public override void Build(Container container, SceneObject root)
    {
        var country = new Countryside("paddock", studio.Kit);
        country.Build(root, static _ => false);
        var start = root.AddChild("Default", country.Scenery.StartPosition);
        new CameraControllerInstaller(CameraRig.At(start.LocalPosition, studio.Kit.Effects["seeds"])).Install(container);
        container.Install(Modules.OfLevel);
        new LevelScreensInstaller(root, isForest: false).Install(container);
        HorseYard.Build(root.AddChild("Horses"), container, country.Scenery, new Open());
        var zone = root.AddChild("Nothing to break");
        container.BindExisting(zone.Add(new BreakableGroupInitializer { InitializerData = new("Paddock:breakables") }).InitializerData);
        zone.Add(new ProgressControllerInitializer());
        zone.Add(new BuildersInitializer());
        new GameplayInstaller
        {
            Player = Rider.Template(studio.Kit, container.Get<GameSounds>()),
            DemolitionTool = Axe.Template(studio.Kit),
            SpawnPoints = root.Add(new SceneSpawnPointsService { Points = [new("Default", start)] }),
            Bootstrapper = root.Add(new RanchBootstrapper()),
        }.Install(container);
    }

    /// <summary>Passes at once.</summary>
    private sealed class Open : ICondition
    {
        public bool IsPassed { get; private set; }

        public event Action<ICondition>? OnPassed;

        public void Run()
        {
            IsPassed = true;
            OnPassed?.Invoke(this);
        }

        public void Reset() => IsPassed = false;
    }
}
