namespace GameCore.Gameplay.AI;

/// <summary>Whoever waits for a horse sees only the end of its way, so it skips the rest.</summary>
internal sealed class UnseenShortCut(NavMeshNavigator horse, ICameraController camera)
{
    private const float NearestAppearance = 12; // a squared distance
    private const float Look = 1; // metres of its way between two looks

    /// <param name="goal">Where it is going.</param>
    /// <param name="isStuck">It has tried, and does not get on. Else a horse in sight does not vanish, if there is a way for it.</param>
    public void Take(Vector3 goal, bool isStuck = false)
    {
        var here = horse.Object.Position;
        var staysInSight = !isStuck && camera.IsVisibleView(here) && horse.CalculatePath(goal, out _);
        horse.SetToNavMesh(staysInSight ? here : FindStart(goal));
    }

    /// <summary>The point of its way that is nearest to the goal, but neither seen nor too close.</summary>
    private Vector3 FindStart(Vector3 goal)
    {
        if (!horse.CalculatePath(goal, out var path) && !FindWayFromOutside(goal, path)) horse.World.Log.Error("[RidingHorse] Path is invalid");
        for (var i = path.Corners.Count - 1; i > 0; i--)
        {
            var (corner, before) = (path.Corners[i], path.Corners[i - 1]);
            for (var share = 0f; share < 1; share += Look / MathF.Max(Look, Vector3.Distance(corner, before)))
                if (IsUnseen(Vector3.Lerp(corner, before, share), goal)) return Vector3.Lerp(corner, before, share);
        }
        return horse.Object.Position;
    }

    private bool IsUnseen(Vector3 point, Vector3 goal) => Vector3.DistanceSquared(point, goal) >= NearestAppearance && !camera.IsVisibleView(point);

    /// <summary>Something has been built where it stood. Its way then begins at the nearest ground from which the goal can be reached.</summary>
    private bool FindWayFromOutside(Vector3 goal, Way path)
    {
        if (!horse.World.Space.Ways.Find(goal, horse.Object.Position, path)) return false;
        path.Corners.Reverse();
        horse.SetToNavMesh(path.Corners[0]);
        return true;
    }
}
