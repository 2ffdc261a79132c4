namespace GameCore.Gameplay.AI;

// Where it brings its stirrup to who has called it and waits.
public sealed partial class RestingPlaces
{
    private const float Shoulder = 1.2f; // metres from its middle
    private const float Quarter = 90; // degrees

    private static readonly float[] ToStirrup = [1.1f, 1.3f], AFewStepsAway = [2, 2.8f, 3.6f, 4.4f]; // metres

    private Predicate<Vector3>? _isOnOthers, _isOnMark;
    private Predicate<HorseManners>? _isComing;
    private (Vector2 Tail, Vector2 Nose) _ends;

    /// <summary>
    /// Where the player only has to step into its stirrup, or to walk up to it if there is no room for that; the sooner, the less it has
    /// to turn there. It spares marks and prices, and also flowers and queues, if there is any room beside them.
    /// </summary>
    /// <param name="ahead">Which way it looks then.</param>
    public Vector3? FindAtHand(out Vector3 ahead)
    {
        LookAround(Player);
        return FindBesideHim(_isOnOthers ??= spot => Workplaces.AreAt(spot), out ahead)
            ?? FindAFewStepsAway(_isOnOthers, out ahead)
            ?? FindBesideHim(_isOnMark ??= Workplaces.AreUnder, out ahead)
            ?? FindAFewStepsAway(_isOnMark, out ahead)
            ?? FindBesideHim(null, out ahead)
            ?? FindAFewStepsAway(null, out ahead)
            ?? FindAFewStepsAway(_isOnMark, out ahead, isRoundCorner: true);
    }

    private Vector3? FindBesideHim(Predicate<Vector3>? isTaken, out Vector3 ahead) =>
        FindBesideHim(isSeen: true, isTaken, out ahead) ?? FindBesideHim(isSeen: false, isTaken, out ahead);

    private Vector3? FindBesideHim(bool isSeen, Predicate<Vector3>? isTaken, out Vector3 ahead)
    {
        var feet = World.Space.Ways.NearestFree(Player.Position); // he may stand close to a bench
        (Vector3 Spot, Vector3 Ahead)? behind = null; // better than none
        foreach (var apart in ToStirrup)
            foreach (var way in Directions(Angles.YawOf(Player.Position - Object.Position)))
            {
                ahead = way;
                var spot = Player.Position + Vector3.Cross(Vector3.UnitY, ahead) * apart;
                if (!IsFree(spot, Shoulder) || !Body.Fits(spot, ahead) || !World.Space.Ways.IsStraight(feet, spot)) continue;
                if (isTaken != null && (isTaken(spot) || !IsWhollyFree(spot, ahead) || IsClaimed(spot, ahead)) || _camera.WillShow(spot) != isSeen) continue;
                if (!IsBehindOther(LastCorner(spot), spot)) return spot;
                behind ??= (spot, ahead);
            }
        ahead = behind?.Ahead ?? default;
        return behind?.Spot;
    }

    /// <summary>Its head or its tail would be in a horse that stands there, or will soon come by or stand there.</summary>
    public bool IsClaimed(Vector3 spot, Vector3 ahead)
    {
        _ends = Bulk.EndsAt(spot, ahead);
        return Bulk.MeetsOther(spot, ahead) || World.Find(_isComing ??= guests => guests.WillMeet(_ends.Tail, _ends.Nose)) != null;
    }

    /// <summary>From where it comes straight there.</summary>
    private Vector3 LastCorner(Vector3 spot)
    {
        var here = Object.Position;
        return World.Space.Ways.IsStraight(here, spot) || !World.Space.Ways.Find(here, spot, _way) || _way.Corners.Count < 2 ? here : _way.Corners[^2];
    }

    /// <summary>On the side from which it comes, if there is room: nobody understands why it runs past him.</summary>
    /// <param name="isRoundCorner">He stands behind a counter or the like, and comes out from there.</param>
    private Vector3? FindAFewStepsAway(Predicate<Vector3>? isTaken, out Vector3 ahead, bool isRoundCorner = false)
    {
        var side = MathF.Round(Angles.YawOf(Object.Position - Player.Position) / Quarter) * Quarter; // most narrow places lie along an axis
        return FindAFewStepsAway(side, isTaken, isRoundCorner, out ahead) ?? FindAFewStepsAway(side + 2 * Quarter, isTaken, isRoundCorner, out ahead);
    }

    private Vector3? FindAFewStepsAway(float side, Predicate<Vector3>? isTaken, bool isRoundCorner, out Vector3 ahead)
    {
        const float Longest = 6.5f; // metres on foot
        var feet = World.Space.Ways.NearestFree(Player.Position);
        var ways = Directions(side);
        foreach (var apart in AFewStepsAway)
            foreach (var way in ways[..(Turns / 2 + 1)])
            {
                var spot = Player.Position + way * apart;
                if (!IsFree(spot, Shoulder) || isTaken?.Invoke(spot) == true) continue;
                if (isRoundCorner ? DistanceOnFoot(feet, spot) > Longest : !World.Space.Ways.IsStraight(feet, spot)) continue;
                foreach (var aside in Directions(Angles.YawOf(way) + Quarter))
                {
                    ahead = aside;
                    if (isTaken != null && !(IsWhollyFree(spot, ahead) && HasRoomToClimb(spot, ahead)) || !Body.Fits(spot, ahead)) continue;
                    if (isTaken == null || !IsClaimed(spot, ahead)) return spot;
                }
            }
        ahead = default;
        return null;
    }
}
