using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>A body that goes on at its velocity: it slides along walls and stays on the ground.</summary>
public sealed class VelocityBody : Component, IMover
{
    private const float Shrinks = 3; // metres a second, when it has turned its nose into a wall
    private const float Sinks = 5, LeastClimb = 1; // metres a second
    private const float AboveStep = 0.1f; // where its ends feel for walls

    private Figure? _figure;

    public BodySize Size { get; init; } = new(0.5f, 2, 0.35f);

    /// <summary>How far it reaches ahead of its middle, if that is further than to its sides. Walls keep that off as well.</summary>
    public float Nose { get; init; }

    /// <summary>The same behind it. Where there is no room for both, the nose comes first.</summary>
    public float Rump { get; init; }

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
    public bool NoseMeets(Vector3 spot, Vector3 ahead) => Meets(spot, ahead, Nose, out _);

    /// <summary>Whether neither end of it would be.</summary>
    public bool Fits(Vector3 spot, Vector3 ahead) => !NoseMeets(spot, ahead) && !Meets(spot, -ahead, Rump, out _);

    /// <summary>Where something stops it that ends within reach: to which side it has to step.</summary>
    public Vector3? FindSidestep(Vector3 ahead, float reach) =>
        World.Space.FindSidestep(Object.Position, ahead, MathF.Max(Nose, Size.Radius), reach, Size, Mask);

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
        var step = World.Space.Crowd.Glide(_figure!, Flat(Velocity) * seconds, seconds);
        var to = World.Space.Slide(from, step, Size, Mask);
        if (Meets(to, Object.Forward, Nose, out var wall)) to = BackOff(to, wall, Nose, (Velocity.Length() + Shrinks) * seconds);
        else if (Meets(to, -Object.Forward, Rump, out wall)) to = BackOff(to, wall, Rump, Shrinks * seconds);
        Velocity = new((to.X - from.X) / seconds, 0, (to.Z - from.Z) / seconds);
        to.Y = MathF.Max(from.Y - Sinks * seconds, MathF.Min(to.Y, from.Y + MathF.Max(LeastClimb, Velocity.Length()) * seconds));
        Object.Position = to;
    }

    private bool Meets(Vector3 spot, Vector3 way, float reach, out RayHit wall)
    {
        wall = default;
        return reach > Size.Radius && World.Space.Ray(spot + Vector3.UnitY * (Size.Step + AboveStep), way with { Y = 0 }, reach, out wall, Mask);
    }

    /// <summary>Straight away from the wall, so that whoever comes at a slant slides along it.</summary>
    private Vector3 BackOff(Vector3 spot, in RayHit wall, float reach, float most)
    {
        var depth = (reach - wall.Distance) * MathF.Abs(Vector3.Dot(wall.Normal, Object.Forward));
        return World.Space.Slide(spot, Flat(wall.Normal) * MathF.Min(depth, most), Size, Mask);
    }
}
