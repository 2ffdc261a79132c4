namespace Content.Art.People;

// Falling over, and getting up as if nothing had happened.
public static partial class Clips
{
    private static readonly Pose Sitting = (Stand with
    {
        Hips = new(0, -0.49f, -0.28f),
        HipsTurn = new(-0.3f, 0, 0),
        Bend = new(0.1f, 0, 0),
        Head = new(0.1f, 0, 0),
        Smile = -0.5f,
        LeftFoot = new(new(-0.2f, 0.02f, 0.2f), -1.1f, -0.3f, 0.3f),
        RightFoot = new(new(0.2f, 0.02f, 0.2f), -1.1f, 0.3f, 0.3f),
    }).Arms(0.28f, 0.66f, -0.14f, 0.2f);

    /// <summary>Loses the balance, rows with the arms, lands on the behind and sees stars.</summary>
    public static readonly Clip Fall = new(false,
    [
        (0, Stand),
        (0.18f, (Stand with { Hips = new(0, -0.05f, 0.05f), Bend = new(0.25f, 0, 0), Head = new(-0.2f, 0, 0), Mouth = 0.8f, Smile = -0.6f }).Arms(0.38f, 0.95f, 0.2f, 0.6f)),
        (0.38f, (Stand with
        {
            Hips = new(0, -0.02f, -0.12f), HipsTurn = new(-0.35f, 0, 0), Squash = -0.05f,
            LeftFoot = new(new(-0.12f, 0, 0), -0.3f), RightFoot = new(new(0.13f, 0.16f, 0.28f), -0.6f),
            Bend = new(-0.2f, 0, 0), Head = new(0.3f, 0, 0), Mouth = 1, Smile = -0.8f,
        }).Arms(0.42f, 1.2f, 0, 0.8f)),
        (0.62f, Sitting with
        {
            Hips = new(0, -0.5f, -0.3f), Squash = 0.1f,
            LeftFoot = new(new(-0.17f, 0.36f, 0.12f), -1.2f, -0.2f, 0.2f), RightFoot = new(new(0.17f, 0.42f, 0.1f), -1.2f, 0.2f, 0.2f),
            Bend = new(0.35f, 0, 0), Head = new(0.15f, 0, 0), Blink = 1, Frown = 0.6f, Smile = -1, Mouth = 0.3f,
        }),
        (0.82f, Sitting with { Hips = new(0, -0.45f, -0.28f), Squash = -0.04f, Head = new(-0.05f, 0, 0.1f), Blink = 1, Smile = -0.8f }),
        (1.0f, Sitting with { Squash = 0.02f, Head = new(0.1f, 0.2f, 0.2f), Blink = 0.5f }),
        (1.35f, Sitting with { Bend = new(0.12f, 0, -0.05f), Head = new(0.15f, -0.2f, -0.2f), Blink = 0.6f }),
        (1.7f, Sitting with { Head = new(0.05f, 0.15f, 0.15f), Blink = 0.4f }),
        (2, Sitting),
    ], new(0.6f, "OnFell"), new(1.98f, "OnFellEnd"));

    private static readonly Pose Winner = Stand with
    {
        Hips = new(0, -0.03f, 0),
        LeftFoot = new(new(-0.17f, 0, 0), 0, -0.35f),
        RightFoot = new(new(0.17f, 0, 0), 0, 0.35f),
        Bend = new(-0.18f, 0, 0),
        Head = new(-0.12f, 0, 0),
        Smile = 1,
        Mouth = 0.8f,
        LeftHand = new(new(-0.2f, 0.73f, 0.03f), new(1, 0.3f, 0.4f), 0.9f),
        RightHand = new(new(0.34f, 1.3f, 0.06f), new(-1, 0, 0.3f), 0.5f),
    };

    /// <summary>Rolls forward onto the feet, jumps up and takes the applause.</summary>
    public static readonly Clip StandUp = new(false,
    [
        (0, Sitting),
        (0.25f, Sitting with
        {
            Hips = new(0, -0.47f, -0.34f), HipsTurn = new(-0.55f, 0, 0), Squash = -0.02f, Frown = 0.5f,
            LeftFoot = new(new(-0.16f, 0.2f, 0.05f), -0.8f, -0.2f, 0.3f), RightFoot = new(new(0.16f, 0.2f, 0.05f), -0.8f, 0.2f, 0.3f),
        }),
        (0.55f, (Stand with
        {
            Hips = new(0, -0.32f, -0.06f), HipsTurn = new(0.35f, 0, 0), Squash = 0.08f, Bend = new(0.4f, 0, 0), Head = new(-0.4f, 0, 0), Frown = 0.8f,
        }).Arms(0.24f, 0.7f, 0.22f)),
        (0.8f, Winner with
        {
            Hips = new(0, 0.13f, 0), Squash = -0.08f,
            LeftFoot = new(new(-0.15f, 0.15f, -0.04f), 0.6f, -0.3f), RightFoot = new(new(0.15f, 0.15f, -0.04f), 0.6f, 0.3f),
        }),
        (0.98f, Winner with { Hips = new(0, -0.1f, 0), Squash = 0.08f, Bend = Vector3.Zero }),
        (1.15f, Winner with { Squash = -0.02f }),
        (1.5f, Winner with { Bend = new(-0.15f, 0.2f, 0), Head = new(-0.1f, 0.3f, 0.1f) }),
        (1.85f, Winner with { Bend = new(-0.15f, -0.2f, 0), Head = new(-0.1f, -0.3f, -0.1f), Blink = 1 }),
        (2.2f, Winner),
        (2.7f, Stand),
    ], new(0.8f, "OnVictoryStarted"), new(1.8f, "OnVictoryMiddle"), new(2.65f, "OnVictoryEnded"));
}
