using Content.Art.Pieces;
using Content.Scenes;

namespace Content.Checks;

/// <summary>Leaves that grow through a wall are seen in the room behind it.</summary>
internal sealed class LeafSight(Scenery scenery, PieceArt pieces, Faults faults)
{
    private const float Knee = 0.3f, Far = 12, Sky = 10, Room = 2.2f; // metres: what creeps on the ground may come up between the boards
    private const int Few = 5; // corners of leaves

    private static readonly Vector3 Eye = CameraRig.FromPadAhead; // as seen from what it looks at

    private readonly Dictionary<string, Vector3[]> _leaves = [];

    /// <summary>Ivy that was made for a house stands where that does, and what is to be cleared may lie anywhere.</summary>
    public void Run()
    {
        var things = scenery.Things.Where(one => pieces.Has(one.Piece)).ToArray();
        var houses = things.Where(HasRoom).ToArray();
        foreach (var plant in things.Where(one => one.Mission == null && !houses.Contains(one) && LeavesOf(one.Piece).Length > Few))
            foreach (var house in houses)
                if (plant.At != house.At && Vector2.Distance(plant.At, house.At) < Far && AreTogether(plant, house) && CountSeen(plant, house) > Few)
                    faults.Add($"{scenery.Name}.txt", $"leaves of the {plant.Piece} at {plant.X:0.0} {plant.Z:0.0} are seen inside the {house.Piece}");
    }

    /// <summary>One looks into it. What is flat or massive has no inside.</summary>
    private bool HasRoom(Thing one)
    {
        var spread = pieces.Spread(one.Piece);
        return MathF.Min(spread.X, spread.Y) > Room && pieces[one.Piece].High.Y > Room && pieces.Solids(one.Piece).Count > 2;
    }

    public static bool AreTogether(Thing one, Thing other) =>
        Math.Max(one.During.After, other.During.After) < Math.Min(one.During.Until, other.During.Until);

    public static Matrix4x4 PlaceOf(Thing thing) => Matrix4x4.CreateScale(thing.Scale)
        * Matrix4x4.CreateFromQuaternion(Angles.Turn(0, thing.Yaw, 0)) * Matrix4x4.CreateTranslation(thing.Position);

    /// <summary>The leaves that the player sees under its roof, while a wall stands between them and their stem.</summary>
    private int CountSeen(Thing plant, Thing house)
    {
        Matrix4x4.Invert(PlaceOf(house), out var back);
        var place = PlaceOf(plant) * back;
        var mesh = pieces[house.Piece];
        var eye = Vector3.TransformNormal(Eye, back);
        return LeavesOf(plant.Piece).Count(leaf =>
        {
            var tip = Vector3.Transform(leaf, place);
            return tip.Y > Knee && Vector3.Clamp(tip, mesh.Low, mesh.High) == tip
                && mesh.Meets(tip, tip + Vector3.UnitY * Sky) && !mesh.Meets(tip, tip + eye)
                && mesh.Meets(Vector3.Transform(leaf with { X = 0, Z = 0 }, place), tip);
        });
    }

    private Vector3[] LeavesOf(string piece) => _leaves.TryGetValue(piece, out var known) ? known
        : _leaves[piece] = [.. pieces[piece].Vertices.Where(static one => one.Sways).Select(static one => one.Position)];
}
