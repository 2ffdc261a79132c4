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
        if (world.Views.Camera is not { } camera || world.Find<IPlayer>() is not { } player) return false;
        Vector3 eye = camera.Object.Position, rider = player.CameraTarget.Position;
        return Vector3.Distance(Vector3.Lerp(eye, rider, Segments.Share(eye, rider, spot)), spot) < radius + Figure;
    }
}
