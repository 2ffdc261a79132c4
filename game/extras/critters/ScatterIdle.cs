/*
 * Poses an animal around a fixed anchor in a cycle of wait, crouch, jump and landing. Step
 * advances the timer, lets Pose set position and scale from the share of the state that has
 * passed, and only then enters the next state. The first Step takes the anchor from wherever the
 * animal stands, so it has to be placed before that. Stop ends the cycle.
 */
namespace GameCore.Gameplay.Environment;

/// <summary>Breathes, and now and then crouches and hops on its spot. Its animal moves it.</summary>
public sealed class ScatterIdle : Component
{
    private State _currentState;
    private Vector3? _anchor;
    private float _timer, _currentDuration, _breathPhase;

    /// <summary>
    /// The order matters: Step reaches the next state by adding one, and only Land is led back to
    /// Wait by name.
    /// </summary>
    private enum State { Wait, Anticipation, Jump, Land }

    public float MinWaitTime { get; init; } = 0.5f;
    public float MaxWaitTime { get; init; } = 2.5f;
    public float AnticipationDuration { get; init; } = 0.3f;
    public float JumpDuration { get; init; } = 0.4f;
    public float LandDuration { get; init; } = 0.2f;
    public float JumpHeight { get; init; } = 0.5f;
    public float JumpForward { get; init; } = 0.3f;
    public float JumpBack { get; init; } = 0.1f;
    public Vector3 SquashScale { get; init; } = new(1.3f, 0.6f, 1.3f);
    public Vector3 StretchScale { get; init; } = new(0.7f, 1.4f, 0.7f);

    public void Step(float seconds, float time)
    {
        if (_anchor == null) Begin();
        _timer += seconds;
        // A state without duration counts as complete, which avoids dividing by zero. Posing
        // before the change lets each state show its end pose.
        Pose(_currentDuration > 0 ? MathF.Min(_timer / _currentDuration, 1) : 1, time);
        if (_timer >= _currentDuration) Enter(_currentState == State.Land ? State.Wait : _currentState + 1);
    }

    /// <summary>It is on the ground again, even in the middle of a hop.</summary>
    public void Stop()
    {
        Object.LocalScale = Vector3.One;
        Enabled = false;
        // Only the height goes back; the way ahead in a hop is kept, so the animal does not jump
        // sideways when it starts to run.
        if (_anchor is { } anchor) Object.Position = Object.Position with { Y = anchor.Y };
    }

    /// <summary>Somewhere in its first wait, so that no two hop together.</summary>
    private void Begin()
    {
        _anchor = Object.Position;
        _breathPhase = World.LookChance.NextSingle() * MathF.Tau;
        Enter(State.Wait);
        // Has to follow Enter, which sets the timer to zero. If the draw exceeds the wait's
        // duration, the wait ends with the first step.
        _timer = World.LookChance.NextSingle() * MaxWaitTime;
    }

    private void Enter(State state)
    {
        _currentState = state;
        _timer = 0;
        _currentDuration = state switch
        {
            State.Wait => new Vector2(MinWaitTime, MaxWaitTime).GetRandom(World.LookChance),
            State.Anticipation => AnticipationDuration,
            State.Jump => JumpDuration,
            _ => LandDuration,
        };
    }

    private void Pose(float share, float time)
    {
        const float BreathDepth = 0.02f, BreathSpeed = 5;
        var breath = BreathDepth * MathF.Sin(BreathSpeed * time + _breathPhase);
        var crouch = 1 - MathF.Pow(1 - share, 3);
        var arc = MathF.Sin(MathF.PI * share);
        // A parabola: zero at both ends and JumpHeight at half time, as 4 * 0.5 * 0.5 is 1.
        var lift = 4 * JumpHeight * share * (1 - share);
        // The jump starts at -JumpBack, just where the crouch ended, and comes back to the anchor
        // at share 1. Halfway, the defaults give 0.3 - 0.1 * 0.5 = 0.25 ahead.
        var (ahead, up, scale) = _currentState switch
        {
            State.Wait => (0, 0, new Vector3(1 + breath, 1 - breath, 1 + breath)),
            State.Anticipation => (-JumpBack * crouch, 0, Vector3.Lerp(Vector3.One, SquashScale, crouch)),
            State.Jump => (JumpForward * arc - JumpBack * (1 - share), lift, Vector3.Lerp(Vector3.One, StretchScale, arc)),
            _ => (0f, 0f, Vector3.Lerp(SquashScale, Vector3.One, share)),
        };
        Object.Position = _anchor!.Value + Object.Forward * ahead + Vector3.UnitY * up;
        Object.LocalScale = scale;
    }
}
