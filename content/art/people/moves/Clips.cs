namespace Content.Art.People;

/// <summary>Every movement of the people. Times are in seconds, turns in radians. Here: what everybody does all day.</summary>
public static partial class Clips
{
    private static Pose Stand => Pose.Stand;

    public static readonly Clip Idle = new(4, true, time =>
    {
        var breath = MathF.Sin(time * MathF.PI);
        var shift = MathF.Sin(time * MathF.PI / 2);
        return Stand with
        {
            Hips = new(0.022f * shift, -0.012f - 0.004f * breath, 0),
            HipsTurn = new(0, 0.04f * shift, 0.05f * shift),
            Squash = -0.006f * breath,
            Bend = new(0.02f - 0.025f * breath, 0, -0.07f * shift),
            Head = new(0.02f + 0.02f * breath, 0.12f * MathF.Sin(time * MathF.PI / 2 + 0.7f), 0.05f * shift),
            LeftHand = Stand.LeftHand with { Position = new(-0.235f, 0.655f + 0.008f * breath, 0.04f + 0.01f * shift) },
            RightHand = Stand.RightHand with { Position = new(0.235f, 0.655f + 0.008f * breath, 0.04f - 0.01f * shift) },
        };
    });

    /// <summary>Arms around a stack, for the upper body only. The hands are half the stack's width from the middle.</summary>
    public static Pose Carry(float halfWidth) => Stand with
    {
        Bend = new(-0.12f, 0, 0),
        Head = new(0.05f, 0, 0),
        LeftHand = new(new(-halfWidth, 0.79f, 0.3f), new(-0.7f, 0.7f, 0)),
        RightHand = new(new(halfWidth, 0.79f, 0.3f), new(0.7f, 0.7f, 0)),
    };
}
