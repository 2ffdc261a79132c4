using Content.Art.Pieces;
using Content.Scenes;

namespace Content.Checks;

/// <summary>Of a tree that fades before the rider the foot of its trunk stays, so that he sees what stops him. Nothing lower may stand before that.</summary>
internal sealed class FootSight(Scenery scenery, PieceArt pieces, Faults faults)
{
    private const float Trunk = 0.9f, Near = 4, Rim = 0.05f; // metres: the latter below the top of what stays

    private static readonly float[] Across = [-0.8f, -0.4f, 0, 0.4f, 0.8f]; // halves of its width

    public void Run()
    {
        var things = scenery.Things.Where(one => one.Mission == null && pieces.Has(one.Piece)).ToArray();
        foreach (var tree in things)
        {
            if (FindTrunk(tree) is not { } trunk) continue;
            if (things.FirstOrDefault(one => one != tree && LeafSight.AreTogether(one, tree) && Hides(one, trunk)) is { } before)
                faults.Add($"{scenery.Name}.txt", $"the {before.Piece} at {before.X:0.0} {before.Z:0.0} hides the foot of the {tree.Piece} behind it");
        }
    }

    /// <summary>Points on its near side; none for what is no tree.</summary>
    private Vector3[]? FindTrunk(Thing thing)
    {
        var (mesh, solids) = (pieces[thing.Piece], pieces.Solids(thing.Piece));
        if (mesh.Foot.Kind != Foot.Posts || solids is not [var trunk] || MathF.Max(trunk.Size.X, trunk.Size.Z) > Trunk) return null;
        var half = trunk.Size.X / 2 * thing.Scale;
        var top = thing.Position + new Vector3(0, mesh.Foot.Height * thing.Scale - Rim, -half);
        return [.. Across.Select(share => top + Vector3.UnitX * (share * half))];
    }

    private bool Hides(Thing one, Vector3[] trunk)
    {
        var mesh = pieces[one.Piece];
        if (PieceArt.Fences.ContainsKey(one.Piece)) return false; // stops him itself
        if (mesh.High.Y * one.Scale >= SeeThrough.LeastHeight || Vector3.Distance(one.Position, trunk[0]) > Near) return false;
        Matrix4x4.Invert(LeafSight.PlaceOf(one), out var back);
        return trunk.All(point => mesh.Meets(Vector3.Transform(point + CameraRig.FromPadAhead, back), Vector3.Transform(point, back)));
    }
}
