using System.Runtime.InteropServices;
using Content.Art.Shapes;

namespace Content.Art.Horses;

/// <summary>The skin of a clay body as a mesh of evenly small triangles.</summary>
public sealed class Surface
{
    private const int Block = 4; // cells along each side
    private const float ToCorner = 0.87f; // from the middle of a cube, in lengths of its side
    private const int Removed = -1;

    public readonly List<Vector3> Points;

    /// <summary>Three numbers of points for each.</summary>
    public readonly List<int> Triangles;

    public Surface(Clay clay, float cell)
    {
        var (min, max) = clay.Bounds(2 * cell);
        int nx = Cells(max.X - min.X), ny = Cells(max.Y - min.Y), nz = Cells(max.Z - min.Z);
        var field = new float[nx * ny * nz];
        var reach = cell * Block * ToCorner * clay.Steepness;
        for (var z = 0; z < nz; z += Block)
            for (var y = 0; y < ny; y += Block)
                for (var x = 0; x < nx; x += Block)
                    MeasureBlock(x, y, z);
        var net = new SurfaceNet(field, nx, ny, min, cell);
        Points = net.Points;
        Triangles = net.Triangles;

        int Cells(float size) => ((int)(size / cell) / Block + 2) * Block;

        // Where the surface cannot pass, the distance of the block's middle does for all its cells.
        void MeasureBlock(int left, int bottom, int back)
        {
            var middle = clay.Distance(min + cell * (new Vector3(left, bottom, back) + new Vector3((Block - 1) / 2f)));
            var isFar = MathF.Abs(middle) > reach;
            for (var i = 0; i < Block * Block * Block; i++)
            {
                int x = left + i % Block, y = bottom + i / Block % Block, z = back + i / (Block * Block);
                field[x + y * nx + z * nx * ny] = isFar ? middle : clay.Distance(min + cell * new Vector3(x, y, z));
            }
        }
    }

    public int Count => Triangles.Count / 3;

    public Span<int> CornersOf(int triangle) => CollectionsMarshal.AsSpan(Triangles).Slice(3 * triangle, 3);

    /// <summary>The triangle's normal, as long as twice its area.</summary>
    public Vector3 Facing(int triangle)
    {
        var corners = CornersOf(triangle);
        return Vector3.Cross(Points[corners[1]] - Points[corners[0]], Points[corners[2]] - Points[corners[0]]);
    }

    /// <summary>Removes the triangles of which all corners are hidden.</summary>
    public void Drop(Predicate<Vector3> isHidden)
    {
        var hidden = Points.ConvertAll(point => isHidden(point));
        for (var triangle = 0; triangle < Count; triangle++)
            if (CornersOf(triangle) is [var a, var b, var c] && hidden[a] && hidden[b] && hidden[c]) Remove(triangle);
        Compact();
    }

    /// <summary>It keeps its place until <see cref="Compact"/>, so that the others keep their numbers.</summary>
    public void Remove(int triangle) => CornersOf(triangle)[0] = Removed;

    /// <summary>Forgets the removed triangles, and the points that only they had.</summary>
    public void Compact()
    {
        var numbers = new Dictionary<int, int>();
        var points = new List<Vector3>();
        var triangles = new List<int>();
        for (var triangle = 0; triangle < Count; triangle++)
        {
            if (CornersOf(triangle)[0] == Removed) continue;
            foreach (var point in CornersOf(triangle))
            {
                if (numbers.TryAdd(point, points.Count)) points.Add(Points[point]);
                triangles.Add(numbers[point]);
            }
        }
        Points.Clear();
        Points.AddRange(points);
        Triangles.Clear();
        Triangles.AddRange(triangles);
    }
}
