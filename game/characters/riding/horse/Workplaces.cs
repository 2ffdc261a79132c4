namespace GameCore.Gameplay.AI;

/// <summary>
/// The spots at which the player stops to work: everything marked on the ground, the piles and the pen. A horse keeps clear of them, as
/// it would hide them, and be mounted by somebody who only came to pay. Nor does it stand where the horses of guests queue.
/// </summary>
public sealed class Workplaces
{
    private const float Berth = 2.6f, Step = 1.2f, Spare = 0.4f, Girth = 0.7f; // metres
    private const int Rings = 7, Turns = 12;

    private readonly Ways _ways;
    private readonly List<SceneObject> _all = [];

    public Workplaces(World world)
    {
        _ways = world.Space.Ways;
        foreach (var mark in world.All<GroundMark>())
            if (mark.Sign != GroundSign.Around) _all.Add(mark.Object);
        foreach (var road in world.All<SplineRoad>())
            _all.AddRange(road.Object.All<ActorSlot>().Select(static slot => slot.Object));
        foreach (var pile in world.All<IncomeHolder>()) _all.Add(pile.Object);
        foreach (var pen in world.All<BreedingSpot>()) _all.Add(pen.Object);
    }

    /// <summary>Whether a horse on this spot would be in the way, with so many metres to spare.</summary>
    public bool AreNear(Vector3 spot, float spare = 0)
    {
        foreach (var place in _all)
            if (place.IsAlive() && place.IsActive && Vector3.Distance(place.Position, spot) < Berth + spare) return true;
        return false;
    }

    /// <summary>All round, beginning with the way that a horse looks and ending behind it.</summary>
    public static IEnumerable<Vector3> Directions(float yaw)
    {
        for (var i = 0; i < Turns; i++)
        {
            var turn = (i + 1) / 2 * (i % 2 == 0 ? 360f : -360f) / Turns;
            yield return Vector3.Transform(Vector3.UnitZ, Angles.Turn(0, yaw + turn, 0));
        }
    }

    /// <summary>The nearest spot that is clear of them all and of the player: straight to reach if there is one, else round a corner.</summary>
    public Vector3? FindRoom(SceneObject horse, Vector3 player)
    {
        var from = _ways.NearestFree(horse.Position);
        Vector3? roundCorner = null;
        for (var ring = 1; ring <= Rings; ring++)
            foreach (var ahead in Directions(horse.Yaw))
            {
                var spot = horse.Position + ahead * ring * Step;
                if (AreNear(spot, Spare) || !_ways.IsFree(spot) || Vector3.Distance(spot, player) < Berth) continue;
                if (_ways.IsStraight(from, spot + ahead * Girth)) return spot;
                if (roundCorner == null && _ways.IsReachable(from, spot)) roundCorner = spot;
            }
        return roundCorner;
    }
}
