namespace Content.Plays;

/// <summary>The hedges and low fences of a scene, over which one may leap, and which of them a rider has right before him.</summary>
internal static class HedgeAhead
{
    private const float Square = 0.9f, Knee = 0.45f; // a cosine, and metres

    public static List<Obstacle> All(World world, PlayLine line)
    {
        var all = world.All<Obstacle>().FindAll(static one => (one.Layer & InteractionLayers.Hurdles) != 0);
        return all.Count > 0 ? all : throw line.Wrong("something to leap over", "nothing in this scene");
    }

    /// <summary>How far off it is, if it lies across his way.</summary>
    public static float? Find(World world, Vector3 spot, Vector3 way, float reach)
    {
        if (!world.Space.Ray(spot + Vector3.UnitY * Knee, way, reach, out var hit, Layers.Solid)) return null;
        return (hit.Collider!.Layer & InteractionLayers.Hurdles) != 0 && -Vector3.Dot(hit.Normal, way) >= Square ? hit.Distance : null;
    }
}
