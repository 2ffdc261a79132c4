namespace GameModules.BreakableSystem;

/// <summary>
/// No blow goes through a hedge or a wall. What is to be broken itself hides nothing that lies behind it, nor does a trunk or a post, round which one
/// reaches.
/// </summary>
internal sealed class Barrier(Space space, uint layer = Layers.Solid)
{
    private const float Thin = 0.05f, Thick = 0.5f; // metres: the line along which one looks, and half of what lies at its end
    private const float Slim = 0.7f; // metres

    private readonly List<Collider> _between = [];

    /// <summary>Asked at the height of somebody's eyes.</summary>
    public bool IsBefore(BreakableItem item, Vector3 eyes)
    {
        if (!IsCovered(item, eyes, out var cover)) return false;
        if (cover == null) return true;
        var way = (item.Object.Position - eyes).WithY(0);
        var length = way.Length() - Thick;
        if (length <= 0) return false;
        way = Vector3.Normalize(way);
        space.InBox(eyes + way * (length / 2), new(Thin, Thin, length), Angles.YawOf(way), _between, layer);
        foreach (var solid in _between)
            if (!IsSlim(solid) && solid.Object.FindAbove<BreakableItem>() == null) return true;
        return false;
    }

    /// <summary>Whether anything at all is before it. A thing does not hide itself.</summary>
    /// <param name="cover">What is to be broken first, if it is that.</param>
    public bool IsCovered(BreakableItem item, Vector3 eyes, out BreakableItem? cover)
    {
        cover = null;
        var way = (item.Object.Position - eyes).WithY(0);
        var left = way.Length();
        while (left > 0 && space.Ray(eyes, way, left, out var hit, layer))
        {
            cover = hit.Collider?.Object.FindAbove<BreakableItem>();
            if (cover != null || hit.Collider is not { } solid || !IsSlim(solid)) return cover != item;
            var past = hit.Distance + Width(solid);
            eyes += Vector3.Normalize(way) * past;
            left -= past;
        }
        return false;
    }

    private static bool IsSlim(Collider solid) => Width(solid) < Slim;

    private static float Width(Collider solid) => MathF.Max(solid.Shape.Size.X, solid.Shape.Size.Z);
}
