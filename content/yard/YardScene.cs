/*
 * Builds the yard from small parts: Put makes a child with a mesh, Sign hangs a label over an
 * object, and both give the object back so that components can be added to it at once. Build makes
 * the cart before the camera that follows it, and the screen last, because its callbacks need the
 * ball, the near camera and the text on the stroller's sign. What moves afterwards is moved by the
 * components added here.
 */
using Content.Art;
using Content.Art.Shapes;
using Content.Interface;

namespace Content.Yard;

/// <summary>
/// The test yard: the engine's features in one small place, to be tried by hand and by play. A cart that the stick drives, a
/// girl who walks around what stands there, a plate that answers whoever comes, and a horse that runs along a line.
/// </summary>
public sealed class YardScene(Studio studio) : ScenePlan(Called)
{
    public const string Called = "Yard";

    /// <summary>
    /// The slabs of the track are 1.5 deep around a radius of 7.2, so they reach about 7.95 and
    /// stay on the floor, which ends at 9.
    /// </summary>
    private const float Half = 9, Track = 7.2f;

    public override void Prepare() => _ = studio.Kit;

    public override void Build(Container container, SceneObject root)
    {
        root.Add(new Ground { Low = new(-Half), High = new(Half) });
        Put(root, "floor", default, new MeshBuilder().Block(2 * Half, 0.2, 2 * Half, Palette.Sage, y: -0.2));
        Sign(Put(root, "top", new(-4, 0.6f, 3), new MeshBuilder().Block(1.6, 0.5, 0.5, Palette.Brick)), "Turns")
            .Add(new RotateAroundAxis { RotationAxis = Vector3.UnitY, Speed = 90 });
        Sign(Put(root, "wall", default, new MeshBuilder().Block(4, 1, 0.6, Palette.Oak)), "Stands in the way")
            .Add(new Obstacle { Shape = Shape.Box(4, 1, 0.6f) });
        var ball = Sign(Put(root, "ball", new(4, 0.5f, 3), new MeshBuilder().Bead(0, 0, 0, 0.5, Palette.Sky)), "Jumps").Add(new Jumper());
        AddJelly(root);
        AddPlate(root);
        var cart = AddCart(root);
        var called = AddStroller(root);
        AddRunner(root);
        var near = AddCameras(root, cart);
        root.Add(YardScreen.Build(ball.Jump, () => near.Active = !near.Active, written => called.Value = written));
    }

    private static void AddPlate(SceneObject root)
    {
        var plate = Sign(Put(root, "plate", new(4, 0.02f, -3), new MeshBuilder().Block(2, 0.08, 2, Palette.Gold)), "Rings");
        plate.Add(new Trigger { Shape = Shape.Box(2, 1, 2) });
        plate.Add(new ParticleEmitter(new()
        {
            Shape = ParticleShape.Star,
            Burst = 12,
            PlaysAtOnce = false,
            Speed = new(2, 4),
            Size = new(0.15f, 0.3f),
            Color = Color.Hex(0xFFC83A),
        }));
        plate.Add(new Bell());
        // Comes last, so that the Trigger that Plate looks up in OnCreated is already on the
        // object.
        plate.Add(new Plate());
    }

    private static SceneObject AddCart(SceneObject root)
    {
        var cart = Sign(Put(root, "cart", new(0, 0, -4), new MeshBuilder().Block(0.7, 0.5, 1, Palette.Plum, y: 0.1)), "W A S D", 1.3f);
        cart.Add(new CharacterBody());
        // Plate.Greet gets a Trigger as its visitor, so the cart carries one to be noticed there.
        cart.Add(new Trigger { Shape = Shape.Sphere(0.5f) });
        cart.Add(new Driver());
        return cart;
    }

    /// <summary>Gives the name on her sign.</summary>
    private Text AddStroller(SceneObject root)
    {
        var stroller = root.AddChild("stroller", new(-5, 0, -5));
        studio.Kit.People.Template("Girl").Build(stroller);
        stroller.Add(new Walker());
        // Reach is 5.2 along each axis, so her spots end 2 short of the track there; a corner of
        // that square lies about 7.35 out.
        stroller.Add(new Stroller { Reach = Track - 2 });
        var called = Sign(stroller, YardScreen.FirstName, 2).FindBelow<Text>()!;
        called.Object.Name = "called";
        return called;
    }

    /// <summary>Gives the near one, which takes over while it is switched on.</summary>
    private static SceneObject AddCameras(SceneObject root, SceneObject cart)
    {
        var eye = root.AddChild("eye");
        eye.Add(new Camera());
        eye.Add(new Ear());
        eye.Add(new CameraBrain { DefaultBlend = new(BlendStyle.EaseInOut, 1) });
        // Follows the root, which nothing here moves, so this view stands still; the near one goes
        // with the cart and starts switched off.
        root.AddChild("far").Add(new VirtualCamera { FollowOffset = new(0, 13.5f, -14), Aim = new(0, 0, -1), FieldOfView = 38, Follow = root });
        return root.AddChild("near").With(new VirtualCamera { FollowOffset = new(0, 5, -7), Follow = cart }).Off();
    }

    /// <summary>Flattens and comes back, again and again.</summary>
    private static void AddJelly(SceneObject root)
    {
        var jelly = Put(root, "jelly", new(-4, 0, -2), new MeshBuilder().Bead(0, 0.6, 0, 0.6, Palette.Berry));
        var round = jelly.Get<View>().Mesh!;
        // These are offsets, not places: the top, at height 1.2, gets -0.6 and sinks to 0.6, while
        // x and z grow by half. Height 0 stays 0, so the foot keeps to the floor.
        Vector3[] flattened = [.. round.Vertices.Select(one => one.Position * new Vector3(0.5f, -0.5f, 0.5f))];
        jelly.Get<View>().Mesh = new(round.Vertices, round.Indices, round.Name) { Shapes = [flattened] };
        // The mediator starts it, hence ManualStart. The curve ends at 0, where it began, so the
        // loop shows no jump.
        var flatten = jelly.Add(new CurveBlendShapeTween { ManualStart = true, Curve = new((0, 0), (0.5f, 1), (1, 0)) });
        jelly.Add(new CurveTweensMediator { Tweens = [flatten], Loop = true, PlayOnEnable = true });
        Sign(jelly, "Wobbles");
    }

    /// <summary>A horse that goes round the yard, over a bar on its way.</summary>
    private void AddRunner(SceneObject root)
    {
        const float Bar = 0.5f, Takeoff = 0.46f;
        const int Slabs = 72;
        var line = new Spline([.. Enumerable.Range(0, 8).Select(i => Vector3.Transform(new(0, 0, -Track), Angles.Turn(0, i * 45, 0)))], isLooped: true);
        var track = new MeshBuilder();
        for (var i = 0; i < Slabs; i++)
        {
            var at = line.AtFraction((float)i / Slabs);
            // Each slab is turned 5 degrees further, as the line itself bends. A round is about 45
            // long, so the centres lie some 0.63 apart and slabs 0.8 wide overlap.
            track.Block(0.8, 0.03, 1.5, Palette.Sand, at.X, 0, at.Z, yaw: i * 360f / Slabs, round: 0);
        }
        Put(root, "track", default, track);
        Put(root, "bar", line.AtFraction(Bar), new MeshBuilder().Block(0.15, 0.5, 1.8, Palette.Cream));
        var horse = studio.Kit.Horses.Template("horse").Build(root);
        var legs = horse.Get<Animator>();
        horse.Add(new SplineMover { Spline = line, WrapMode = SplineWrapMode.Loop, Speed = 4, IsPlayInStart = true });
        var takeoff = new SplineMark(Takeoff);
        // The mark lies 0.04 of a round before the bar, about 1.8 on a line some 45 long, which at
        // speed 4 leaves roughly 0.45 seconds to get off the ground.
        takeoff.Passed += _ => legs.SetTrigger(Cues.Jump);
        line.Marks.Add(takeoff);
        Sign(horse, "Runs along a line", 2.4f);
    }

    private static SceneObject Put(SceneObject root, string name, Vector3 place, MeshBuilder shape)
    {
        var one = root.AddChild(name, place);
        one.Add(new View(shape.Build(name)));
        return one;
    }

    private static SceneObject Sign(SceneObject one, string text, float height = 1.6f)
    {
        Floating.Over(one, "sign", height, isInFront: true).Add(Parts.Tag(text, Theme.Cream));
        return one;
    }
}
