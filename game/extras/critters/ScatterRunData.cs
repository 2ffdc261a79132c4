namespace GameCore.Gameplay.Environment;

/// <summary>How startled animals run. Each draws its own value from between the two of a pair.</summary>
public sealed record ScatterRunData
{
    public Vector2 RunDistance { get; init; } = new(5);
    public Vector2 RunSpeed { get; init; } = new(3);

    /// <summary>How far they swerve, and how fast, in radians a second.</summary>
    public Vector2 WiggleAmplitude { get; init; } = new(0.5f);
    public Vector2 WiggleFrequency { get; init; } = new(4);

    /// <summary>Degrees a second.</summary>
    public float TurnSpeed { get; init; } = 360;

    /// <summary>Degrees by which the body trembles, about an axis of its own.</summary>
    public float ShakeStrength { get; init; } = 15;
    public float ShakeSpeed { get; init; } = 20;
    public Vector3 ShakeAxis { get; init; } = Vector3.UnitZ;

    public float EndJumpHeight { get; init; } = 1.5f;
    public float EndJumpDistance { get; init; } = 2;

    /// <summary>Appears where one of them dives.</summary>
    public Template? DiveVfx { get; init; }
}
