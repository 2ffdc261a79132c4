namespace Content.Templates;

/// <summary>The guide line as it lies on the window, from the rider to its end or to where it leaves the picture. In pixels, from the far end.</summary>
internal sealed class SeenLine
{
    private readonly List<Vector2> _points = [];

    public float Length { get; private set; }

    /// <param name="camera">Through which it is seen.</param>
    /// <param name="line">On the ground.</param>
    /// <param name="corner">Where it gets out of sight behind a house, if it does.</param>
    public void See(Camera camera, ReadOnlySpan<Vector3> line, Vector3? corner = null)
    {
        _points.Clear();
        PictureExit.Find(camera, line, _points);
        var window = camera.World.Input.Size;
        for (var i = 0; i < _points.Count; i++) _points[i] = (_points[i] + Vector2.One) / 2 * window;
        if (corner is { } end) EndAt(camera.ToScreen(end).AsVector2());
        Lay();
    }

    /// <summary>For whoever has the points already, from the rider on.</summary>
    public void Lie(params ReadOnlySpan<Vector2> points)
    {
        _points.Clear();
        _points.AddRange(points);
        Lay();
    }

    /// <summary>So far back from its end.</summary>
    public Vector2 At(float back)
    {
        for (var i = 1; i < _points.Count; i++)
        {
            var apart = Vector2.Distance(_points[i - 1], _points[i]);
            if (back <= apart) return Vector2.Lerp(_points[i - 1], _points[i], apart > 0 ? MathF.Max(back, 0) / apart : 0);
            back -= apart;
        }
        return _points[^1];
    }

    private void EndAt(Vector2 corner)
    {
        var (last, nearest) = (0, corner);
        var least = float.PositiveInfinity;
        for (var i = 1; i < _points.Count; i++)
        {
            var spot = Segments.Nearest(_points[i - 1], _points[i], corner);
            if (Vector2.Distance(spot, corner) >= least) continue;
            least = Vector2.Distance(spot, corner);
            (last, nearest) = (i, spot);
        }
        if (last == 0) return;
        _points.RemoveRange(last, _points.Count - last);
        _points.Add(nearest);
    }

    private void Lay()
    {
        _points.Reverse();
        Length = 0;
        for (var i = 1; i < _points.Count; i++) Length += Vector2.Distance(_points[i - 1], _points[i]);
    }
}
