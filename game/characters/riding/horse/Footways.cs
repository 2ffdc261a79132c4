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

    private static bool ComesBy(GroundLine guide, Vector3 spot)
    {
        for (var i = 1; i < guide.Count; i++)
        {
            var nearest = Segments.Nearest(Flattening.Flat(guide.Points[i - 1]), Flattening.Flat(guide.Points[i]), Flattening.Flat(spot));
            if (Vector2.Distance(nearest, Flattening.Flat(spot)) < Berth) return true;
        }
        return false;
    }
}
