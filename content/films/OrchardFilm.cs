using Content.Art;
using Content.Interface;
using Content.Scenes;
using Content.Sounds;
using Content.Templates;
using static Engine.Tree;

namespace Content.Films;

/// <summary>The orchard comes into bloom: a gust of petals goes from tree to tree, and each opens as the camera reaches it.</summary>
internal sealed class OrchardFilm(Kit kit, SceneryStage stage) : Component
{
    private const string GreenTree = "orchard_tree", BloomingTree = "orchard_bloom";
    private const float Tiny = 0.01f, BarHeight = 110, GustSpeed = 5.5f, HudFade = 0.3f;

    private static readonly Vector3 Crown = new(0, 2.4f, 0);
    private static readonly Curve Unfolding = new((0, 0), (0.6f, 1.14f), (1, 1)), Yielding = new((0, 0), (0.5f, 0), (1, 1));

    private SteeringHolds _holds = null!;
    private SceneObject _guideLine = null!;
    private ShyArrow _arrow = null!;

    /// <summary>In its first frame, when the scenery has put the trees up.</summary>
    protected override void OnStarted()
    {
        SceneObject[] trees = [.. stage.Standing(BloomingTree).OrderByDescending(static tree => tree.Position.X)];
        var film = new SceneObject("Film");
        var bars = Object.Add(Bars());
        var sequencer = film.Add(new FruitsAnimationSequencer
        {
            CameraFocusAnchor = film.AddChild("Anchor"),
            Steps = [.. trees.Select((tree, i) => Blossoming(tree, film, delay: i == 0 ? 1.2f : 0)), Gust(trees, film)],
        });
        _guideLine = World.Find<GroundLine>()!.Object;
        _arrow = World.Root.Get<ShyArrow>();
        Group[] controls = [World.Find<Hud>()!.Object.Get<Group>(), World.Find<SimpleInput>()!.Object.Get<Group>()];
        foreach (var one in controls) one.FadeTo(0, HudFade);
        SetRolling(true);
        sequencer.Ended += () =>
        {
            SetRolling(false);
            FrontRow.Take(World, trees);
            foreach (var one in controls) one.FadeTo(1, HudFade);
            bars.Destroy();
        };
        Object.Add(film);
    }

    protected override void OnDestroyed() => _holds.Set(this, false);

    [Inject]
    private void Construct(SteeringHolds holds) => _holds = holds;

    /// <summary>Meanwhile the rider rests, no line and no arrow lead him, and the trees do not fade for standing where the camera looks.</summary>
    private void SetRolling(bool isRolling)
    {
        _holds.Set(this, isRolling);
        World.Find<SeeThrough>()!.Enabled = !isRolling;
        _guideLine.Active = !isRolling;
        _arrow.IsResting = isRolling;
    }

    /// <summary>They say that this is a film, and keep the pointer from the mission panel, which would take the camera away.</summary>
    private static SceneObject Bars()
    {
        return Box(Bar().At(0.5f, 0).Comes(Motions.Fade), Bar().At(0.5f, 1).Comes(Motions.Fade))
            .Named("film")
            .Full()
            .With(new Canvas { Order = ScreenOrder.Messages }, new Shield());

        static SceneObject Bar() => Box().Size(Rectangle.Fill, BarHeight).On(static (brush, box) => brush.Panel(box, 0, Color.Hex(0x2E1F42)));
    }

    private SequenceStep Blossoming(SceneObject tree, SceneObject film, float delay)
    {
        tree.StopTweens();
        var thing = stage.ThingOf(tree);
        var green = kit.Pieces.Template(GreenTree).Build(film);
        green.LocalPosition = tree.Position;
        green.LocalRotation = tree.LocalRotation;
        green.LocalScale = new(thing.Scale);
        var yielding = green.Add(new CurveScaleTween { Scale = new(Tiny), Curve = Yielding, Duration = 0.8f, ManualStart = true });
        tree.LocalScale = new(Tiny);
        var opening = tree.Add(new CurveScaleTween { Scale = new(thing.Scale), Curve = Unfolding, Duration = 0.8f, ManualStart = true });
        var shower = kit.Effects["petal_burst"].Build(film).With(new Heard("grow")).Off();
        shower.LocalPosition = tree.Position + Crown;
        return new()
        {
            CameraTarget = tree,
            CameraMoveDuration = 0.9f,
            DelayBefore = delay,
            ActionStartDelay = 0.4f,
            Tweens = [yielding, opening, film.Add(new SwitchesOn(shower))],
        };
    }

    /// <summary>Back over all of them, with the camera behind it.</summary>
    private SequenceStep Gust(SceneObject[] trees, SceneObject film)
    {
        Vector3[] way = [.. trees.Reverse().Select(static (tree, i) => tree.Position + Crown + new Vector3(0, 0, i % 2 == 0 ? -1.5f : 0.5f))];
        var gust = kit.Effects["petal_gust"].Build(film).With(new Heard("mission-done")).Off();
        gust.LocalPosition = way[0];
        return new()
        {
            CameraTarget = gust,
            Tweens = [film.Add(new SwitchesOn(gust))],
            SplineMovers = [film.Add(new SplineMover { Spline = new(way), Target = gust, Speed = GustSpeed })],
            DelayAfter = 1,
            Timeout = 10,
        };
    }
}
