using System.Numerics;

namespace Engine;

/// <summary>Lets walkers get around each other. Whoever moves turns aside; whoever stands is left alone.</summary>
internal sealed class Crowd(Space space)
{
    private const float CellSize = 2, Foresight = 1.2f, Room = 0.05f;
    private const int Buckets = 1024;

    private static readonly float[] Asides = [0, 25, 50, 80];

    private readonly List<Walker> _walkers = [];
    private readonly int[] _first = new int[Buckets];

    public void Join(Walker one) => _walkers.Add(one);

    public void Leave(Walker one) => _walkers.Remove(one);

    /// <summary>Notes where everybody is. Once a frame, before anybody moves.</summary>
    public void Look()
    {
        Array.Fill(_first, -1);
        for (var i = 0; i < _walkers.Count; i++)
        {
            var one = _walkers[i];
            var position = one.Object.Position;
            one.Spot = new(position.X, position.Z);
            ref var first = ref _first[Bucket(Cell(one.Spot.X), Cell(one.Spot.Y))];
            (one.NextInCell, first) = (first, i);
        }
    }

    /// <summary>
    /// The direction nearest to the wanted one in which nobody is met soon; none when there is no such direction. Who has
    /// turned to one side keeps to it, so that two do not dance before each other.
    /// </summary>
    public Vector2 Avoid(Walker one, Vector2 heading, float speed, ref float side)
    {
        foreach (var aside in Asides)
        {
            var (near, far) = (side < 0 ? -aside : aside, side < 0 ? aside : -aside);
            if (IsClear(one, Turn(heading, near), speed, aside > 0))
            {
                side = aside == 0 ? 0 : near;
                return Turn(heading, near);
            }
            if (aside == 0 || !IsClear(one, Turn(heading, far), speed, true)) continue;
            side = far;
            return Turn(heading, far);
        }
        return default;
    }

    private bool IsClear(Walker one, Vector2 heading, float speed, bool isAside)
    {
        var ahead = one.Spot + heading * 0.4f;
        if (isAside && !space.Ways.IsFreeNow(ahead.X, ahead.Y)) return false;
        var (column, row, velocity) = (Cell(one.Spot.X), Cell(one.Spot.Y), heading * speed);
        for (var z = row - 1; z <= row + 1; z++)
            for (var x = column - 1; x <= column + 1; x++)
                for (var i = _first[Bucket(x, z)]; i >= 0; i = _walkers[i].NextInCell)
                    if (_walkers[i] != one && Meets(one, velocity, _walkers[i])) return false;
        return true;
    }

    private static bool Meets(Walker one, Vector2 velocity, Walker other)
    {
        var way = other.Spot - one.Spot;
        var nearing = velocity - new Vector2(other.Velocity.X, other.Velocity.Z);
        var along = Vector2.Dot(way, nearing);
        if (along <= 0) return false; // they part
        var room = one.Radius + other.Radius + Room;
        var time = along / nearing.LengthSquared();
        return time < Foresight + room && (way - nearing * time).LengthSquared() < room * room;
    }

    private static Vector2 Turn(Vector2 heading, float degrees)
    {
        if (degrees == 0) return heading;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
        return new(heading.X * cos + heading.Y * sin, heading.Y * cos - heading.X * sin);
    }

    private static int Cell(float at) => (int)MathF.Floor(at / CellSize);

    private static int Bucket(int x, int z) => (x * 73856093 ^ z * 19349663) & (Buckets - 1);
}
