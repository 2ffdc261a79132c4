/*
 * Turns the triangles of a bridge's mesh into a grid of heights once, at construction, in the
 * mesh's own frame without turn or scale. A query brings its spot back into that frame and reads a
 * single cell. Whether the bridge stands at the moment is not known here: Crossings lists a deck
 * only while its object is enabled.
 */
namespace Content.Scenes;

/// <summary>The planks of a bridge: where one walks on them, and how high they lie there.</summary>
internal sealed class Deck
{
    private const float Cell = 0.2f, Highest = 0.9f; // what is higher belongs to the railing

    private readonly Thing _bridge;
    private readonly Mesh _mesh;
    private readonly int _width;
    private readonly float[] _heights;
    private readonly float _sin, _cos;

    public Deck(Thing bridge, Mesh mesh)
    {
        _bridge = bridge;
        _mesh = mesh;
        (_sin, _cos) = MathF.SinCos(float.DegreesToRadians(bridge.Yaw));
        // The extra column takes points exactly on the high edge: 2.1 m give 10 + 1 columns, 0 to
        // 10.
        _width = (int)((mesh.High.X - mesh.Low.X) / Cell) + 1;
        _heights = new float[_width * ((int)((mesh.High.Z - mesh.Low.Z) / Cell) + 1)];
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            var a = Corner(i);
            var b = Corner(i + 1);
            var c = Corner(i + 2);
            // Keeps samples less than half a cell apart, so that no cell inside a triangle is
            // skipped: a longest edge of 0.5 m gives 6 steps.
            var steps = 1 + (int)(MathF.Max(Vector3.Distance(a, b), MathF.Max(Vector3.Distance(b, c), Vector3.Distance(c, a))) / Cell * 2);
            for (var u = 0; u <= steps; u++)
                for (var v = 0; u + v <= steps; v++)
                {
                    var p = a + (b - a) * u / steps + (c - a) * v / steps;
                    if (p.Y > Highest) continue;
                    ref var height = ref _heights[At(p.X, p.Z)];
                    // The topmost plank wins; cells that nothing touches stay at 0, the bridge's
                    // own level.
                    height = MathF.Max(height, p.Y);
                }
        }

        Vector3 Corner(int index) => mesh.Vertices[mesh.Indices[index]].Position;
    }

    public Vector2 Middle => _bridge.At;

    public float Reach => _mesh.Reach * _bridge.Scale;

    /// <summary>False for a spot that is not on the bridge, or so near to its edge.</summary>
    public bool Carries(Vector2 p, float edge, out float height)
    {
        var away = (p - _bridge.At) / _bridge.Scale;
        var (x, z) = (_cos * away.X - _sin * away.Y, _sin * away.X + _cos * away.Y);
        // The strict bounds also keep At within the grid, as long as the edge isn't negative.
        var isOn = x > _mesh.Low.X + edge && x < _mesh.High.X - edge && z > _mesh.Low.Z + edge && z < _mesh.High.Z - edge;
        height = isOn ? _bridge.Y + _heights[At(x, z)] * _bridge.Scale : 0;
        return isOn;
    }

    private int At(float x, float z) => (int)((z - _mesh.Low.Z) / Cell) * _width + (int)((x - _mesh.Low.X) / Cell);
}
