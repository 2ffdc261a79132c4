using System.Numerics;

namespace Engine;

/// <summary>Finds out what a shape stands on.</summary>
internal static class Walls
{
    private const float Least = 1.2f, Cell = 0.15f; // metres that one is long, and that two parts of it may lie apart
    private const float Headroom = 2.3f; // metres: nobody has a room in what is lower

    private const float Rest = 0.45f; // metres
    private const float Waist = 0.8f, Parasol = 7; // metres up, and square metres that a pole may carry before anybody
    private const int PoleCells = 2; // and one more is as wide as it may be

    private static readonly float[] Heights = [0.12f, 0.24f, 0.36f]; // a rail or a sill is met by one of them alone

    /// <summary>What stays of it, and up to which height. Whatever bars the way can be seen.</summary>
    public static (Foot Foot, float Height) FootOf(Mesh mesh) =>
        Tabletop.Find(mesh) is { } top ? (Foot.Table, top)
        : Array.TrueForAll(Heights, height => IsCutAlong(mesh, height)) ? FootOfSolid(mesh)
        : Tabletop.FindFloor(mesh) is { } floor ? (Foot.Table, MathF.Max(floor, TopOfRails(mesh)))
        : CutAt(mesh, Heights[^1]).Count == 0 ? (Foot.None, 0)
        : IsPole(mesh) ? (Foot.Pole, 0)
        : (Foot.Posts, MathF.Max(Rest, TopOfRails(mesh)));

    private static (Foot Foot, float Height) FootOfSolid(Mesh mesh) =>
        IsCutAlong(mesh, Headroom) ? (Foot.Walls, MathF.Max(Rest, Tabletop.FindBeforeWall(mesh))) : (Foot.Heap, Rest);

    /// <summary>Leaves count: turned to glass, what climbs up a frame would look like the grass and the flowers around it.</summary>
    private static bool IsPole(Mesh mesh) => MathF.Max(mesh.High.X - mesh.Low.X, mesh.High.Z - mesh.Low.Z) * mesh.High.Y < Parasol
        && CutAt(mesh, Waist, withLeaves: true) is { Count: > 0 } cells && cells.Max(static cell => cell.X) - cells.Min(static cell => cell.X) <= PoleCells
        && cells.Max(static cell => cell.Z) - cells.Min(static cell => cell.Z) <= PoleCells;

    /// <summary>Where the rails end that one looks over, below whatever hides somebody; 0 where there are none.</summary>
    private static float TopOfRails(Mesh mesh)
    {
        const float Step = 0.05f;
        var isBelow = false;
        for (var height = Tabletop.Highest; height > Step; height -= Step)
            if (!IsCutAlong(mesh, height)) isBelow = true;
            else if (isBelow) return height + Step;
        return 0;
    }

    /// <summary>Whether a level cut through it is anywhere as long as a wall.</summary>
    private static bool IsCutAlong(Mesh mesh, float height)
    {
        var cells = CutAt(mesh, height);
        Stack<(int X, int Z)> next = [];
        while (cells.Count > 0)
        {
            next.Push(cells.First());
            cells.Remove(next.Peek());
            var (low, high) = (next.Peek(), next.Peek());
            while (next.TryPop(out var at))
            {
                (low, high) = ((Math.Min(low.X, at.X), Math.Min(low.Z, at.Z)), (Math.Max(high.X, at.X), Math.Max(high.Z, at.Z)));
                for (var x = -1; x <= 1; x++)
                    for (var z = -1; z <= 1; z++)
                        if (cells.Remove((at.X + x, at.Z + z))) next.Push((at.X + x, at.Z + z));
            }
            if (Math.Max(high.X - low.X, high.Z - low.Z) * Cell >= Least) return true;
        }
        return false;
    }

    private static HashSet<(int X, int Z)> CutAt(Mesh mesh, float height, bool withLeaves = false)
    {
        HashSet<(int X, int Z)> cells = [];
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            if (withLeaves || height > Tabletop.Highest || !mesh.Vertices[mesh.Indices[i]].Sways) Cut(mesh, i, height, cells);
        return cells;
    }

    private static void Cut(Mesh mesh, int triangle, float height, HashSet<(int X, int Z)> cells)
    {
        Span<Vector3> ends = stackalloc Vector3[3];
        var count = 0;
        for (var i = 0; i < 3; i++)
        {
            Vector3 a = mesh.Vertices[mesh.Indices[triangle + i]].Position, b = mesh.Vertices[mesh.Indices[triangle + (i + 1) % 3]].Position;
            if (a.Y < height != b.Y < height) ends[count++] = Vector3.Lerp(a, b, (height - a.Y) / (b.Y - a.Y));
        }
        if (count < 2) return;
        var steps = 1 + (int)(Vector3.Distance(ends[0], ends[1]) / Cell * 2);
        for (var i = 0; i <= steps; i++)
        {
            var at = Vector3.Lerp(ends[0], ends[1], (float)i / steps) / Cell;
            cells.Add(((int)MathF.Round(at.X), (int)MathF.Round(at.Z)));
        }
    }
}
