using Content.Interface;

namespace Content.Economy;

/// <summary>
/// Whether one sees all of something: under no counter or button, and cut by no edge. Finds the smallest change of the picture that makes it so.
/// </summary>
internal static class WholePicture
{
    private const float Edge = 0.03f; // of the picture
    private const float Air = 40; // pixels to each counter and button: purses widen while one pays, and buttons swell
    private const float Step = 0.5f, Farthest = 9; // metres aside
    private const float PerDistance = 20; // metres aside that are as bad as looking from twice as far
    private const float Hat = 2; // metres above his feet
    private const int Directions = 16;

    private static readonly float[] Distances = [1, 1.15f, 1.3f, 1.5f];

    /// <summary>The corners of a box around all of it.</summary>
    public static Vector3[] CornersOf(IEnumerable<SceneObject> things)
    {
        var (low, high) = (new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));
        foreach (var view in things.SelectMany(static thing => thing.All<View>()))
        {
            if (view.Mesh is not { } mesh) continue;
            foreach (var corner in Corners(mesh.Low, mesh.High))
            {
                var there = view.Object.ToWorld(corner);
                (low, high) = (Vector3.Min(low, there), Vector3.Max(high, there));
            }
        }
        return Corners(low, high);
    }

    /// <param name="things">The corners of what has to be seen.</param>
    /// <param name="rider">Where he is. He is to be seen, too, if there is room for both.</param>
    public static Framing Find(World world, ICameraController camera, Vector3[] things, Vector3 rider)
    {
        Vector3[] him = [rider, rider + Vector3.UnitY * Hat];
        return Find(framing => Shows(framing, things) && Shows(framing, him)) ?? Find(framing => Shows(framing, things))
            ?? Framing.Usual with { Distance = Distances[^1] };

        bool Shows(Framing framing, Vector3[] corners) => IsSeen(world, corners, corner => camera.Foresee(corner, framing), Air);
    }

    private static Framing? Find(Predicate<Framing> shows)
    {
        var (best, least) = ((Framing?)null, float.PositiveInfinity);
        foreach (var distance in Distances)
        {
            var cost = (distance - 1) * PerDistance;
            for (var far = 0f; far <= Farthest && far + cost < least; far += Step)
                for (var i = 0; i < (far == 0 ? 1 : Directions); i++)
                {
                    var framing = new Framing(Angles.Along(360f * i / Directions, far), distance);
                    if (!shows(framing)) continue;
                    (best, least) = (framing, far + cost);
                    break;
                }
        }
        return best;
    }

    /// <param name="toView">Where a point is or will be in the picture.</param>
    /// <param name="air">So many pixels have to be free around it.</param>
    public static bool IsSeen(World world, Vector3[] things, Func<Vector3, Vector3> toView, float air = 0)
    {
        var (low, high) = (new Vector2(float.PositiveInfinity), new Vector2(float.NegativeInfinity));
        foreach (var corner in things)
        {
            var seen = toView(corner);
            if (!IsInPicture(seen)) return false;
            (low, high) = (Vector2.Min(low, seen.AsVector2()), Vector2.Max(high, seen.AsVector2()));
        }
        var window = world.Input.Size;
        var box = new Rect(low.X * window.X, (1 - high.Y) * window.Y, (high.X - low.X) * window.X, (high.Y - low.Y) * window.Y);
        return world.Find<HudEdges>()?.Touches(box.Grow(air)) != true;
    }

    private static bool IsInPicture(Vector3 seen) => seen is { X: > Edge and < 1 - Edge, Y: > Edge and < 1 - Edge, Z: > 0 };

    private static Vector3[] Corners(Vector3 low, Vector3 high) =>
        [.. Enumerable.Range(0, 8).Select(i => new Vector3((i & 1) == 0 ? low.X : high.X, (i & 2) == 0 ? low.Y : high.Y, (i & 4) == 0 ? low.Z : high.Z))];
}
