using static Engine.Flattening;

namespace GameCore.Gameplay.AI;

/// <summary>
/// Where the player's horse steps if it stands on the way of another horse or where that will stand, or has come to rest in one: the nearest spot at
/// which neither head nor tail is in it, nor in anybody else.
/// </summary>
internal sealed class RoomToPass(SceneObject horse, VelocityBody body)
{
    private const float Step = 0.4f, Farthest = 3.6f; // metres
    private const float Elbow = 0.7f; // metres from its spine to others
    private const float OnMark = 1.5f; // how many metres it would rather walk than stand there, or than leave it with who has come for it
    private const float Deep = 0.2f; // metres that it may share with another one
    private const float Every = 0.25f; // seconds

    private readonly List<Neighbour> _others = new(32);
    private Workplaces? _workplaces;
    private double _nextLook;

    private Bulk Bulk => field ??= horse.Get<Bulk>();

    /// <summary>Nowhere if it is not in the way, or is shut in.</summary>
    public Vector3? Find(in Approach comer)
    {
        if (horse.World.Clock.Time < _nextLook || !IsInWay(comer, horse.Position, horse.Forward)) return null;
        return FindNearest(comer);
    }

    /// <summary>Out of another horse; nowhere if it stands in none.</summary>
    public Vector3? FindOut() => horse.World.Clock.Time >= _nextLook && Bulk.IsInOther(Deep, stands: true) ? FindNearest(null) : null;

    private Vector3? FindNearest(Approach? comer)
    {
        _nextLook = horse.World.Clock.Time + Every;
        horse.World.Space.FindNeighbours(horse, 2 * Farthest, _others);
        return FindNearest(comer, isRoomy: true) ?? FindNearest(comer, isRoomy: false);
    }

    /// <param name="comer">Who comes, if anybody does.</param>
    /// <param name="isRoomy">It can also turn there without touching anybody.</param>
    private Vector3? FindNearest(Approach? comer, bool isRoomy)
    {
        var (here, forward) = (horse.Position, horse.Forward);
        _workplaces ??= new(horse.World);
        var isMeant = comer == null && _workplaces.AreUnder(here);
        Vector3? best = null;
        var least = float.PositiveInfinity;
        for (var away = Step; away < MathF.Min(Farthest, least); away += Step)
            foreach (var way in RestingPlaces.Directions(horse.Yaw))
            {
                var spot = here + way * away;
                if (!IsFree(comer, spot, way) || isRoomy && !IsFree(comer, spot, forward) || !horse.World.Space.Ways.IsStraight(here, spot)) continue;
                var cost = away + (_workplaces.AreUnder(spot) != isMeant ? OnMark : 0);
                if (cost >= least) continue;
                best = spot;
                least = cost;
            }
        return best;
    }

    private bool IsFree(Approach? comer, Vector3 spot, Vector3 ahead)
    {
        if (!body.Fits(spot, ahead) || IsInWay(comer, spot, ahead)) return false;
        var (tail, nose) = Bulk.EndsAt(spot, ahead);
        foreach (var other in _others)
            if (Segments.Distance(tail, nose, other.Spot) < Elbow) return false;
        return true;
    }

    private bool IsInWay(Approach? comer, Vector3 spot, Vector3 ahead)
    {
        if (comer is not { } one) return false;
        var (tail, nose) = Bulk.EndsAt(spot, ahead);
        return one.Object.Find<HorseManners>() is { } guests
            ? guests.WillMeet(tail, nose)
            : Segments.Gap(one.Nose - one.Way * one.Length, one.Nose + one.Way * one.Reach, tail, nose).Length() < Elbow;
    }
}
