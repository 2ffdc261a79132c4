using static Engine.Flattening;

namespace GameModules.Services.PathRendererService;

/// <summary>
/// The way that the line shows. It is pulled along by whoever walks, however he strays, and stays until another one is clearly better: the further
/// apart the two are, the more that has to save.
/// </summary>
internal sealed class ShownWay(Space space)
{
    private const float Beside = 1, Most = 2; // metres between two that are as good as one, and that any other one has to save

    private readonly Way _way = new();
    private Vector3 _foot; // free ground beside the walker

    public List<Vector3> Corners => _way.Corners;

    public float Length => _way.Length;

    public void Forget() => Corners.Clear();

    public void Take(Vector3 start, List<Vector3> corners)
    {
        Corners.Clear();
        Corners.AddRange(corners);
        _foot = space.Ways.NearestFree(start);
    }

    /// <summary>From the furthest of its next corners that is in sight. False if none is, such as for somebody who goes back round one.</summary>
    public bool Follow(Vector3 start)
    {
        if (Corners.Count < 2) return Corners.Count == 0;
        var (foot, last) = (space.Ways.NearestFree(start), _foot);
        _foot = foot;
        while (Corners.Count > 3 && space.Ways.IsStraight(foot, Corners[2], isWide: true)) Corners.RemoveAt(1);
        Corners[0] = start;
        if (space.Ways.IsStraight(foot, Corners[1])) return true;
        if (space.Ways.IsStraight(foot, last) && space.Ways.IsStraight(last, Corners[1])) Corners.Insert(1, last);
        else Forget(); // he has leapt over something
        return false;
    }

    /// <summary>Whether it still leads to its goal, whatever has come to stand meanwhile.</summary>
    public bool IsFree(PathSearch search)
    {
        for (var i = 2; i < Corners.Count - 1; i++)
            if (!space.Ways.IsStraight(Corners[i - 1], Corners[i])) return false;
        return Corners.Count > 1 && search.GetsStraightThere(Corners[^2]);
    }

    public bool IsAsGoodAs(Way other)
    {
        if (Corners.Count < 2 || other.Corners.Count < 2) return false;
        var apart = MathF.Max(Stray(Corners, other.Corners), Stray(other.Corners, Corners));
        return apart > Beside && Length < other.Length + MathF.Min(apart - Beside, Most);
    }

    /// <summary>How far the first one gets from the other.</summary>
    private static float Stray(List<Vector3> way, List<Vector3> other)
    {
        var most = 0f;
        foreach (var corner in way)
        {
            var (spot, least) = (Flat(corner), float.PositiveInfinity);
            for (var i = 1; i < other.Count; i++)
                least = MathF.Min(least, Vector2.DistanceSquared(spot, Segments.Nearest(Flat(other[i - 1]), Flat(other[i]), spot)));
            most = MathF.Max(most, least);
        }
        return MathF.Sqrt(most);
    }
}
