using System.Runtime.CompilerServices;

namespace Content.Scenes;

/// <summary>Measures how far spots are from the strokes of a plan, as many of them at once as the processor takes. Inside is negative.</summary>
internal static class Brushwork
{
    /// <summary>Nothing is measured beyond so many metres.</summary>
    public const float Far = 20;

    private const float YardCorner = 0.8f;

    /// <summary>Metres to the nearest stroke. Where two come closer than <paramref name="blend"/>, they run into one another.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // runs millions of times during the start, before the runtime finds time to improve it
    public static Vector<float> Distance(Stroke[] strokes, float blend, Vector<float> x, float z)
    {
        var nearest = new Vector<float>(Far);
        foreach (var stroke in strokes)
            for (var (i, points) = (0, stroke.Points); i < Math.Max(1, points.Length - 1); i++)
            {
                var (a, b) = (points[i], points[Math.Min(i + 1, points.Length - 1)]);
                var distance = stroke.IsYard ? ToYard(a, b, x, z) : ToLine(a, b, x, z) - new Vector<float>(stroke.Width / 2);
                var overlap = Vector.MaxNative(Vector<float>.Zero, new Vector<float>(blend) - Vector.Abs(nearest - distance));
                nearest = Vector.MinNative(nearest, distance) - overlap * overlap / (4 * blend);
            }
        return nearest;
    }

    /// <summary>Metres to a box with round corners.</summary>
    public static float ToBox(Vector2 low, Vector2 high, float round, Vector2 p)
    {
        var q = Vector2.Abs(p - (low + high) / 2) - Vector2.Abs(high - low) / 2 + new Vector2(round);
        return Vector2.Max(q, Vector2.Zero).Length() + MathF.Min(MathF.Max(q.X, q.Y), 0) - round;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector<float> ToLine(Vector2 from, Vector2 to, Vector<float> x, float z)
    {
        var along = to - from;
        var ahead = (x - new Vector<float>(from.X)) * along.X + new Vector<float>((z - from.Y) * along.Y);
        var share = along == Vector2.Zero ? default : Vector.ClampNative(ahead / along.LengthSquared(), default, Vector<float>.One);
        var (wayX, wayZ) = (x - (new Vector<float>(from.X) + share * along.X), new Vector<float>(z) - (new Vector<float>(from.Y) + share * along.Y));
        return Vector.SquareRoot(wayX * wayX + wayZ * wayZ);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static Vector<float> ToYard(Vector2 low, Vector2 high, Vector<float> x, float z)
    {
        Span<float> metres = stackalloc float[Vector<float>.Count];
        for (var i = 0; i < metres.Length; i++) metres[i] = ToBox(low, high, YardCorner, new(x[i], z));
        return new(metres);
    }
}
