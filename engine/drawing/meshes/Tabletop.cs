using System.Numerics;

namespace Engine;

/// <summary>
/// Finds the part of a shape that one looks over: a counter below its sign, the plinth of a statue, a bench on legs. The shape is taken as
/// columns that rise from the ground. Most of them end at that height, and a few thin ones rise far above it.
/// </summary>
internal static class Tabletop
{
    private const float Cell = 0.08f; // metres that a column is wide
    private const float Legs = 0.85f; // metres: nobody walks below what begins lower
    private const float Gap = 0.25f; // metres between two boards of the same column
    private const float Sole = 0.3f; // metres: what is lower is floor
    private const float Board = 0.01f, Floor = 1.5f; // metres that a floor is thick, and square metres that it has at least
    private const float Least = 0.4f, Table = 1.2f; // square metres
    private const float Waist = 1; // metres
    private const float Most = 0.6f; // of the columns
    private const float Rim = 0.1f; // metres by which others may end higher
    private const float Flat = 0.9f; // of all that end about there: a coin or a hoof that lies on it does not count
    private const float Skin = 0.002f; // metres
    public const float Highest = 1.35f; // metres that a rider looks over
    private const float Lowest = 1.2f; // metres: whatever is lower hides nobody, even if it stands there a little larger
    private const float FarAbove = 1.75f; // times as high: a heap tapers, and is lower

    /// <summary>Its height, or none.</summary>
    public static float? Find(Mesh mesh)
    {
        var tops = TopsOf(mesh, from: Sole);
        if (tops.Length * Cell * Cell < Least) return null;
        var top = tops[(int)(tops.Length * Most)];
        if (top > Highest || mesh.High.Y < top * FarAbove) return null;
        return tops[(int)(tops.Count(one => one <= top + Rim) * Flat)] + Skin;
    }

    /// <summary>The height of what stands on the floor below an open roof, or that of its threshold. None where there is no floor.</summary>
    public static float? FindFloor(Mesh mesh)
    {
        var tops = TopsOf(mesh, from: Board);
        if (tops.Count(static top => top <= Sole) * Cell * Cell < Floor) return null;
        return MathF.Max(tops.Last(static top => top <= Highest), Sole) + Skin;
    }

    /// <summary>The height of a table that stands before a wall, or 0: cut off with that, it would be a pair of stumps.</summary>
    public static float FindBeforeWall(Mesh mesh)
    {
        var tops = TopsOf(mesh, from: Sole);
        var low = tops.Count(static top => top <= Waist);
        return low * Cell * Cell < Table ? 0 : tops[(int)(low * Flat)] + Skin;
    }

    private static float[] TopsOf(Mesh mesh, float from)
    {
        if (mesh.Low.Y > Sole || mesh.High.Y < Lowest) return [];
        Dictionary<(int X, int Z), List<(float Y, bool IsTop)>> columns = [];
        for (var i = 0; i < mesh.Indices.Length; i += 3)
            if (!mesh.Vertices[mesh.Indices[i]].Sways) Cross(mesh, i, columns);
        return [.. columns.Values.Select(TopOf).Where(top => top > from).Order()];
    }

    /// <summary>Notes where a triangle crosses the middle of each column.</summary>
    private static void Cross(Mesh mesh, int triangle, Dictionary<(int X, int Z), List<(float Y, bool IsTop)>> columns)
    {
        Vector3 a = Corner(0), b = Corner(1), c = Corner(2);
        var normal = Vector3.Cross(b - a, c - a);
        Vector3 low = Vector3.Min(a, Vector3.Min(b, c)) / Cell, high = Vector3.Max(a, Vector3.Max(b, c)) / Cell;
        if (MathF.Abs(normal.Y) < 1e-7f || low.Y * Cell > Highest + Rim) return; // upright, or nothing that one looks over
        for (var x = (int)MathF.Ceiling(low.X); x <= high.X; x++)
            for (var z = (int)MathF.Ceiling(low.Z); z <= high.Z; z++)
            {
                var middle = new Vector3(x * Cell, 0, z * Cell);
                float ab = Side(a, b, middle), bc = Side(b, c, middle), ca = Side(c, a, middle);
                if (MathF.Min(ab, MathF.Min(bc, ca)) < 0 && MathF.Max(ab, MathF.Max(bc, ca)) > 0) continue; // beside it
                if (!columns.TryGetValue((x, z), out var column)) columns[(x, z)] = column = [];
                column.Add((a.Y - ((middle.X - a.X) * normal.X + (middle.Z - a.Z) * normal.Z) / normal.Y, normal.Y > 0));
            }

        Vector3 Corner(int number) => mesh.Vertices[mesh.Indices[triangle + number]].Position;
    }

    private static float Side(Vector3 from, Vector3 to, Vector3 spot) => (to.X - from.X) * (spot.Z - from.Z) - (to.Z - from.Z) * (spot.X - from.X);

    /// <summary>How high one could pile it up from the ground without a gap.</summary>
    private static float TopOf(List<(float Y, bool IsTop)> column)
    {
        column.Sort();
        var (top, inside) = (0f, 0);
        foreach (var (y, isTop) in column)
        {
            if (inside == 0 && !isTop && y > (top == 0 ? Legs : top + Gap)) break;
            inside = Math.Max(0, inside + (isTop ? -1 : 1));
            if (isTop) top = y;
        }
        return inside > 0 ? float.MaxValue : top;
    }
}
