namespace GameModules.BreakableSystem;

/// <summary>What there is to clear right before a horse's nose: it holds her, and whoever rides at it means it.</summary>
public static class BeforeHorse
{
    private const float Nose = 2, Knee = 0.5f, HalfBreast = 0.3f; // metres: the first from the saddle to what holds her

    /// <param name="world">Theirs.</param>
    /// <param name="here">Where she stands.</param>
    /// <param name="way">Where she looks or is steered; 1 long.</param>
    public static BreakableItem? Find(World world, Vector3 here, Vector3 way)
    {
        for (var side = -1; side <= 1; side++)
        {
            var knee = here + Knee * Vector3.UnitY + side * HalfBreast * Vector3.Cross(Vector3.UnitY, way);
            if (world.Space.Ray(knee, way, Nose, out var hit, Layers.Solid) && hit.Collider?.Object.FindAbove<BreakableItem>() is { } one) return one;
        }
        return null;
    }
}
