/// <summary>Random places around a point. All directions are equally likely, and all distances between the two radii.</summary>
internal static class VectorHelper
{
    public static Vector2 RandomPositionInCircle2D(Random chance, float maxRadius, float minRadius = 0)
    {
        var (sin, cos) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * new Vector2(minRadius, maxRadius).GetRandom(chance);
    }

    /// <summary>On level ground.</summary>
    public static Vector3 RandomPositionInCircle(Random chance, Vector3 center, float maxRadius, float minRadius = 0)
    {
        var place = RandomPositionInCircle2D(chance, maxRadius, minRadius);
        return center + new Vector3(place.X, 0, place.Y);
    }

    public static Vector3 RandomPositionInSphere(Random chance, Vector3 center, float maxRadius, float minRadius = 0)
    {
        var height = chance.NextSingle() * 2 - 1; // slices of a ball that are equally thick have equal shares of its surface
        var (sin, cos) = MathF.SinCos(chance.NextSingle() * MathF.Tau);
        var width = MathF.Sqrt(1 - height * height);
        return center + new Vector3(cos * width, height, sin * width) * new Vector2(minRadius, maxRadius).GetRandom(chance);
    }
}
