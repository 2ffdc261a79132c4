namespace Content.Scenes;

/// <summary>Where somebody goes around whom something comes to stand.</summary>
internal static class SpotBeside
{
    private const float Step = 0.3f, Farthest = 3, Body = 0.45f; // metres

    /// <summary>In front of it the camera sees him best, and behind it least.</summary>
    private static readonly float[][] Sides = [[180, 225, 135], [270, 90], [315, 45, 0]];

    /// <summary>A free spot beside a thing, or nothing for one who is not in it.</summary>
    /// <param name="solids">Of which it consists. They stop nobody yet.</param>
    /// <param name="here">Where he is.</param>
    public static Vector3? Find(List<Obstacle> solids, Vector3 here)
    {
        if (!IsInside(here)) return null;
        var ways = solids[0].World.Space.Ways;
        foreach (var side in Sides)
            for (var far = Step; far < Farthest; far += Step)
                foreach (var bearing in side)
                {
                    var spot = here + Vector3.Transform(Vector3.UnitZ * far, Angles.Turn(0, bearing, 0));
                    if (!IsInside(spot) && ways.IsFree(spot) && ways.IsStraight(here, spot)) return ways.NearestFree(spot);
                }
        return null;

        bool IsInside(Vector3 spot) => solids.Exists(solid =>
        {
            var at = solid.Object.ToLocal(spot) - solid.Shape.Center;
            return MathF.Abs(at.X) < solid.Shape.Size.X / 2 + Body && MathF.Abs(at.Z) < solid.Shape.Size.Z / 2 + Body;
        });
    }
}
