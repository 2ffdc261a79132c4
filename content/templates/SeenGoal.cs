namespace Content.Templates;

/// <summary>How the arrow's goal lies on the window, in pixels.</summary>
/// <param name="Middle">Nothing if it is behind the camera.</param>
/// <param name="Face">What is seen of it above the ground, such as its price.</param>
/// <param name="Top">Close above it.</param>
/// <param name="Metre">How large one appears there.</param>
/// <param name="Way">From the middle of the picture towards it.</param>
/// <param name="WayThere">The same for where one has to leave the picture to get there.</param>
/// <param name="Course">How one rides over it, or else how one sets out to get there, in metres. Nothing for what is only a step away.</param>
internal readonly record struct SeenGoal(
    Vector2? Middle, Vector2 Face, Vector2 Top, float Metre, Vector2 Way, Vector2 WayThere, Vector2 Course = default)
{
    private const float Near = 1; // metres before the camera
    private const float Low = 0.3f; // metres: beside a pad there is room under its price
    private const float FirstSteps = 2.5f; // metres: who is nearer than that sees where he goes

    /// <param name="camera">Through which it is seen.</param>
    /// <param name="spot">Where it stands.</param>
    /// <param name="above">From there to where the arrow hovers.</param>
    /// <param name="line">That leads there on the ground, if there is one.</param>
    /// <param name="isRiddenOver">The way in which the line ends there then matters.</param>
    public static SeenGoal Through(Camera camera, Vector3 spot, Vector3 above, ReadOnlySpan<Vector3> line, bool isRiddenOver)
    {
        var middle = spot + Vector3.UnitY * Low;
        var from = camera.Object.ToLocal(middle);
        var way = from.X == 0 && from.Y == 0 ? Vector2.UnitY : Vector2.Normalize(new(from.X, -from.Y));
        var wayThere = PictureExit.Find(camera, line) is { } exit ? Vector2.Normalize(exit * camera.World.Input.Size) : way;
        if (from.Z < Near) return new(null, default, default, 0, way, wayThere);
        var course = Vector3.Transform(isRiddenOver ? LastLeg(line) : FirstLeg(line), Quaternion.Inverse(camera.Object.Rotation));
        return new(See(middle), See(spot + above / 2), See(spot + above), camera.PixelsInMetre(from.Z), way, wayThere, new(course.X, -course.Y));

        Vector2 See(Vector3 point) => camera.ToScreen(point).AsVector2();
    }

    private static Vector3 LastLeg(ReadOnlySpan<Vector3> line) => line.Length > 1 ? line[^1] - line[^2] : default;

    private static Vector3 FirstLeg(ReadOnlySpan<Vector3> line)
    {
        for (var i = 1; i < line.Length; i++)
            if (Vector3.Distance(line[0], line[i]) > FirstSteps) return line[i] - line[0];
        return default;
    }
}
