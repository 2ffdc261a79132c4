namespace Content.Interface;

/// <summary>What a canvas in the world hides from the player, and where it lies on the window.</summary>
internal static class Plates
{
    /// <summary>Where on the canvas, in its units, a point behind it is seen. Nothing for a point before it, unless it lies over all.</summary>
    public static Vector2? Find(SceneObject canvas, Vector3 eye, Vector3 point)
    {
        var from = canvas.ToLocal(eye);
        var to = canvas.ToLocal(point);
        if (from.Z * to.Z >= 0 && !canvas.Get<Canvas>().IsInFront) return null;
        return Vector3.Lerp(from, to, from.Z / (from.Z - to.Z)).AsVector2();
    }

    /// <summary>The middle of the player's own horse while something nice is done to it. That is to be seen.</summary>
    public static Vector3? FindHorse(World world)
    {
        const float Withers = 1.2f; // metres
        if (world.Find<MountHub>()?.RidingHorseActor is not { } horse) return null;
        return horse.IsVisiting || horse.IsEnjoying ? horse.Object.Position + Vector3.UnitY * Withers : null;
    }

    /// <summary>Where her face is then, also while she bends down to her treat.</summary>
    public static Vector3? FindFace(World world) =>
        FindHorse(world) == null ? null : world.Find<MountHub>()!.RidingHorseActor!.VisualController.Root.Bone("LidL").Position;

    /// <summary>The pixels of a part of the canvas, which is turned to the camera.</summary>
    /// <param name="canvas">In the world.</param>
    /// <param name="middle">Of the part, in the units of the canvas.</param>
    /// <param name="size">In the same.</param>
    public static Rect OnWindow(SceneObject canvas, Vector2 middle, Vector2 size)
    {
        if (canvas.World.Views.Camera is not { } camera) return default;
        return OnWindow(camera, canvas.Position + OnCamera(camera, middle * canvas.Scale.X), size * canvas.Scale.X);
    }

    /// <summary>The pixels of a plate that lies somewhere on a canvas in the world.</summary>
    public static Rect OnWindow(SceneObject plate) =>
        plate.World.Views.Camera is { } camera ? OnWindow(camera, plate.Position, plate.Rectangle.Size * plate.Scale.X) : default;

    /// <summary>The pixels of a figure, with its hat. Empty while it is behind the camera.</summary>
    public static Rect OnWindow(Silhouette figure)
    {
        const float Around = 0.3f; // metres
        if (figure.World.Views.Camera is not { } camera) return default;
        Vector2 low = new(float.PositiveInfinity), high = new(float.NegativeInfinity);
        foreach (var part in figure.Parts)
        {
            var at = camera.ToScreen(figure.Figure.ToWorld(part));
            if (at.Z <= 0) return default;
            var room = new Vector2(Around * camera.PixelsInMetre(at.Z));
            low = Vector2.Min(low, at.AsVector2() - room);
            high = Vector2.Max(high, at.AsVector2() + room);
        }
        return new(low.X, low.Y, high.X - low.X, high.Y - low.Y);
    }

    /// <summary>The pixels of one face of a figure.</summary>
    public static Rect OnWindow(Silhouette figure, Vector3 face)
    {
        const float HalfFace = 0.3f; // metres
        if (figure.World.Views.Camera is not { } camera || camera.ToScreen(figure.Figure.ToWorld(face)) is not { Z: > 0 } at) return default;
        var size = 2 * HalfFace * camera.PixelsInMetre(at.Z);
        return Rect.Around(at.AsVector2(), size, size);
    }

    /// <param name="camera">Of the player.</param>
    /// <param name="there">Its middle in the world.</param>
    /// <param name="size">In metres.</param>
    private static Rect OnWindow(Camera camera, Vector3 there, Vector2 size)
    {
        var centre = camera.ToScreen(there);
        var corner = camera.ToScreen(there + OnCamera(camera, size / 2));
        return Rect.Around(new(centre.X, centre.Y), 2 * MathF.Abs(corner.X - centre.X), 2 * MathF.Abs(corner.Y - centre.Y));
    }

    private static Vector3 OnCamera(Camera camera, Vector2 metres) => Vector3.Transform(new(metres, 0), camera.Object.Rotation);
}
