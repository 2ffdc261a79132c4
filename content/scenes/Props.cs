/*
 * Gives pieces of the scenery their behaviour by handing PieceRoles a callback for each name of a
 * piece. For grass, swing and flower the callback adds a child with a trigger, whose interactor
 * works on a part of the same object. Signs and gates get by with a setting or a component.
 */
using Content.Art.Pieces;

namespace Content.Scenes;

/// <summary>Things of the scenery that answer whoever passes.</summary>
internal sealed class Props(PieceArt pieces)
{
    private const float StemTop = 0.78f;
    private const float GateLooms = 12.8f; // from the camera, when the rider is a few steps into the yard
    private const float Narrowed = 0.3f, Raised = 0.7f; // what a petal's reach becomes in a bud

    /// <summary>Out, back, and trembling to rest.</summary>
    private static readonly Curve Swaying = new((0, 0), (0.15f, 1), (0.4f, -0.55f), (0.62f, 0.3f), (0.82f, -0.12f), (1, 0));

    /// <summary>
    /// Folded when the first flower asks for it, then shared by all that this object furnishes.
    /// </summary>
    private Mesh Bud => field ??= Close(pieces["bloom_head"]);

    public void Give(PieceRoles roles)
    {
        roles.Give(["plume_grass"], SwayPlumes);
        roles.Give(["swing"], SwingSeat);
        roles.Give(["bloom"], CloseHead);
        roles.Give(PieceArt.Signs, static one => one.Find<View>()!.GoesWhole = true);
        roles.Give(["ranch_gate", "ranch_way"], static one => one.Add(new Foreground { Within = GateLooms }));
    }

    private void SwayPlumes(SceneObject one)
    {
        var touch = one.AddChild("Touch").With(new Trigger { Shape = Shape.Cylinder(0.6f, 1.5f) });
        touch.Add(new VegetationInteractor { Plant = one.Child("plumes")!, SimulationStrength = 0.4f, SimulationTime = 1.4f, SimulationCurve = Swaying });
    }

    private void SwingSeat(SceneObject one)
    {
        var touch = one.AddChild("Touch").With(new Trigger { Shape = Shape.Box(1.4f, 1, 0.6f) });
        // The trigger hangs beside the seat and not below it, so it stays where it is when the
        // seat moves.
        touch.Add(new ChainBench { Body = one.Child("swing_seat")!.Add(new HangingBody { Length = 1.9f }), Force = 2.6f });
    }

    private void CloseHead(SceneObject one)
    {
        var head = one.Child("bloom_head")!.Get<View>();
        // The closed mesh is what one sees at first. The open flower is its only shape, which the
        // interactor below blends in.
        head.Mesh = Bud;
        var near = one.AddChild("Near").With(new Trigger { Shape = Shape.Cylinder(2.2f, 2) });
        near.Add(new BlendShapeInteractor
        {
            InteractableArea = near.Add(new InteractableArea
            {
                InteractionType = InteractionType.InteractWhenTriggered,
                InteractionEntityType = InteractionEntityType.Player,
            }),
            View = head,
            Duration = 0.7f,
        });
    }

    /// <summary>The flower with its petals folded up, and the open one as its other shape.</summary>
    private static Mesh Close(Mesh flower)
    {
        Vertex[] closed = [.. flower.Vertices.Select(vertex => vertex with { Position = Fold(vertex.Position) })];
        // Each entry is the way of one vertex from closed to open, so the whole shape added gives
        // the flower again. Entries and indices go by position, hence the vertices must keep their
        // order.
        return new(closed, flower.Indices, "bud") { Shapes = [[.. closed.Select((vertex, i) => flower.Vertices[i].Position - vertex.Position)]] };

        // The stem stays as it is. A petal's vertex at (0.2, 0.8, 0) reaches out 0.2 and goes to
        // (0.06, 0.94, 0): 0.2 * 0.3 across, 0.8 + 0.2 * 0.7 up.
        static Vector3 Fold(Vector3 at) => at.Y < StemTop ? at : new(at.X * Narrowed, at.Y + Flattening.Flat(at).Length() * Raised, at.Z * Narrowed);
    }
}
