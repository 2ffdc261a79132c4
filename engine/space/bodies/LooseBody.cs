/*
 * Moves a pushed body under gravity, with bounce and friction. Push adds to the velocity and joins
 * the space's movers; Move then runs each frame until Settle leaves them, at rest or when
 * disabled. _isMoving keeps it from joining or leaving twice.
 */
using System.Numerics;
using static Engine.Flattening;

namespace Engine;

/// <summary>A thing that flies off when it is pushed, bounces a little and comes to rest. At rest it costs nothing.</summary>
public sealed class LooseBody : Component, IMover
{
    private const float Gravity = 9.81f, Bounce = 0.35f, Friction = 4, Rest = 0.05f;

    private bool _isMoving;

    public BodySize Size { get; init; } = new(0.2f, 0.4f, 0);

    public float Mass { get; init; } = 1;

    public uint Mask { get; init; } = Layers.Solid;

    public Vector3 Velocity { get; private set; }

    public void Push(Vector3 impulse)
    {
        if (!IsWorking) return;
        Velocity += impulse / Mass;
        if (_isMoving) return;
        _isMoving = true;
        World.Space.Join(this);
    }

    protected override void OnDisabled() => Settle();

    void IMover.Move(float seconds)
    {
        var from = Object.Position;
        var velocity = Velocity;
        var to = World.Space.Slide(from, Flat(velocity) * seconds, Size, Mask);
        // Sideways speed is what Slide really achieved, so a wall takes its part away. Seconds
        // must be above zero, which Space.Move ensures.
        velocity = new((to.X - from.X) / seconds, velocity.Y - Gravity * seconds, (to.Z - from.Z) / seconds);
        var height = from.Y + velocity.Y * seconds;
        if (height <= to.Y)
        {
            height = to.Y;
            // Landing at -4 turns into 1.4 upwards before friction; slower than 1, it stays down.
            velocity.Y = velocity.Y < -1 ? -velocity.Y * Bounce : 0;
            // Without the floor of 0, a frame longer than 0.25 seconds would reverse the velocity.
            velocity *= MathF.Max(0, 1 - Friction * seconds);
        }
        Object.Position = to with { Y = height };
        Velocity = velocity;
        if (height <= to.Y && velocity.Length() < Rest) Settle();
    }

    private void Settle()
    {
        Velocity = default;
        if (!_isMoving) return;
        _isMoving = false;
        World.Space.Leave(this);
    }
}
