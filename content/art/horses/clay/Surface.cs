using Content.Art.Shapes;

namespace Content.Art.Horses;

/// <summary>The skin of a clay body as a mesh of evenly small triangles, thinned out where it is flat.</summary>
public sealed class Surface
{
    public readonly List<Vector3> Points;
    public readonly List<int> Triangles;

    public Surface(Clay clay, float cell)
    {
        const int Block = 4;
        var (min, max) = clay.Bounds(2 * cell);
        int nx = Cells(max.X - min.X), ny = Cells(max.Y - min.Y), nz = Cells(max.Z - min.Z);
        int Cells(float size) => ((int)(size / cell) / Block + 2) * Block;
        var field = new float[nx * ny * nz];
        var reach = cell * Block * 0.87f * clay.Steepness; // from the middle of a block to its corners
        for (var z = 0; z < nz; z += Block)
            for (var y = 0; y < ny; y += Block)
                for (var x = 0; x < nx; x += Block)
                {
                    var middle = clay.Distance(min + cell * (new Vector3(x, y, z) + new Vector3((Block - 1) / 2f)));
                    var far = MathF.Abs(middle) > reach; // then the surface does not pass here
                    for (var i = 0; i < Block * Block * Block; i++)
                    {
                        int bx = x + i % Block, by = y + i / Block % Block, bz = z + i / (Block * Block);
                        field[bx + by * nx + bz * nx * ny] = far ? middle : clay.Distance(min + cell * new Vector3(bx, by, bz));
                    }
                }

        var net = new SurfaceNet(field, nx, ny, min, cell);
        (Points, Triangles) = (net.Points, net.Triangles);
    }

    /// <summary>Collapses the edges whose loss shows least, until only so many triangles are left. Where care is high, more of them stay.</summary>
    public void Thin(int wanted, Func<Vector3, float> care)
    {
        var normals = new Vector3[Points.Count];
        var around = new List<int>[Points.Count]; // the triangles at each point
        for (var i = 0; i < around.Length; i++) around[i] = new(8);
        for (var i = 0; i < Triangles.Count; i++)
        {
            around[Triangles[i]].Add(i / 3);
            normals[Triangles[i]] += Facing(i / 3);
        }
        for (var i = 0; i < normals.Length; i++) normals[i] = Vector3.Normalize(normals[i]);

        var changes = new int[Points.Count]; // tells outdated edges in the queue
        var queue = new PriorityQueue<(int A, int B, int Changes), float>();
        for (var i = 0; i < Triangles.Count; i++) if (Triangles[i] < Next(i)) Offer(Triangles[i], Next(i)); // each edge belongs to two triangles
        var (seen, round, ring) = (new int[Points.Count], 0, new List<int>());
        for (var left = Triangles.Count / 3; left > wanted && queue.TryDequeue(out var edge, out _);)
        {
            var (a, b, known) = edge;
            if (known != changes[a] + changes[b]) continue;
            var middle = (Points[a] + Points[b]) / 2;
            var shared = -1; // a sees b
            Look(a);
            var mark = round;
            foreach (var t in around[b])
                for (var k = t * 3; k < t * 3 + 3; k++)
                    if (seen[Triangles[k]] == mark) (seen[Triangles[k]], shared) = (0, shared + 1);
            if (shared != 2 || Flips(a, b, middle) || Flips(b, a, middle)) continue;

            Points[a] = middle;
            normals[a] = Vector3.Normalize(normals[a] + normals[b]);
            changes[a]++;
            changes[b] = int.MinValue / 2;
            foreach (var t in around[b])
            {
                var corner = t * 3 + (Triangles[t * 3] == b ? 0 : Triangles[t * 3 + 1] == b ? 1 : 2);
                if (Triangles[t * 3] != a && Triangles[t * 3 + 1] != a && Triangles[t * 3 + 2] != a)
                {
                    Triangles[corner] = a;
                    around[a].Add(t);
                    continue;
                }
                for (var k = t * 3; k < t * 3 + 3; k++) if (k != corner) around[Triangles[k]].Remove(t);
                Triangles[t * 3] = -1;
                left--;
            }
            Look(a);
            foreach (var n in ring) Offer(a, n);
        }
        Compact();

        int Next(int i) => Triangles[i % 3 == 2 ? i - 2 : i + 1];

        void Offer(int a, int b) => queue.Enqueue((a, b, changes[a] + changes[b]),
            Vector3.Distance(Points[a], Points[b]) * (Vector3.Distance(normals[a], normals[b]) + 0.08f) * care((Points[a] + Points[b]) / 2));

        void Look(int a) // gathers the neighbours
        {
            round++;
            ring.Clear();
            foreach (var t in around[a])
                for (var k = t * 3; k < t * 3 + 3; k++)
                    if (Triangles[k] != a && seen[Triangles[k]] != round) { seen[Triangles[k]] = round; ring.Add(Triangles[k]); }
        }

        bool Flips(int a, int other, Vector3 to)
        {
            foreach (var t in around[a])
            {
                if (Triangles[t * 3] == other || Triangles[t * 3 + 1] == other || Triangles[t * 3 + 2] == other) continue;
                var before = Facing(t);
                (Points[a], var from) = (to, Points[a]);
                var after = Facing(t);
                Points[a] = from;
                if (Vector3.Dot(before, after) < 0.3f * before.Length() * after.Length()) return true;
            }
            return false;
        }
    }

    /// <summary>Removes the triangles of which all corners are hidden.</summary>
    public void Drop(Predicate<Vector3> hidden)
    {
        var gone = Points.Select(p => hidden(p)).ToArray();
        for (var t = 0; t < Triangles.Count; t += 3) if (gone[Triangles[t]] && gone[Triangles[t + 1]] && gone[Triangles[t + 2]]) Triangles[t] = -1;
        Compact();
    }

    /// <summary>The triangle's normal, as long as twice its area.</summary>
    public Vector3 Facing(int triangle)
    {
        var a = Points[Triangles[triangle * 3]];
        return Vector3.Cross(Points[Triangles[triangle * 3 + 1]] - a, Points[Triangles[triangle * 3 + 2]] - a);
    }

    private void Compact()
    {
        var (renamed, kept) = (new Dictionary<int, int>(), new List<Vector3>());
        var triangles = new List<int>();
        for (var t = 0; t < Triangles.Count; t += 3)
        {
            if (Triangles[t] < 0) continue;
            for (var k = 0; k < 3; k++)
            {
                if (!renamed.TryGetValue(Triangles[t + k], out var name)) { renamed[Triangles[t + k]] = name = kept.Count; kept.Add(Points[Triangles[t + k]]); }
                triangles.Add(name);
            }
        }
        Points.Clear(); Points.AddRange(kept);
        Triangles.Clear(); Triangles.AddRange(triangles);
    }
}
