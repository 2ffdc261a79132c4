/// <summary>Where hooves and boots get wet.</summary>
public static class Waters
{
    public static bool IsWater(this Space space, Vector3 spot) => space.Ground?.Surface(spot.X, spot.Z) == "Water";
}
