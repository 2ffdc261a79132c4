using System.Numerics;

namespace Engine;

/// <summary>A body that goes on at its velocity: it slides along walls and stays on the ground.</summary>
public sealed class VelocityBody : Component, IMover
{
    private Figure? _figure;

    public BodySize Size { get; init; } = new(0.5f, 2, 0.35f);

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
        Velocity = new((to.X - from.X) / seconds, 0, (to.Z - from.Z) / seconds);
        to.Y = MathF.Max(from.Y - 5 * seconds, MathF.Min(to.Y, from.Y + MathF.Max(1, Velocity.Length()) * seconds));
        Object.Position = to;
    }
}
