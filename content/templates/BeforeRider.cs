namespace Content.Templates;

/// <summary>For what flies about at a feast: whoever plays wants to see himself dance.</summary>
internal static class BeforeRider
{
    private const float Figure = 0.7f; // metres around the middle of him, or of his breast and his horse's neck

    /// <param name="world">In which he is.</param>
    /// <param name="spot">The middle of what might hide him.</param>
    /// <param name="radius">Of that.</param>
    public static bool Is(World world, Vector3 spot, float radius)
    {
        return world.Find<IPlayer>() is { } player && Is(world, spot, radius, player.CameraTarget.Position);
    }

    /// <summary>Whether it might hide somebody else, whose breast is there.</summary>
    public static bool Is(World world, Vector3 spot, float radius, Vector3 breast)
    {
        if (world.Views.Camera is not { } camera) return false;
        var eye = camera.Object.Position;
        return Vector3.Distance(Vector3.Lerp(eye, breast, Segments.Share(eye, breast, spot)), spot) < radius + Figure;
    }
}
