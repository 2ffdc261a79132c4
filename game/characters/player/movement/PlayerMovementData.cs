namespace GameCore.Gameplay;

/// <summary>How the rider walks.</summary>
public sealed record PlayerMovementData
{
    /// <summary>Metres per second.</summary>
    public float MoveSpeed { get; init; } = 1;

    /// <summary>A touch of the stick that is weaker than this turns nobody.</summary>
    public float MinInput { get; init; } = 0.05f;

    /// <summary>The speed follows how far the stick is pushed, times what this gives for that.</summary>
    public Curve AccelerationCurve { get; init; } = Curve.Level(1);

    public float RotateTime { get; init; } = 0.15f;

    /// <summary>Seconds from standing to full speed. Only the pace has weight; the direction follows the hand at once.</summary>
    public float StartTime { get; init; } = 0.14f;

    /// <summary>Seconds from full speed to standing.</summary>
    public float StopTime { get; init; } = 0.1f;
}
