/*
 * Turns a grid of signed distances into a triangle mesh. The constructor does it in two passes:
 * the first asks Middle for a point in each cell and notes its number, the second joins the points
 * of four neighbouring cells wherever a grid edge changes sign. The field must hold nx * ny * nz
 * values, x running fastest; zero counts with the positive side.
 */
namespace Content.Art.Shapes;

/// <summary>The surface of a field of distances: one point in each cell that it passes, one quad around each edge that it crosses.</summary>
internal sealed class SurfaceNet
{
    public readonly List<Vector3> Points = [];
    public readonly List<int> Triangles = [];

    public SurfaceNet(float[] field, int nx, int ny, Vector3 min, float cell)
    {
        var nz = field.Length / (nx * ny);
        int[] step = [1, nx, nx * ny];
        // Cells without a point keep 0, which is also the first point's number. The second pass
        // cannot confuse the two: it reads only the cells around a crossed edge, and each of those
        // has a point.
        var pointOf = new int[field.Length];
        for (var z = 0; z < nz - 1; z++)
            for (var y = 0; y < ny - 1; y++)
                for (var x = 0; x < nx - 1; x++)
                {
                    var i = x + y * nx + z * nx * ny;
                    if (Middle(field, step, i) is not { } middle) continue;
                    pointOf[i] = Points.Count;
                    Points.Add(min + cell * (new Vector3(x, y, z) + middle));
                }

        // Starts at 1 because i - u - v would leave the grid at 0; a surface that reaches the
        // border stays open there.
        for (var z = 1; z < nz - 1; z++)
            for (var y = 1; y < ny - 1; y++)
                for (var x = 1; x < nx - 1; x++)
                {
                    var i = x + y * nx + z * nx * ny;
                    for (var axis = 0; axis < 3; axis++)
                    {
                        if (field[i] < 0 == field[i + step[axis]] < 0) continue;
                        int u = step[(axis + 1) % 3], v = step[(axis + 2) % 3];
                        int a = pointOf[i], b = pointOf[i - u], c = pointOf[i - u - v], d = pointOf[i - v];
                        // The order of corners follows the sign at i, so that all faces turn the
                        // same way towards the negative side.
                        Triangles.AddRange(field[i] < 0 ? [a, b, c, a, c, d] : [a, c, b, a, d, c]);
                    }
                }
    }

    /// <summary>The mean of where the surface crosses the edges of a cell; nothing if it passes elsewhere.</summary>
    private static Vector3? Middle(float[] field, int[] step, int cell)
    {
        var sum = Vector3.Zero;
        var crossings = 0;
        for (var axis = 0; axis < 3; axis++)
            for (var edge = 0; edge < 4; edge++)
            {
                // The two bits of edge pick one of the four parallel edges: edge 3 starts one step
                // along both u and v.
                int du = edge & 1, dv = edge >> 1, u = (axis + 1) % 3, v = (axis + 2) % 3;
                var from = cell + du * step[u] + dv * step[v];
                float a = field[from], b = field[from + step[axis]];
                if (a < 0 == b < 0) continue;
                var offset = Vector3.Zero;
                // Linear zero between the ends: a = -1 and b = 3 give 0.25. The signs differ here,
                // so a - b is not zero.
                offset[axis] = a / (a - b);
                offset[u] = du;
                offset[v] = dv;
                sum += offset;
                crossings++;
            }
        return crossings == 0 ? null : sum / crossings;
    }
}
