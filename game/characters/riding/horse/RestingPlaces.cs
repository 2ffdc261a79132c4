using System.Runtime.CompilerServices;
using static GameCore.Gameplay.AI.RestingManners;

namespace GameCore.Gameplay.AI;

/// <summary>
/// Finds the rider's horse a place to rest: at his side, in the picture, and in nobody's way. Where not all of that can be had, the
/// lesser trouble is chosen.
/// </summary>
public sealed partial class RestingPlaces : Component
{
    private const float Elbow = 0.9f; // metres from anybody else, and from one spot that it tries to the next
    private const float AtHisSide = 12, Warning = 4; // metres: it does not step back from who is as near as that and may have come for a ride
    private const float NoFurther = 5; // metres that it leaves him unless it stands in somebody's very place
    private const float There = 0.1f; // metres
    private const float Towards = 40; // degrees to each side
    private const float Head = 1; // ahead of its middle, and as far to its tail
    private const float Withers = 0.7f, Flank = 0.3f, Stirrup = 0.8f; // the same, to its sides, and to who climbs on
    private const int Rings = 11, Turns = 12;
    private const float BetweenTurns = 180f / Turns; // degrees

    private readonly List<Neighbour> _others = new(32);
    private readonly Way _way = new();
    private ICameraController _camera = null!;
    private IPlayer _player = null!;
    private (Vector3 Spot, float Trouble) _chosen = (new(float.NaN), 0); // for as long as it gets no worse there
    private RestingManners _manners = Alone; // while it looks for one

    public required VelocityBody Body { get; init; }

    private Bulk Bulk => field ??= Object.Get<Bulk>();
    private Workplaces Workplaces => field ??= new(World);
    private Lanes Lanes => field ??= new(World);
    private Footways Footways => field ??= new(World);
    private SceneObject Player => _player.MoveController.Transform;

    public bool IsGreatMoment => _camera.IsCloseUp;

    /// <summary>It is near the player, and no other place at his side is worth the walk.</summary>
    public bool IsInCompany()
    {
        _manners = Alone;
        LookAround(Player);
        var here = Object.Position;
        return Vector3.Distance(here, Player.Position) < AtHisSide && IsFree(here, Elbow)
            && FindNear(Player.Position, isWatched: true, below: float.PositiveInfinity, least: TroubleAt(here) + TroubleToSee(here) + _manners.Berth) == null;
    }

    /// <summary>Whether it may as well stay where it is when it has come to the player.</summary>
    /// <param name="isCalled">Somebody wants to see it.</param>
    public bool IsWellHere(bool isCalled)
    {
        _manners = MannersFor(isCalled);
        LookAround(Object);
        return CanStand(Object.Position) && !Footways.LeadBy(Object.Position) && TroubleAt(Object.Position) + TroubleToSee(Object.Position) == 0;
    }

    /// <summary>The player comes up to it, and has not been sent to something behind it.</summary>
    /// <param name="hasCome">He did so a moment ago: then it does not matter which way he looks beside it.</param>
    public bool IsSought(bool hasCome)
    {
        const float Beside = 2.2f; // metres
        var (here, from) = (Object.Position, Player.Position);
        var distance = Vector3.Distance(here, from);
        if (distance > Warning || !_player.IsMoving && _player.IsAtWork || Footways.LeadTowards(from, here)) return false;
        if (hasCome && distance < Beside) return true;
        return (hasCome || _player.IsMoving) && MathF.Abs(Angles.Between(Player.Yaw, Angles.YawOf(here - from))) < Towards;
    }

    /// <summary>Where it had better go if it stands in the way; nowhere if it stands well, or as well as it can.</summary>
    /// <param name="isCalled">Somebody wants to see it.</param>
    /// <param name="isCompany">It keeps to the player's side, where he sees it.</param>
    /// <param name="isLeft">The player has got off it there. It stays with him until he is well away.</param>
    public Vector3? FindBetter(bool isCalled, bool isCompany, bool isLeft)
    {
        var here = Object.Position;
        LookAround(Object);
        var distance = Vector3.Distance(here, Player.Position);
        isLeft &= distance < AtHisSide;
        isCalled &= !isLeft;
        _manners = isLeft ? Left : MannersFor(isCalled);
        var isBeside = isLeft || isCompany && distance < AtHisSide;
        var isMissed = isBeside && !_camera.WillShow(here);
        var mayComeToRide = distance <= Warning && _player.IsHandsEmpty;
        var isOnWay = !isCalled && !mayComeToRide && Footways.LeadPast(here);
        var trouble = (IsFree(here, Elbow) && !IsInOther(stands: true) ? TroubleAt(here) : float.PositiveInfinity) + (isOnWay ? _manners.OnWay : 0)
            + (isMissed ? _manners.Unseen : 0) + (isLeft ? 0 : TroubleBelowTree(here));
        var mayStay = trouble == 0 || isMissed && trouble == _manners.Unseen && (!isCalled || _player.IsMoving);
        var (worse, apart) = isLeft ? (Some, Elbow) : (0, There); // it does not leave his side a second time for so little more
        if (mayStay || trouble <= _chosen.Trouble + worse && Vector3.Distance(here, _chosen.Spot) < apart) return null;
        _chosen = (here, trouble);
        var middle = isCalled && isBeside ? Player.Position : here;
        var least = !isLeft ? trouble + Vector3.Distance(middle, here) + Some : trouble < Most ? MathF.Min(trouble, NoFurther) : trouble;
        return FindNear(middle, isBeside, below: trouble, least);
    }

    /// <summary>The best spot at the player's side.</summary>
    /// <param name="isCalled">Somebody wants to see it.</param>
    public Vector3? FindBeside(bool isCalled)
    {
        _manners = MannersFor(isCalled);
        LookAround(Player);
        return FindNear(Player.Position, isWatched: true, below: float.PositiveInfinity, least: float.PositiveInfinity);
    }

    /// <summary>Whether it is in another horse, be it only with its nose or its tail.</summary>
    /// <param name="stands">One that only comes by does not count.</param>
    public bool IsInOther(bool stands = false)
    {
        const float Deep = 0.16f; // metres
        return Bulk.IsInOther(Deep, stands);
    }

    /// <summary>People work there, and it only comes in when it is called.</summary>
    public bool IsAmongWork(Vector3 spot) => Workplaces.AreAround(spot);

    /// <summary>Whether somebody has come to stand there since it was chosen.</summary>
    public bool IsTaken(Vector3 spot)
    {
        LookAround(Player);
        return !IsFree(spot, Elbow);
    }

    /// <summary>
    /// Which way it looks there. One that found its own way may have stopped with its head or its rump in a hedge: if only one can be
    /// free, it is the head. One that was called looks at the player, if its head is seen then. Whatever is to be seen, it is not its head in another horse,
    /// and rather not in a queue.
    /// </summary>
    /// <param name="isCalled">Somebody wants to see it.</param>
    /// <param name="isShown">And its face, too.</param>
    /// <param name="at">Where it will stand, if it is not there yet.</param>
    public Vector3 FindLook(bool isCalled, bool isShown = false, Vector3? at = null)
    {
        var here = at ?? Object.Position;
        var (best, most) = (Object.Forward, 0);
        foreach (var ahead in Directions(isCalled ? Angles.YawOf(Player.Position - here) : Object.Yaw))
        {
            if (Body.NoseMeets(here, ahead)) continue;
            var worth = 1 + (Bulk.MeetsOther(here, ahead) ? 0 : 12) + (IsInQueue(here, ahead) ? 0 : 3) + (Body.Fits(here, ahead) ? 1 : 0)
                + (isCalled && HasRoomToClimb(here, ahead) ? 2 : 0) + (IsClear(here, ahead) ? 1 : 0) + (IsWhollyFree(here, ahead) ? 1 : 0)
                + (isCalled && _camera.WillShow(here + ahead * Head) ? 1 : 0) + (isShown && IsFaceSeen(ahead) ? 4 : 0);
            if (worth <= most) continue;
            best = ahead;
            most = worth;
        }
        return best;
    }

    [Inject]
    private void Construct(ICameraController camera, IPlayer player)
    {
        _camera = camera;
        _player = player;
    }

    /// <summary>A little from behind it is not.</summary>
    private bool IsFaceSeen(Vector3 ahead)
    {
        const float Profile = 100; // degrees
        return MathF.Abs(Angles.Between(Angles.YawOf(ahead), World.Views.Yaw + 180)) < Profile;
    }

    private static RestingManners MannersFor(bool isCalled) => isCalled ? Called : Alone;

    /// <summary>No counter or the like reaches into its shoulders or its flanks.</summary>
    private bool HasRoomAlong(Vector3 spot, Vector3 ahead) =>
        World.Space.Ways.IsFree(spot + ahead * Withers) && World.Space.Ways.IsFree(spot - ahead * Withers);

    /// <summary>Neither its head nor its tail is in sacks, a counter, flowers or water.</summary>
    private bool IsWhollyFree(Vector3 spot, Vector3 ahead)
    {
        var (head, tail) = (spot + ahead * Head, spot - ahead * Head);
        return HasRoomAlong(spot, ahead) && World.Space.Ways.IsFree(head) && !Workplaces.AreBelow(head) && !Workplaces.AreBelow(tail)
            && IsDry(head) && IsDry(tail);
    }

    private bool IsDry(Vector3 spot) => !World.Space.IsWater(spot);

    /// <summary>Its left side is not against a wall, through which he would have to climb.</summary>
    private bool HasRoomToClimb(Vector3 spot, Vector3 ahead) => World.Space.Ways.IsFree(spot - Vector3.Cross(Vector3.UnitY, ahead) * Stirrup);

    /// <summary>Nothing solid reaches into its sides either.</summary>
    private bool IsClear(Vector3 spot, Vector3 ahead)
    {
        var aside = Vector3.Cross(Vector3.UnitY, ahead) * Flank;
        return HasRoomAlong(spot, ahead) && World.Space.Ways.IsFree(spot + aside) && World.Space.Ways.IsFree(spot - aside);
    }

    /// <summary>There is a way for it to look in which it is clear of everything, and of whoever will wait there.</summary>
    private bool HasRoom(Vector3 spot)
    {
        foreach (var ahead in Directions(0))
            if (IsClear(spot, ahead) && IsWhollyFree(spot, ahead) && !IsInQueue(spot, ahead)) return true;
        return false;
    }

    private bool IsInQueue(Vector3 spot, Vector3 ahead) => Workplaces.AreWithin(Bulk.EndsAt(spot, ahead));

    /// <summary>The nearest spot by the way that one walks, where each trouble counts like a longer way.</summary>
    private Vector3? FindNear(Vector3 middle, bool isWatched, float below, float least)
    {
        var from = World.Space.Ways.NearestFree(middle);
        Vector3? best = null;
        for (var ring = 1; ring <= Rings && ring * Elbow < least; ring++)
            foreach (var direction in Directions(Object.Yaw + (ring % 2 == 0 ? 0 : BetweenTurns))) // each ring looks through the gaps of the last
            {
                var distance = ring * Elbow;
                var spot = middle + direction * distance;
                if (!CanStand(spot) || !World.Space.Ways.IsReachable(from, spot)) continue;
                var trouble = TroubleAt(spot) + (IsFree(spot, 2 * Elbow) ? 0 : Little) + (Footways.LeadBy(spot) ? _manners.OnWay : 0);
                if (trouble >= below || trouble + distance >= least) continue;
                trouble += TroubleBelowTree(spot) + (isWatched ? TroubleToSee(spot) : 0);
                if (trouble >= MathF.Max(below, _manners.Unseen) || trouble + distance >= least) continue;
                var cost = trouble + DistanceOnFoot(from, spot) + (IsBehindOther(Object.Position, spot) || IsAcrossWork(spot) ? Some : 0)
                    + (IsApart(spot) ? _manners.Apart : 0);
                if (cost >= least) continue;
                best = spot;
                least = cost;
            }
        if (best is not { } chosen) return null;
        var left = TroubleAt(chosen) + TroubleBelowTree(chosen);
        if (left <= _manners.Unseen) _chosen = (chosen, left); // else it looks on from there
        return best;
    }

    private float TroubleAt(Vector3 spot) =>
        (Workplaces.AreAt(spot, _manners.ForMoment) || Workplaces.AreSwept(spot) || !IsDry(spot) || IsWhereHeIsSent(spot) ? Most : 0)
        + (HasRoom(spot) ? 0 : _manners.Cramped)
        + (Workplaces.AreAround(spot) ? _manners.InRoom : 0) + (Workplaces.AreNear(spot) ? _manners.NearWork : 0)
        + (Lanes.AreNear(spot) ? _manners.OnRoad : 0) + (Footways.AreBarred(spot) ? _manners.InGap : 0);

    /// <summary>Whoever calls it sees it come.</summary>
    private float TroubleBelowTree(Vector3 spot) => _manners.BelowTree > 0 && _camera.IsCovered(spot) ? _manners.BelowTree : 0;

    /// <summary>The arrow leads there, and not to the horse itself. Who has come there and works only needs his mark.</summary>
    private bool IsWhereHeIsSent(Vector3 spot) => _player.Intent.Goal is { } goal && goal.IsAlive()
        && !(_manners.ForMoment && Vector3.Distance(goal.Position, Player.Position) < NearMark.OnPaint)
        && Vector3.Distance(goal.Position, spot) < NearMark.HalfStep && goal.FindAbove<RidingHorseActor>()?.Object != Object;

    /// <summary>Whichever way it will look there.</summary>
    private float TroubleToSee(Vector3 spot)
    {
        if (!_camera.WillShow(spot)) return _manners.Unseen;
        var trouble = 0f;
        foreach (var end in (ReadOnlySpan<Vector3>)[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ])
            if (!_camera.WillShow(spot + end * Head)) trouble += Little;
        return MathF.Min(trouble, _manners.Unseen);
    }

    private bool CanStand(Vector3 spot)
    {
        if (Vector3.Distance(spot, Player.Position) < (IsBeforeHim(spot) ? Alone.Berth : _manners.Berth) || !IsFree(spot, Elbow)) return false;
        foreach (var ahead in Directions(Object.Yaw))
            if (Body.Fits(spot, ahead)) return true;
        return false;
    }

    /// <summary>Between him and the camera.</summary>
    private bool IsBeforeHim(Vector3 spot)
    {
        return MathF.Abs(Angles.Between(Angles.YawOf(Player.Position - spot), World.Views.Yaw)) < Towards;
    }

    /// <summary>Something stands between them, such as a pump: he would have to go round that to it.</summary>
    private bool IsApart(Vector3 spot) => World.Space.Ways is var ways && !ways.IsStraight(ways.NearestFree(Player.Position), spot);

    /// <summary>All round, beginning with one way and ending behind it.</summary>
    public static InlineArray12<Vector3> Directions(float yaw)
    {
        InlineArray12<Vector3> directions = default;
        for (var i = 0; i < Turns; i++)
        {
            var turn = (i + 1) / 2 * (i % 2 == 0 ? 360f : -360f) / Turns;
            directions[i] = Angles.Along(yaw + turn);
        }
        return directions;
    }

    private void LookAround(SceneObject one) => World.Space.FindNeighbours(one, AtHisSide, _others);

    /// <summary>Nobody stands there, such as a helper at rest. The player is free to come near.</summary>
    private bool IsFree(Vector3 spot, float reach)
    {
        foreach (var other in _others)
        {
            if (other.Object == Object || other.Object == Player || other.Velocity != default) continue;
            if (Vector2.Distance(other.Spot, Flattening.Flat(spot)) < reach) return false;
        }
        return World.Space.Ways.IsFree(spot);
    }

    /// <summary>
    /// It would have to pass through a horse that stands there, such as the one beside which its rider got off, or through the rider, or between
    /// him and what he has come for.
    /// </summary>
    private bool IsBehindOther(Vector3 from, Vector3 spot)
    {
        const float AtHand = 3; // metres, from him to that
        var (here, there) = (Flattening.Flat(from), Flattening.Flat(spot));
        foreach (var other in _others)
            if (other.IsBulky && other.Object != Object && other.Velocity == default && LeadsThrough(here, there, other.Spot, other.Spot)) return true;
        var feet = Flattening.Flat(Player.Position);
        return LeadsThrough(here, there, feet, feet)
            || _player.Intent.Goal is { } goal && Flattening.Flat(goal.Position) is var work && Vector2.Distance(feet, work) < AtHand
                && LeadsThrough(here, there, feet, work);
    }

    /// <summary>From beside somebody it may go anywhere but nearer to him.</summary>
    private static bool LeadsThrough(Vector2 from, Vector2 to, Vector2 one, Vector2 end)
    {
        const float Flanks = 0.76f, Nearer = 0.1f; // metres
        var room = MathF.Min(Flanks, Segments.Distance(one, end, from) - Nearer);
        return Segments.Gap(from, to, one, end).Length() < room;
    }

    /// <summary>It would have to pass between the player and the horse that he shoes, brushes or the like.</summary>
    private bool IsAcrossWork(Vector3 spot)
    {
        const float AtHand = 2.4f; // metres
        if (!_player.IsAtWork) return false;
        var (here, there, hands) = (Flattening.Flat(Object.Position), Flattening.Flat(spot), Flattening.Flat(Player.Position));
        foreach (var other in _others)
        {
            if (!other.IsBulky || other.Object == Object || other.Velocity != default || Vector2.Distance(hands, other.Spot) > AtHand) continue;
            if (Segments.Gap(here, there, hands, other.Spot) == default) return true;
        }
        return false;
    }

    private float DistanceOnFoot(Vector3 from, Vector3 to)
    {
        if (World.Space.Ways.IsStraight(from, to)) return Vector3.Distance(from, to);
        return World.Space.Ways.Find(from, to, _way) ? _way.Length : float.MaxValue;
    }
}
