namespace Content.Templates;

/// <summary>Where the guide line leaves the picture. Who does not see the goal yet follows it there.</summary>
internal static class PictureExit
{
    /// <summary>From the middle of the picture, which reaches from -1 to 1; y is down. Nothing for a line that does not lead from inside to outside.</summary>
    /// <param name="camera">Through which it is seen.</param>
    /// <param name="line">From the rider on.</param>
    /// <param name="seen">Is given all corners up to there, if somebody asks for them.</param>
    public static Vector2? Find(Camera camera, ReadOnlySpan<Vector3> line, List<Vector2>? seen = null)
    {
        var toPicture = camera.Matrix;
        var last = Vector3.Zero;
        for (var i = 0; i < line.Length; i++)
        {
            var next = See(line[i]);
            if (i == 0 && ShareInside(Vector3.UnitZ, next) < 1) return null;
            if (i > 0 && ShareInside(last, next) is < 1 and var share)
            {
                var exit = OnPicture(Vector3.Lerp(last, next, share));
                seen?.Add(exit);
                return exit;
            }
            seen?.Add(OnPicture(next));
            last = next;
        }
        return null;

        Vector3 See(Vector3 point)
        {
            var there = Vector4.Transform(new Vector4(point, 1), toPicture);
            return new(there.X, there.Y, there.W);
        }
    }

    private static Vector2 OnPicture(Vector3 point) => new Vector2(point.X, -point.Y) / point.Z;

    /// <summary>How much of the way between two points is seen, from the first one on. Z is how far away the edges of the picture are.</summary>
    private static float ShareInside(Vector3 from, Vector3 to)
    {
        var share = 1f;
        foreach (var inwards in (ReadOnlySpan<Vector3>)[new(1, 0, 1), new(-1, 0, 1), new(0, 1, 1), new(0, -1, 1)])
            if (Vector3.Dot(to, inwards) is < 0 and var outside && Vector3.Dot(from, inwards) is var inside)
                share = MathF.Min(share, inside / (inside - outside));
        return share;
    }
}
