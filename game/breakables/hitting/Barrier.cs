namespace GameModules.BreakableSystem;

/// <summary>No blow goes through a hedge or a wall. What is to be broken itself hides nothing that lies behind it.</summary>
internal sealed class Barrier(Space space, uint layer = Layers.Solid)
{
    private const float Thin = 0.05f, Thick = 0.5f; // metres: the line along which one looks, and half of what lies at its end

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
            if (solid.Object.FindAbove<BreakableItem>() == null) return true;
        return false;
    }

    /// <summary>Whether anything at all is before it. A thing does not hide itself.</summary>
    /// <param name="cover">What is to be broken first, if it is that.</param>
    public bool IsCovered(BreakableItem item, Vector3 eyes, out BreakableItem? cover)
    {
        cover = null;
        var way = (item.Object.Position - eyes).WithY(0);
        if (way == default || !space.Ray(eyes, way, way.Length(), out var hit, layer)) return false;
        cover = hit.Collider?.Object.FindAbove<BreakableItem>();
        return cover != item;
    }
}
