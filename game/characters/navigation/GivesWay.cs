using static Engine.Flattening;

namespace GameCore.Gameplay.AI.Navigation;

/// <summary>
/// Somebody who waits on his feet. He steps out of the way of whoever comes, looks at him, and is back in his place when that is free again. Whatever
/// is done for him there goes on meanwhile.
/// </summary>
public sealed class GivesWay : Component, IGivesWay
{
    private const float Air = 0.06f, Elbows = 0.5f, Crowded = 0.6f; // metres: to who comes, to others, and what it costs to stand closer, or hidden
    private const float Along = 0.35f; // metres: a step aside may also lead a little on, or back
    private const float Moment = 0.35f; // seconds after the last time that he was in the way
    private const float Glance = 0.18f, Settling = 0.4f; // seconds in which he turns
    private const float There = 0.05f, AtHome = 1.2f; // metres

    private readonly IEnumerable<Wait> _steps;
    private readonly List<Neighbour> _others = new(16);
    private NavMeshNavigator _navigator = null!;
    private Routine _routine;
    private SceneObject? _comer;
    private Vector3 _home, _look, _goal;
    private double _until;

    public GivesWay() => _steps = StepAside();

    /// <summary>Where he is to wait. Without it, or while he has none, he comes back to where he stood.</summary>
    public Func<SceneObject?>? Place { get; init; }

    private Walker Walker => _navigator.NavMeshAgent;

    /// <summary>He has stepped aside. Who has been called up since is on his way, and not to be led back.</summary>
    private bool IsAway => _routine.IsRunning && Walker.Destination == _goal;

    public void Hear(in Approach comer)
    {
        if (!Walker.IsWorking || !FindHome()) return;
        var home = Flat(_home);
        if (Vector2.Distance(home, Flat(Object.Position)) > AtHome) return; // he goes round others by himself
        if (comer.Reach == 0 && Walker.IsOnWay) return; // he has to arrive first, or nobody would serve him
        var room = comer.Radius + Walker.Radius + Air;
        if (IsClear(home, comer, room)) return;
        _until = World.Clock.Time + Moment;
        var isAside = IsAway && IsClear(Flat(_goal), comer, room - There);
        var aside = isAside ? _goal : FindRoom(home, comer, room);
        if (aside is not { } there || IsHidden(Flat(there), comer, room)) aside = FindEnd(comer, room) ?? aside;
        if (aside is not { } spot || isAside && spot == _goal) return;
        (_comer, _goal) = (comer.Object, spot);
        Walker.StepTo(spot);
        _navigator.LookAt((comer.Object.Position - Object.Position).WithY(0), Glance);
        if (!IsAway) World.Routines.Replace(ref _routine, _steps, Object);
    }

    protected override void OnCreated() => _navigator = Object.Get<NavMeshNavigator>();

    protected override void OnDisabled() => _routine.Stop();

    private bool FindHome()
    {
        if (Place?.Invoke() is { } place)
        {
            (_home, _look) = (place.Position, place.Forward);
            return true;
        }
        if (IsAway) return true;
        (_home, _look) = (Object.Position, _navigator.Look);
        return !Walker.IsOnWay;
    }

    private static bool IsClear(Vector2 spot, in Approach comer, float room)
    {
        var ahead = Vector2.Dot(spot - comer.Nose, comer.Way);
        return ahead < -comer.Length - room || ahead > comer.Reach + room || MathF.Abs(Vector2.Dot(spot - comer.Nose, Aside(comer.Way))) >= room;
    }

    /// <summary>Whether who comes is between him and whoever looks on: close behind a horse he would seem to stand in it.</summary>
    private bool IsHidden(Vector2 spot, in Approach comer, float room) => Segments.Gap(spot, spot + Flat(World.Views.Hither) * room,
        comer.Nose - comer.Way * comer.Length, comer.Nose + comer.Way * comer.Reach).Length() < comer.Radius;

    private static Vector2 Aside(Vector2 way) => new(way.Y, -way.X);

    /// <summary>The nearest spot out of the way, and not behind who comes; on free ground, and rather seen and not in anybody else.</summary>
    private Vector3? FindRoom(Vector2 home, in Approach comer, float room)
    {
        var (way, aside) = (comer.Way, Aside(comer.Way));
        var off = Vector2.Dot(home - comer.Nose, aside);
        World.Space.FindNeighbours(Object, 2 * room + Elbows, _others);
        Vector3? best = null;
        var least = float.MaxValue;
        foreach (var side in (ReadOnlySpan<float>)[room - off, -room - off])
            foreach (var along in (ReadOnlySpan<float>)[0, Along, -Along])
            {
                var spot = home + aside * side + way * along;
                var cost = Vector2.Distance(spot, Flat(Object.Position)) + (IsTaken(spot) || IsHidden(spot, comer, room) ? Crowded : 0);
                if (cost >= least || OnGround(spot, _home) is not { } point) continue;
                least = cost;
                best = point;
            }
        return best;
    }

    /// <summary>
    /// Behind a counter there is no room beside a horse that has come to stand there, and beyond one he is not seen. He goes out before its nose or behind
    /// its tail.
    /// </summary>
    private Vector3? FindEnd(in Approach comer, float room)
    {
        if (comer.Reach > 0) return null; // he may only ride past
        var here = Flat(Object.Position);
        var (nose, tail) = (comer.Nose + comer.Way * (room + There), comer.Nose - comer.Way * (comer.Length + room + There));
        var (near, far) = Vector2.Distance(here, nose) < Vector2.Distance(here, tail) ? (nose, tail) : (tail, nose);
        return OnGround(near, Object.Position) ?? OnGround(far, Object.Position);
    }

    /// <summary>Nothing if he cannot get there.</summary>
    private Vector3? OnGround(Vector2 spot, Vector3 from)
    {
        var point = new Vector3(spot.X, from.Y, spot.Y);
        return World.Space.Ways.IsFree(point) && World.Space.Ways.IsFree((point + from) / 2) ? point.WithY(World.Space.HeightAt(point)) : null;
    }

    private bool IsTaken(Vector2 spot)
    {
        foreach (var other in _others)
            if (Vector2.Distance(other.Spot, spot) < Elbows) return true;
        return false;
    }

    private IEnumerable<Wait> StepAside()
    {
        while (Walker.IsOnWay || _goal != _home)
        {
            yield return Wait.Frame;
            if (!Walker.IsWorking || Walker.Destination != _goal) yield break; // he has been called up
            if (_goal == _home || World.Clock.Time < _until || IsAtHome(_comer!)) continue;
            _goal = _home;
            Walker.StepTo(_home);
        }
        _navigator.LookAt(_look, Settling);
    }

    private bool IsAtHome(SceneObject comer)
    {
        if (!comer.IsAlive()) return false;
        var home = Flat(_home);
        var (middle, radius) = comer.Find<Bulk>() is { } horse ? (horse.Nearest(home), horse.Radius) : (Flat(comer.Position), Walker.Radius);
        return Vector2.Distance(middle, home) < radius + Walker.Radius - Air;
    }
}
