namespace Content.Art.Shapes;

/// <summary>How parts are put together.</summary>
public sealed partial class MeshBuilder
{
    private const float Degree = MathF.PI / 180;

    /// <summary>Puts a part, or a whole other recipe, somewhere else, turned and scaled.</summary>
    public MeshBuilder Put(Action<MeshBuilder> part, double x = 0, double y = 0, double z = 0, double yaw = 0, double pitch = 0, double roll = 0, double scale = 1)
    {
        var start = _vertices.Count;
        var firstLimb = _limbs.Count;
        part(this);
        var turn = Turned(yaw, pitch, roll);
        var place = turn * Matrix4x4.CreateScale((float)scale) * Matrix4x4.CreateTranslation(Point(x, y, z));
        for (var i = firstLimb; i < _limbs.Count; i++)
        {
            var (a, b, radiusA, radiusB, color, sway) = _limbs[i];
            _limbs[i] = new(Vector3.Transform(a, place), Vector3.Transform(b, place), radiusA * (float)scale, radiusB * (float)scale, color, sway);
        }
        for (var i = start; i < _vertices.Count; i++)
        {
            var vertex = _vertices[i];
            vertex.Position = Vector3.Transform(vertex.Position, place);
            vertex.Normal = Vertex.Pack(Vector3.TransformNormal(Vertex.Unpack(vertex.Normal), turn));
            _vertices[i] = vertex;
        }
        return this;
    }

    /// <summary>Puts a part on the right and, turned about, on the left.</summary>
    public MeshBuilder Pair(double x, Action<MeshBuilder> part) => Put(part, x).Put(part, -x, yaw: 180);

    /// <summary>Repeats a part around the y axis, each time <paramref name="radius"/> metres out along +z; the last ones can be left out.</summary>
    public MeshBuilder Around(int count, double radius, Action<MeshBuilder> part, double first = 0, int without = 0)
    {
        for (var i = 0; i < count - without; i++)
        {
            var angle = first + 360.0 * i / count;
            Put(part, radius * Math.Sin(angle * Degree), 0, radius * Math.Cos(angle * Degree), angle);
        }
        return this;
    }

    public MeshBuilder Shining(Action<MeshBuilder> part) => Finished(part, Finish.Shining);

    public MeshBuilder Flowing(Action<MeshBuilder> part) => Finished(part, Finish.Flowing);

    private MeshBuilder Finished(Action<MeshBuilder> part, Finish finish)
    {
        var start = _vertices.Count;
        part(this);
        for (var i = start; i < _vertices.Count; i++) _vertices[i] = _vertices[i] with { Finish = finish };
        return this;
    }

    private static Vector3 Point(double x, double y, double z) => new((float)x, (float)y, (float)z);

    private static Matrix4x4 Turned(double yaw, double pitch, double roll)
        => Matrix4x4.CreateFromYawPitchRoll((float)yaw * Degree, (float)pitch * Degree, (float)roll * Degree);
}
