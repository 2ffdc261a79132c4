namespace GameCore.Gameplay.AI;

/// <summary>Whoever waits for a horse sees only the end of its way, so it skips the rest.</summary>
internal sealed class UnseenShortCut(NavMeshNavigator horse, ICameraController camera)
{
    private const float Nearest = 3.5f, Look = 1; // metres, and of its way between two looks
    private const float Clearly = 2; // metres that it saves if it comes from another side

    private readonly List<Vector3> _unseen = [];
    private readonly Way _way = new();

    /// <param name="goal">Where it is going.</param>
    /// <param name="isStuck">It has tried, and does not get on. Else a horse in sight does not vanish, if there is a way for it.</param>
    /// <param name="isCalled">He waits for it, so it may come from any side. One that only comes along keeps to its way.</param>
    public void Take(Vector3 goal, bool isStuck = false, bool isCalled = false)
    {
        var here = horse.Object.Position;
        var staysInSight = !isStuck && camera.IsVisibleView(here) && horse.CalculatePath(goal, out _);
        horse.SetToNavMesh(staysInSight ? here : FindStart(goal, isCalled));
    }

    /// <summary>The point of its way that is nearest to the goal, but neither seen nor too close.</summary>
    private Vector3 FindStart(Vector3 goal, bool isCalled)
    {
        if (!horse.CalculatePath(goal, out var path) && !FindWayFromOutside(goal, path)) horse.World.Log.Error("[RidingHorse] Path is invalid");
        var left = 0f; // metres from there
        for (var i = path.Corners.Count - 1; i > 0; i--)
        {
            var (corner, before) = (path.Corners[i], path.Corners[i - 1]);
            var length = Vector3.Distance(corner, before);
            for (var share = 0f; share < 1; share += Look / MathF.Max(Look, length))
                if (Vector3.Lerp(corner, before, share) is var spot && IsUnseen(spot, goal))
                    return (isCalled ? FindNearest(goal, left + share * length) : null) ?? spot;
            left += length;
        }
        return (isCalled ? FindNearest(goal, left) : null) ?? horse.Object.Position;
    }

    /// <summary>The picture ends much nearer to him on some sides than on others. It comes from where its way to him is shortest.</summary>
    private Vector3? FindNearest(Vector3 goal, float below)
    {
        var ways = horse.World.Space.Ways;
        _unseen.Clear();
        for (var away = Nearest; away < below - Clearly; away += Look)
            foreach (var way in RestingPlaces.Directions(Angles.YawOf(horse.Object.Position - goal)))
                if (goal + way * away is var spot && IsUnseen(spot, goal)) _unseen.Add(spot);
        return ways.FindToAny(ways.NearestFree(goal), _unseen, _way) && _way.Length < below - Clearly ? _way.Corners[^1] : null;
    }

    private bool IsUnseen(Vector3 point, Vector3 goal) => Vector3.Distance(point, goal) >= Nearest && !camera.IsVisibleView(point);

    /// <summary>Something has been built where it stood. Its way then begins at the nearest ground from which the goal can be reached.</summary>
    private bool FindWayFromOutside(Vector3 goal, Way path)
    {
        if (!horse.World.Space.Ways.Find(goal, horse.Object.Position, path)) return false;
        path.Corners.Reverse();
        horse.SetToNavMesh(path.Corners[0]);
        return true;
    }
}
