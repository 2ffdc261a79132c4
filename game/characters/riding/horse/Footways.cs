namespace GameCore.Gameplay.AI;

/// <summary>Where somebody on foot will come by: through the gaps between things, and along the guide line.</summary>
internal sealed class Footways(World world)
{
    private const float HalfGap = 1.5f, Berth = 1.9f; // metres: whoever passes nearer than that may stop in its ring

    private static readonly Vector3[] Across = [.. Enumerable.Range(0, 4).Select(static i => Vector3.Transform(Vector3.UnitX, Angles.Turn(0, i * 45, 0)))];

    private readonly List<GroundLine> _guides = world.All<GroundLine>();

    /// <summary>Whether a horse there would bar a way between two things.</summary>
    public bool AreBarred(Vector3 spot)
    {
        foreach (var aside in Across)
            if (!IsOpen(aside) && !IsOpen(-aside)) return true;
        return false;

        bool IsOpen(Vector3 aside) => world.Space.Ways.IsStraight(spot, spot + aside * HalfGap);
    }

    /// <summary>Whether the guide line comes by there.</summary>
    public bool LeadBy(Vector3 spot)
    {
        foreach (var guide in _guides)
            if (guide.IsAlive() && ComesBy(guide, spot)) return true;
        return false;
    }

    /// <summary>Whether it goes on from there.</summary>
    public bool LeadPast(Vector3 spot)
    {
        foreach (var guide in _guides)
            if (guide.IsAlive() && ComesBy(guide, spot) && Vector3.Distance(guide.Points[^1], spot) >= Berth) return true;
        return false;
    }

    /// <summary>Whether somebody who is steered that way there only follows it, which runs on roughly like that.</summary>
    public bool LeadOn(Vector3 spot, Vector3 way)
    {
        const float Stretch = 3, Roughly = 0.5f; // metres, and the cosine of an angle: a key that slants is the nearest to many a way
        foreach (var guide in _guides)
        {
            if (!guide.IsAlive() || guide.Count < 2) continue;
            var (nearest, on) = FindNearest(guide, spot);
            if (Vector2.Distance(nearest, Flattening.Flat(spot)) >= Berth) continue;
            while (on < guide.Count - 1 && Vector2.Distance(nearest, Flattening.Flat(guide.Points[on])) < Stretch) on++;
            var ahead = Flattening.Flat(guide.Points[on]) - nearest;
            if (Vector2.Dot(ahead, Flattening.Flat(way)) > Roughly * ahead.Length()) return true;
        }
        return false;
    }

    /// <summary>Whether it begins at one spot and sets out for another.</summary>
    public bool LeadTowards(Vector3 from, Vector3 to)
    {
        const float Beginning = 1.2f, Roughly = 0.5f; // metres, and the cosine of an angle
        foreach (var guide in _guides)
            for (var i = 0; guide.IsAlive() && i < guide.Count; i++)
            {
                var way = (guide.Points[i] - from).WithY(0);
                if (way.Length() < Beginning) continue;
                if (Vector3.Dot(Vector3.Normalize(way), Vector3.Normalize((to - from).WithY(0))) > Roughly) return true;
                break;
            }
        return false;
    }

    private static bool ComesBy(GroundLine guide, Vector3 spot) =>
        guide.Count > 1 && Vector2.Distance(FindNearest(guide, spot).Spot, Flattening.Flat(spot)) < Berth;

    /// <summary>Its nearest spot, and the point after that.</summary>
    private static (Vector2 Spot, int Next) FindNearest(GroundLine guide, Vector3 spot)
    {
        var (best, next, here) = (default(Vector2), 0, Flattening.Flat(spot));
        for (var i = 1; i < guide.Count; i++)
        {
            var nearest = Segments.Nearest(Flattening.Flat(guide.Points[i - 1]), Flattening.Flat(guide.Points[i]), here);
            if (next == 0 || Vector2.Distance(nearest, here) < Vector2.Distance(best, here)) (best, next) = (nearest, i);
        }
        return (best, next);
    }
}
