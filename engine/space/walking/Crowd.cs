using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>Lets walkers get around each other. Whoever moves turns aside; whoever stands is left alone.</summary>
internal sealed partial class Crowd(Space space)
{
    private const float CellSize = 2, Foresight = 1.2f, TooClose = 0.08f, Step = 0.4f;
    private const float Elbows = 0.7f; // metres between two who stand side by side
    private const float Dearest = 200, Loyalty = 0.15f; // what an angle costs, and what keeping to a side is worth
    private const int Buckets = 1024;

    private static readonly float[] Asides = [20, 45, 75, 100];

    private readonly List<Passerby> _figures = [];
    private readonly int[] _first = new int[Buckets];

    public void Join(Passerby one, bool isSteered = false)
    {
        _figures.Add(one);
        if (isSteered) _steered.Add(one);
    }

    public void Leave(Passerby one)
    {
        _figures.Remove(one);
        _steered.Remove(one);
    }

    /// <summary>Notes where everybody is. Once a frame, before anybody moves.</summary>
    public void Look(float seconds)
    {
        Array.Fill(_first, -1);
        for (var i = 0; i < _figures.Count; i++)
        {
            var one = _figures[i];
            one.Look(seconds);
            ref var first = ref _first[Bucket(Cell(one.Spot.X), Cell(one.Spot.Y))];
            one.Next = first;
            first = i;
        }
        foreach (var bulk in _bulks) Settle(bulk, seconds);
    }

    public void FindNeighbours(SceneObject of, float reach, List<Neighbour> found)
    {
        found.Clear();
        var spot = Flat(of.Position);
        foreach (var one in _figures)
            if (Vector2.DistanceSquared(one.Spot, spot) < reach * reach && one.Object != of)
                found.Add(new(one.Object, one.Spot, one.Velocity, one.Radius, one.IsEnd));
    }

    /// <summary>Whether somebody else stands still so near to a goal that one is close enough to him already, and would only come closer.</summary>
    public bool IsStoodOn(Vector2 goal, Vector2 here, Passerby but)
    {
        foreach (var one in _figures)
            if (one != but && one.Velocity == default && Vector2.Distance(one.Spot, here) is < Elbows and var apart
                && Vector2.Distance(one.Spot, goal) < apart) return true;
        return false;
    }

    /// <summary>
    /// The best direction: near the wanted one, and with nobody to be met soon; none when somebody is right in front on all
    /// sides. Who has turned to one side keeps to it, so that two do not dance before each other.
    /// </summary>
    /// <param name="one">Who walks.</param>
    /// <param name="goal">Where he is to stand in the end.</param>
    /// <param name="heading">The wanted direction.</param>
    /// <param name="speed">In metres a second.</param>
    /// <param name="left">Seconds for which he keeps to it. Whoever stands further on is not on his way, which turns before that.</param>
    /// <param name="side">To which he has turned, in degrees.</param>
    public Vector2 Avoid(Passerby one, Vector2 goal, Vector2 heading, float speed, float left, ref float side)
    {
        var free = FreeTime(one, goal, heading * speed, left);
        if (free >= Foresight)
        {
            side = 0;
            return heading;
        }
        var best = free / Foresight;
        var most = free;
        var way = heading;
        var turned = 0f;
        foreach (var aside in Asides)
            foreach (var angle in (ReadOnlySpan<float>)[aside, -aside])
            {
                var turn = Turn(heading, angle);
                var ahead = one.Spot + turn * Step;
                if (!space.Ways.IsFreeNow(ahead)) continue;
                var time = FreeTime(one, goal, turn * speed, left);
                var worth = time / Foresight - aside / Dearest + (angle * side > 0 ? Loyalty : 0);
                if (worth > best)
                {
                    best = worth;
                    most = time;
                    way = turn;
                    turned = angle;
                }
            }
        side = turned;
        return most < TooClose ? default : way;
    }

    /// <summary>Seconds until somebody is met at this velocity, as far as one looks ahead.</summary>
    private float FreeTime(Passerby one, Vector2 goal, Vector2 velocity, float left)
    {
        var column = Cell(one.Spot.X);
        var row = Cell(one.Spot.Y);
        var free = Foresight;
        for (var z = row - 1; z <= row + 1; z++)
            for (var x = column - 1; x <= column + 1; x++)
                for (var i = _first[Bucket(x, z)]; i >= 0; i = _figures[i].Next)
                {
                    var other = _figures[i];
                    if (other.Object == one.Object) continue;
                    var time = TimeTo(one, goal, velocity, other);
                    if (time < left || other.Velocity != default) free = MathF.Min(free, time);
                }
        return free;
    }

    private static float TimeTo(Passerby one, Vector2 goal, Vector2 velocity, Passerby other)
    {
        var way = other.Spot - one.Spot;
        var room = one.Radius + other.Radius;
        if (other.Velocity == default && Vector2.Distance(other.Spot, goal) < room) return Foresight; // stands where one is going
        var nearing = velocity - other.Velocity;
        var along = Vector2.Dot(way, nearing);
        if (along <= 0) return Foresight; // they part
        var speed = nearing.LengthSquared();
        var root = along * along - speed * (way.LengthSquared() - room * room);
        return root <= 0 ? Foresight : MathF.Max(0, (along - MathF.Sqrt(root)) / speed);
    }

    private static Vector2 Turn(Vector2 heading, float degrees)
    {
        if (degrees == 0) return heading;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(heading.X * cos + heading.Y * sin, heading.Y * cos - heading.X * sin);
    }

    private static int Cell(float at) => (int)MathF.Floor(at / CellSize);

    /// <summary>Two large primes scatter neighbouring cells.</summary>
    private static int Bucket(int x, int z) => (x * 73856093 ^ z * 19349663) & (Buckets - 1);
}
