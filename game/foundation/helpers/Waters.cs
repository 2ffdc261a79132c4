/// <summary>Where hooves and boots get wet.</summary>
public static class Waters
{
    public static bool IsWater(this Space space, Vector3 spot) => space.DepthAt(spot) > 0;

    public static float DepthAt(this Space space, Vector3 spot) => space.Ground?.Depth(spot.X, spot.Z) ?? 0;
}
