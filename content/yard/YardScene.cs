using Content.Art;
using Content.Art.Shapes;
using Content.Screens;

/// <summary>
/// The test yard: the engine's features in one small place, to be tried by hand and by play. A cart that the stick drives, a
/// stroller who walks around what stands there, a plate that answers whoever comes, and a button that makes the ball jump.
/// </summary>
public sealed class YardScene() : ScenePlan(Called)
{
    public const string Called = "Yard";

    private const float Half = 9;

    public override void Build(Container container, SceneObject root)
    {
        root.Add(new Ground { Low = new(-Half), High = new(Half) });
        Put(root, "floor", default, new MeshBuilder().Block(2 * Half, 0.2, 2 * Half, Palette.Sage, y: -0.2));
        Put(root, "top", new(-4, 0.6f, 3), new MeshBuilder().Block(1.6, 0.5, 0.5, Palette.Brick)).Add(new Spinner { DegreesASecond = 90 });
        Put(root, "wall", default, new MeshBuilder().Block(4, 1, 0.6, Palette.Oak)).Add(new Obstacle { Shape = Shape.Box(4, 1, 0.6f) });

        var ball = Put(root, "ball", new(4, 0.5f, 3), new MeshBuilder().Bead(0, 0, 0, 0.5, Palette.Sky));
        ball.Add(new Jumper());
        Jelly(root);
        var plate = Put(root, "plate", new(4, 0.02f, -3), new MeshBuilder().Block(2, 0.08, 2, Palette.Gold));
        plate.Add(new Trigger { Shape = Shape.Box(2, 1, 2) });
        plate.Add(new ParticleEmitter(new() { Shape = ParticleShape.Star, Burst = 12, PlaysAtOnce = false, Speed = new(2, 4), Size = new(0.15f, 0.3f), Color = Color.Hex(0xFFC83A) }));
        plate.Add(new Plate());

        var cart = Put(root, "cart", new(0, 0, -4), new MeshBuilder().Block(0.7, 0.5, 1, Palette.Plum, y: 0.1));
        cart.Add(new CharacterBody());
        cart.Add(new Trigger { Shape = Shape.Sphere(0.5f) });
        cart.Add(new Driver());
        var stroller = Put(root, "stroller", new(-5, 0, -5), new MeshBuilder().Bead(0, 0.9, 0, 0.3, Palette.Honey).Block(0.4, 0.6, 0.3, Palette.Moss));
        stroller.Add(new Walker());
        stroller.Add(new Stroller { Reach = Half - 1 });

        var eye = root.AddChild("eye");
        eye.Add(new Camera());
        eye.Place(new(0, 14, -15), Angles.Look(new(0, -14, 14)));
        var button = Parts.Press(Theme.Green, "Jump").Named("jump").At(0.5f, 1, 0, -40);
        button.Get<Button>().Clicked += ball.Get<Jumper>().Jump;
        root.Add(Tree.Box(button).Full().Named("screen").With(new Canvas()));
    }

    /// <summary>Flattens and comes back, again and again.</summary>
    private static void Jelly(SceneObject root)
    {
        var jelly = Put(root, "jelly", new(-4, 0, -2), new MeshBuilder().Bead(0, 0.6, 0, 0.6, Palette.Berry));
        var round = jelly.Get<View>().Mesh!;
        jelly.Get<View>().Mesh = new(round.Vertices, round.Indices, round.Name) { Shapes = [[.. round.Vertices.Select(one => one.Position * new Vector3(0.5f, -0.5f, 0.5f))]] };
        var flatten = jelly.Add(new CurveBlendShapeTween { ManualStart = true, Curve = new((0, 0), (0.5f, 1), (1, 0)) });
        jelly.Add(new CurveTweensMediator { Tweens = [flatten], Loop = true, PlayOnEnable = true });
    }

    private static SceneObject Put(SceneObject root, string name, Vector3 place, MeshBuilder shape)
    {
        var one = root.AddChild(name);
        one.LocalPosition = place;
        one.Add(new View(shape.Build(name)));
        return one;
    }
}
