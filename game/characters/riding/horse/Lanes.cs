namespace GameCore.Gameplay.AI;

/// <summary>The ground along the roads of the guests' horses. A road counts from when the places at both its ends are open.</summary>
internal sealed class Lanes
{
    private const float Cell = 0.5f, Berth = 1.7f; // metres

    private readonly List<(SplineRoad From, SplineDestination To)> _unused = [];
    private readonly HashSet<(int X, int Z)> _cells = [];

    public Lanes(World world)
    {
        foreach (var road in world.All<SplineRoad>())
            foreach (var destination in road.Destinations) _unused.Add((road, destination));
    }

    /// <summary>Whether a horse that stood there would reach into a road.</summary>
    public bool AreNear(Vector3 spot)
    {
        for (var i = _unused.Count - 1; i >= 0; i--)
        {
            if (!_unused[i].From.IsWorking || !_unused[i].To.Place.IsWorking) continue;
            Mark(_unused[i].To.Spline);
            _unused.RemoveAt(i);
        }
        return _cells.Contains(CellAt(spot));
    }

    private void Mark(Spline line)
    {
        for (var distance = 0f; distance < line.Length; distance += Cell / 2)
            for (var aside = -Berth; aside <= Berth; aside += Berth / 6)
                _cells.Add(CellAt(line.Beside(distance, aside)));
    }

    private static (int X, int Z) CellAt(Vector3 spot) => ((int)MathF.Round(spot.X / Cell), (int)MathF.Round(spot.Z / Cell));
}
