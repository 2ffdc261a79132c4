namespace Content.Art.People;

// Work from the saddle, with tools on long poles. He turns to what he does it to.
public static partial class Clips
{
    /// <summary>Radians, as far as somebody turns in the saddle.</summary>
    public const float Twist = 1.3f;

    /// <summary>Scrubs with long strokes.</summary>
    public static readonly Clip BrushFromSaddle = new(1.1f, true, time =>
    {
        var (side, far) = MathF.SinCos(time / 1.1f * MathF.Tau);
        return Pole(new(0.06f + 0.05f * side, 0.95f, 0.33f + 0.1f * far), new(0.12f * side, -0.6f, 1), Stand with
        {
            Bend = new(0.18f + 0.1f * far, 0.06f * side, 0),
            Head = new(0.05f, 0, 0),
            Smile = 0.5f,
        });
    });

    private static readonly Pose PoleUp = Pole(new(0.06f, 1.25f, 0.26f), new(0, -0.45f, 1), Stand with { Bend = new(0.1f, 0, 0), Smile = 0.3f });

    /// <summary>Presses something down and lets it come up again.</summary>
    public static readonly Clip PumpFromSaddle = new(true,
    [
        (0, PoleUp),
        (0.42f, Pole(new(0.06f, 1.12f, 0.3f), new(0, -0.7f, 1), Stand with { Bend = new(0.45f, 0, 0), Blink = 0.9f, Smile = -0.3f })),
        (0.9f, PoleUp),
    ]);

    private static readonly Pose PoleOnHoof = Pole(new(0.06f, 0.8f, 0.38f), new(0, -0.75f, 1), Stand with { Bend = new(0.5f, 0, 0), Blink = 0.7f });

    /// <summary>Strikes something down there, in the time of <see cref="Hammer"/>.</summary>
    public static readonly Clip HammerFromSaddle = new(true,
    [
        (0, PoleOnHoof with { Blink = 0 }),
        (0.3f, Pole(new(0.08f, 1.05f, 0.32f), new(0, -0.1f, 1), Stand with { Bend = new(0.2f, 0, 0) })),
        (HammerBlow, PoleOnHoof),
        (0.55f, PoleOnHoof with { Blink = 0 }),
    ]);

    private static readonly Pose PoleReady = Pole(new(0.1f, 0.95f, 0.3f), new(0.15f, 0.5f, 0.8f), Stand with { Bend = new(0.1f, 0, 0) });

    /// <summary>Swings a long axe up and down beside the horse, in the time of <see cref="Swing"/>.</summary>
    public static readonly Clip SwingFromSaddle = new(true,
    [
        (0, PoleReady),
        (0.3f, Pole(new(0.2f, 1.35f, 0.05f), new(0.35f, 0.9f, -0.3f), Stand with { Bend = new(-0.2f, 0.3f, 0), Head = new(0.15f, -0.3f, 0), Frown = 0.6f })),
        (0.45f, Pole(new(0.02f, 0.85f, 0.42f), new(0, -0.5f, 1), Stand with { Bend = new(0.5f, -0.15f, 0), Head = new(-0.1f, 0.1f, 0), Frown = 1, Mouth = 0.4f })),
        (0.56f, Pole(new(0.04f, 0.9f, 0.4f), new(0, -0.3f, 1), Stand with { Bend = new(0.35f, -0.1f, 0), Frown = 0.6f })),
        (0.8f, PoleReady),
    ]);

    /// <summary>Both hands on a pole, the left one at its end.</summary>
    private static Pose Pole(Vector3 hand, Vector3 toward, Pose pose)
    {
        toward = Vector3.Normalize(toward);
        return pose with { RightHand = new(hand, toward, 0.4f), LeftHand = new(hand - toward * 0.22f + new Vector3(-0.06f, 0, 0), toward, 0.4f) };
    }
}
