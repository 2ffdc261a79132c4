namespace Content.Art.People;

// An afternoon at the water.
public static partial class Clips
{
    /// <summary>Sits on the edge of a jetty, lets the feet hang down, and holds a rod in both hands.</summary>
    public static readonly Clip Fish = new(6, true, time =>
    {
        var breath = MathF.Sin(time * MathF.PI);
        var swing = 0.07f * MathF.Sin(time * MathF.Tau / 3);
        return Stand with
        {
            Hips = new(0, -0.49f, -0.28f),
            HipsTurn = new(-0.05f, 0, 0),
            Bend = new(0.06f - 0.01f * breath, 0, 0),
            Head = new(0.08f, 0.1f * MathF.Sin(time * MathF.Tau / 6), 0),
            Smile = 0.6f,
            LeftFoot = new(new(-0.12f, -0.27f, 0.16f + swing), 0.1f, -0.1f),
            RightFoot = new(new(0.12f, -0.27f, 0.16f - swing), 0.1f, 0.1f),
            LeftHand = new(new(-0.03f, 0.72f, 0.27f), new(0.3f, 0.5f, 1), 0.3f),
            RightHand = new(new(0.07f, 0.68f, 0.2f), new(-0.1f, 0.5f, 1), 0.3f),
        };
    });
}
