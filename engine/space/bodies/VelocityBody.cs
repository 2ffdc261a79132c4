using System.Numerics;

namespace Engine;

/// <summary>A body that goes on at its velocity: it slides along walls and stays on the ground.</summary>
public sealed class VelocityBody : Component, IMover
{
    private const float Shrinks = 3; // metres a second, when it has turned its nose into a wall

    private Figure? _figure;

    public BodySize Size { get; init; } = new(0.5f, 2, 0.35f);

    /// <summary>How far it reaches ahead of its middle, if that is further than to its sides. Walls keep that off as well.</summary>
    public float Nose { get; init; }

    public uint Mask { get; init; } = Layers.Solid;

    /// <summary>After each move, what walls have left of it.</summary>
    public Vector3 Velocity { get; set; }

    /// <summary>Held, it stays where others put it.</summary>
    public bool IsHeld
    {
        get;
        set
        {
            field = value;
            if (value) Velocity = default;
        }
    }

    /// <summary>Whether its nose would be in a wall, if it stood there and looked that way.</summary>
    public bool NoseMeets(Vector3 spot, Vector3 ahead, out RayHit wall)
    {
        wall = default;
        return Nose > Size.Radius && World.Space.Ray(spot + Vector3.UnitY * (Size.Step + 0.1f), ahead with { Y = 0 }, Nose, out wall, Mask);
    }

    protected override void OnEnabled()
    {
        World.Space.Join(this);
        World.Space.Crowd.Join(_figure ??= new(Object, Size.Radius));
    }

    protected override void OnDisabled()
    {
        World.Space.Leave(this);
        World.Space.Crowd.Leave(_figure!);
    }

    void IMover.Move(float seconds)
    {
        if (IsHeld || Velocity == default) return;
        var from = Object.Position;
        var to = World.Space.Slide(from, new Vector2(Velocity.X, Velocity.Z) * seconds, Size, Mask);
        if (NoseMeets(to, Object.Forward, out var wall)) to = BackOff(to, wall, (Velocity.Length() + Shrinks) * seconds);
        Velocity = new((to.X - from.X) / seconds, 0, (to.Z - from.Z) / seconds);
        to.Y = MathF.Max(from.Y - 5 * seconds, MathF.Min(to.Y, from.Y + MathF.Max(1, Velocity.Length()) * seconds));
        Object.Position = to;
    }

    /// <summary>Straight away from the wall, so that whoever comes at a slant slides along it.</summary>
    private Vector3 BackOff(Vector3 spot, in RayHit wall, float most)
    {
        var depth = (Nose - wall.Distance) * MathF.Abs(Vector3.Dot(wall.Normal, Object.Forward));
        return World.Space.Slide(spot, new Vector2(wall.Normal.X, wall.Normal.Z) * MathF.Min(depth, most), Size, Mask);
    }
}
