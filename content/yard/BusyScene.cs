using Content.Art;
using Content.Helpers;
using Content.Places;
using Content.Scenes;
using Content.Tables;

/// <summary>The ranch at its busiest: everything that guests on foot use stands, is filled and served.</summary>
public sealed class BusyScene(Studio studio) : ScenePlan(Called)
{
    public const string Called = "Busy";

    private Countryside? _country;

    public override void Prepare() => _country ??= new("ranch", studio.Kit.Pieces);

    public override void Build(Container container, SceneObject root)
    {
        container.BindExisting(Basin.Settings);
        var scenery = _country!.Scenery;
        var stage = _country.Build(root, static _ => false);
        var (places, scene) = (root.AddChild("Places"), new SceneInMaking(LevelEnum.Ranch, container, root, _country) { Breakables = root });
        scene.Places = new(places, scene);
        places.Get<OpensWithMissions>().Enabled = false;
        foreach (var place in places.Children) place.Active = true;
        AssistantSpawner[] hired = [.. HelperRow.All.Where(helper => helper is { Scene: LevelEnum.Ranch, IsToCome: false })
            .Select(helper => HelperPlaces.Build(root.AddChild(helper.Place), helper, scenery.Mark(helper.Place, "pay"), scene))];
        foreach (var till in scene.Places.OfKind(PlaceKind.Till)) Serve(till, studio.Kit.People.Template("Till"));
        new NeighboursPart().Build(scene);
        new WalkingGuestsPart().Build(scene);
        container.AlsoStart(new Opening(stage, hired, scene.Entrances));
        var eye = root.AddChild("Eye");
        eye.Add(new Camera());
        eye.Place(new(15, 17, -29), Angles.Look(new(0, -14, 13)));
    }

    private static void Serve(Site place, Template figure)
    {
        var server = place.Object.AddChild("Server");
        server.LocalPosition = place.Behind;
        figure.Build(server);
        var body = server.Add(new Server());
        server.Add(new Trigger { Shape = Shape.Cylinder(0.3f, 1.7f) });
        server.Add(body.Interactor).Bind(body);
    }

    private sealed class Opening(SceneryStage stage, AssistantSpawner[] hired, List<AutoActorSpawn> entrances) : IInitializable
    {
        public void Initialize()
        {
            stage.Show(MissionTable.All.Length);
            foreach (var helper in hired) helper.AssistantFactory.Create(AssistantData.AssistantType.Basic);
            foreach (var entrance in entrances) entrance.Initialize();
        }
    }

    /// <summary>Stands behind a counter and does nothing else.</summary>
    private sealed class Server : Component, IInteractionEntity, IMovableObject
    {
        public Interactor Interactor { get; } = new() { EntityType = InteractionEntityType.Assistant };

        public bool IsMoving => false;
    }
}
