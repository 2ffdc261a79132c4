namespace Content.Scenes;

/// <summary>How one thing of a heap lies: in which of its shapes, a little crooked, and no larger than its neighbours leave room for.</summary>
internal readonly record struct HeapPose(string Shape, Quaternion Tilt, float Size)
{
    private const float MostTilt = 5, Smallest = 0.7f, LongAndThin = 1.8f;

    /// <param name="shapes">Which it can take.</param>
    /// <param name="footprint">Width and depth of its first shape.</param>
    public static HeapPose Of(Thing thing, int number, IEnumerable<Thing> heap, string[] shapes, Vector2 footprint)
    {
        var (sin, cos) = MathF.SinCos(thing.X * 12.9f + thing.Z * 7.3f);
        return new(shapes[number % shapes.Length], Angles.Turn(MostTilt * sin, 0, MostTilt * cos), RoomFor(thing, heap, footprint));
    }

    /// <summary>Fences and walls stand in rows, where they are meant to touch.</summary>
    private static float RoomFor(Thing thing, IEnumerable<Thing> heap, Vector2 footprint)
    {
        var (longer, shorter) = (MathF.Max(footprint.X, footprint.Y), MathF.Min(footprint.X, footprint.Y));
        if (longer > shorter * LongAndThin) return 1;
        var nearest = heap.Where(other => other != thing).Select(other => Vector2.Distance(other.At, thing.At)).DefaultIfEmpty(float.MaxValue).Min();
        return Math.Clamp(nearest / (float.Lerp(longer, footprint.Length(), 0.5f) * thing.Scale), Smallest, 1);
    }
}
