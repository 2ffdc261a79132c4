namespace Content.Art.Pieces;

/// <summary>Finds out what of a mesh is in a walker's way, as a few upright boxes: a wall with a door becomes two.</summary>
internal static class Footprint
{
    public const float Knee = 0.35f;
    public const float Head = 1.7f;
    private const float Cell = 0.2f;
    private const float NearlyFull = 0.6f, Small = 1.2f; // a share of the box around all, and metres
    private const float NearlySquare = 0.8f; // its shorter side, as a share of its longer one

    /// <param name="mesh">Of the thing.</param>
    /// <param name="from">What is no higher is stepped over.</param>
    /// <param name="to">What hangs above that yields.</param>
    public static Shape[] Of(Mesh mesh, float from = Knee, float to = Head)
    {
        var cells = Solid(mesh, from, to);
        List<Shape> boxes = [];
        while (cells.Count > 0)
        {
            // The widest row first, then as many like it as follow.
            var (x, z) = cells.MinBy(cell => (cell.Z, cell.X));
            var width = 1;
            while (cells.Contains((x + width, z))) width++;
            var depth = 1;
            while (Enumerable.Range(x, width).All(i => cells.Contains((i, z + depth)))) depth++;
            for (var i = 0; i < width * depth; i++) cells.Remove((x + i % width, z + i / width));
            if (width * depth == 1 && boxes.Count > 0) continue; // a knob that stands out of a wall stops nobody
            boxes.Add(Shape.Box(new(width * Cell, Head, depth * Cell), new((x + width / 2f - 0.5f) * Cell, Head / 2, (z + depth / 2f - 0.5f) * Cell)));
        }
        return Simple(boxes);
    }

    /// <summary>Small things are one box, not a pile of them. Round ones have no corners that nobody sees.</summary>
    private static Shape[] Simple(List<Shape> boxes)
    {
        if (boxes.Count < 2) return [.. boxes];
        var low = new Vector3(float.MaxValue);
        var high = new Vector3(float.MinValue);
        var filled = 0f;
        foreach (var box in boxes)
        {
            (low, high) = (Vector3.Min(low, box.Center - box.Size / 2), Vector3.Max(high, box.Center + box.Size / 2));
            filled += box.Size.X * box.Size.Z;
        }
        var size = high - low;
        if (filled <= NearlyFull * size.X * size.Z && MathF.Max(size.X, size.Z) >= Small) return [.. boxes];
        var middle = (low + high) / 2;
        return [IsRound(boxes, low, high) ? Shape.Cylinder(MathF.Max(size.X, size.Z) / 2, size.Y, middle) : Shape.Box(size, middle)];
    }

    /// <summary>As wide as deep, and none of it in a corner.</summary>
    private static bool IsRound(List<Shape> boxes, Vector3 low, Vector3 high)
    {
        var size = high - low;
        if (MathF.Min(size.X, size.Z) < NearlySquare * MathF.Max(size.X, size.Z)) return false;
        return boxes.TrueForAll(box =>
        {
            var (least, most) = (box.Center - box.Size / 2, box.Center + box.Size / 2);
            var (isAtSide, isAtEnd) = (least.X < low.X + Cell / 2 || most.X > high.X - Cell / 2, least.Z < low.Z + Cell / 2 || most.Z > high.Z - Cell / 2);
            return !isAtSide || !isAtEnd;
        });
    }

    private static HashSet<(int X, int Z)> Solid(Mesh mesh, float from, float to)
    {
        HashSet<(int, int)> cells = [];
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            Vector3 a = mesh.Vertices[mesh.Indices[i]].Position, b = mesh.Vertices[mesh.Indices[i + 1]].Position, c = mesh.Vertices[mesh.Indices[i + 2]].Position;
            if (MathF.Max(a.Y, MathF.Max(b.Y, c.Y)) < from || MathF.Min(a.Y, MathF.Min(b.Y, c.Y)) > to) continue;
            var steps = 1 + (int)(MathF.Max(Vector3.Distance(a, b), MathF.Max(Vector3.Distance(b, c), Vector3.Distance(c, a))) / Cell * 1.5f);
            for (var u = 0; u <= steps; u++)
                for (var v = 0; u + v <= steps; v++)
                {
                    var p = a + (b - a) * u / steps + (c - a) * v / steps;
                    if (p.Y > from && p.Y < to) cells.Add(((int)MathF.Round(p.X / Cell), (int)MathF.Round(p.Z / Cell)));
                }
        }
        return cells;
    }
}
