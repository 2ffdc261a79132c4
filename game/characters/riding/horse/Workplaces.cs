using System.Runtime.CompilerServices;

namespace GameCore.Gameplay.AI;

/// <summary>
/// The spots at which the player stops to work: everything marked on the ground, the piles and the pen. A horse keeps clear of them, as
/// it would hide them, and be mounted by somebody who only came to pay. Nor does it stand where the horses of guests queue or ride.
/// </summary>
public sealed class Workplaces
{
    private const float Berth = 2.6f, Step = 1.2f, Spare = 0.4f, Elbow = 0.9f; // metres
    private const int Rings = 7, Turns = 12;

    private readonly Ways _ways;
    private readonly Lanes _lanes;
    private readonly List<SceneObject> _all = [];
    private readonly List<Neighbour> _others = new(32);
    private Vector3? _bestOnLane; // searched from already, in vain

    public Workplaces(World world)
    {
        _ways = world.Space.Ways;
        _lanes = new(world);
        foreach (var mark in world.All<GroundMark>())
            if (mark.Sign != GroundSign.Around) _all.Add(mark.Object);
        foreach (var road in world.All<SplineRoad>())
            _all.AddRange(road.Object.All<ActorSlot>().Select(static slot => slot.Object));
        foreach (var pile in world.All<IncomeHolder>()) _all.Add(pile.Object);
        foreach (var pen in world.All<BreedingSpot>()) _all.Add(pen.Object);
        foreach (var passage in world.All<Thoroughfare>()) _all.Add(passage.Object);
    }

    /// <summary>Whether a horse on this spot would be in the way, with so many metres to spare.</summary>
    public bool AreNear(Vector3 spot, float spare = 0)
    {
        foreach (var place in _all)
            if (place.IsAlive() && place.IsActive && Vector3.Distance(place.Position, spot) < Berth + spare) return true;
        return false;
    }

    /// <summary>All round, beginning with the way that a horse looks and ending behind it.</summary>
    public static InlineArray12<Vector3> Directions(float yaw)
    {
        InlineArray12<Vector3> directions = default;
        for (var i = 0; i < Turns; i++)
        {
            var turn = (i + 1) / 2 * (i % 2 == 0 ? 360f : -360f) / Turns;
            directions[i] = Vector3.Transform(Vector3.UnitZ, Angles.Turn(0, yaw + turn, 0));
        }
        return directions;
    }

    /// <summary>
    /// Where a horse that is in the way had better go; nowhere if it stands well. It leaves the guests' roads too, if there is room
    /// beside them. If not, they ride round it.
    /// </summary>
    public Vector3? FindRoom(VelocityBody horse, Vector3 player)
    {
        var here = horse.Object.Position;
        horse.World.Space.FindNeighbours(horse.Object, Rings * Step, _others);
        var hinders = AreNear(here) || !_ways.IsFree(here) || IsTaken(here, Elbow, player);
        if (!hinders && (here == _bestOnLane || !_lanes.AreNear(here))) return null;
        var room = NearestRoom(horse, player, mayBeOnLane: false);
        if (room != null) return room;
        _bestOnLane = here;
        return hinders ? NearestRoom(horse, player, mayBeOnLane: true) : null;
    }

    /// <summary>The nearest spot that is clear of them all and of the player: straight to reach if there is one, else round a corner.</summary>
    private Vector3? NearestRoom(VelocityBody horse, Vector3 player, bool mayBeOnLane)
    {
        var from = _ways.NearestFree(horse.Object.Position);
        Vector3? roundCorner = null;
        for (var ring = 1; ring <= Rings; ring++)
            foreach (var ahead in Directions(horse.Object.Yaw))
            {
                var spot = horse.Object.Position + ahead * ring * Step;
                if (!IsClear(spot, player)) continue;
                if (!mayBeOnLane && (_lanes.AreNear(spot) || _lanes.AreNear(spot - ahead * Spare))) continue; // it stops a little short
                if (_ways.IsStraight(from, spot) && horse.Fits(spot, ahead)) return spot;
                if (roundCorner == null && _ways.IsReachable(from, spot)) roundCorner = spot;
            }
        return roundCorner;
    }

    private bool IsClear(Vector3 spot, Vector3 player) =>
        !AreNear(spot, Spare) && _ways.IsFree(spot) && Vector3.Distance(spot, player) >= Berth && !IsTaken(spot, 2 * Elbow, player);

    /// <summary>Whether somebody stands there who has not come to ride, such as a helper at rest.</summary>
    private bool IsTaken(Vector3 spot, float reach, Vector3 player)
    {
        foreach (var other in _others)
            if (other.Velocity == default && Vector3.Distance(other.Object.Position, spot) < reach && other.Object.Position != player) return true;
        return false;
    }
}
