/*
 * Holds the clips for axe, lever, brush, hammer and notebook. Most blend between keys built on a
 * base pose, which has to be initialised above the clip that reads it, while Brush and TakeNotes
 * compute their poses from the time. Axe and Lever set both hands last, over whatever body pose
 * they are given, so that the hands keep their grip on the tool. Game events are tied to the times
 * of the keys: OnAttackHit comes at 0.45, just before the strike at 0.46, so the two have to be
 * moved together.
 */
namespace Content.Art.People;

// Work with tools.
public static partial class Clips
{
    /// <summary>
    /// The stance from which Swing starts and to which it returns. Its other keys are built on it
    /// too, so a foot that they don't mention stays planted here.
    /// </summary>
    private static readonly Pose Ready = Axe(new(0.1f, 0.8f, 0.27f), new(0.2f, 0.85f, 0.4f), Stand with
    {
        LeftFoot = new(new(-0.13f, 0, 0.13f), 0, -0.1f),
        RightFoot = new(new(0.15f, 0, -0.12f), 0, 0.5f),
        Hips = new(0, -0.04f, 0),
    });

    /// <summary>Winds up over the right shoulder, strikes with the whole body and rebounds.</summary>
    public static readonly Clip Swing = new(true,
    [
        (0, Ready),
        (0.26f, Axe(new(0.23f, 1.0f, 0.13f), new(0.55f, 0.75f, -0.55f), Ready with
        {
            Hips = new(0.05f, -0.02f, -0.05f), HipsTurn = new(-0.05f, 0.35f, 0), Squash = -0.035f,
            Bend = new(-0.15f, 0.75f, -0.1f), Head = new(0.05f, -0.85f, 0), Frown = 0.5f,
        })),
        (0.34f, Axe(new(0.24f, 1.02f, 0.11f), new(0.6f, 0.6f, -0.75f), Ready with
        {
            Hips = new(0.06f, -0.02f, -0.06f), HipsTurn = new(-0.05f, 0.4f, 0), Squash = -0.045f,
            Bend = new(-0.17f, 0.85f, -0.1f), Head = new(0.05f, -0.95f, 0), Frown = 0.7f, Blink = 0.3f,
        })),
        (0.46f, Axe(new(0.02f, 0.79f, 0.36f), new(-0.1f, 0.15f, 1), Ready with
        {
            Hips = new(-0.03f, -0.1f, 0.06f), HipsTurn = new(0.12f, -0.25f, 0), Squash = 0.05f, RightFoot = new(new(0.15f, 0, -0.12f), 0.5f, 0.3f),
            Bend = new(0.25f, -0.45f, 0.05f), Head = new(-0.1f, 0.4f, 0), Frown = 1, Blink = 0.8f, Mouth = 0.4f,
        })),
        (0.56f, Axe(new(0.05f, 0.82f, 0.33f), new(0.15f, 0.35f, 1), Ready with
        {
            Hips = new(-0.02f, -0.08f, 0.04f), HipsTurn = new(0.08f, -0.15f, 0), Squash = -0.01f, RightFoot = new(new(0.15f, 0, -0.12f), 0.35f, 0.35f),
            Bend = new(0.18f, -0.2f, 0), Head = new(-0.05f, 0.2f, 0), Frown = 0.6f,
        })),
        (0.8f, Ready),
    ], new(0.02f, "OnAttackStart"), new(0.45f, "OnAttackHit"), new(0.78f, "OnAttackEnd"));

    /// <summary>The stroke of somebody whose blows do no harm.</summary>
    public static readonly Clip Hit = new(Swing.Length, true, Swing.At, new ClipEvent(0.45f, "OnHit"));

    /// <summary>
    /// The bar is at its highest, 1.03. Pump passes this pose through Lever again at 0.72, which
    /// replaces the hands and leaves the feet where they are.
    /// </summary>
    private static readonly Pose LeverUp = Lever(1.03f, Stand with
    {
        LeftFoot = new(new(-0.14f, 0, 0.06f), 0, -0.2f),
        RightFoot = new(new(0.14f, 0, -0.08f), 0, 0.3f),
        Hips = new(0, -0.01f, 0.02f),
        Squash = -0.03f,
        Bend = new(-0.05f, 0, 0),
        Head = new(-0.1f, 0, 0),
    });

    /// <summary>
    /// Down in 0.42 seconds and up in 0.48. It starts and ends with the same pose, so it can be
    /// repeated without a jump.
    /// </summary>
    public static readonly Clip Pump = new(true,
    [
        (0, LeverUp),
        (0.42f, Lever(0.72f, LeverUp with
        {
            Hips = new(0, -0.15f, -0.03f), HipsTurn = new(0.1f, 0, 0), Squash = 0.05f, Bend = new(0.35f, 0, 0), Head = new(-0.15f, 0, 0), Blink = 0.9f, Smile = -0.3f,
        })),
        (0.9f, LeverUp),
    ]);

    public static readonly Clip Brush = new(1.3f, true, time =>
    {
        // The hand is lowest when up is 1, since its height is 0.98 - 0.12 * up. It starts on the
        // right at x 0.2, is down at 0.86 after a quarter, reaches x 0 at half time, where it is
        // also drawn 0.05 nearer to the body, and comes back over the top at 1.1.
        var (up, far) = MathF.SinCos(time / 1.3f * MathF.Tau); // round strokes
        return Stand with
        {
            LeftFoot = new(new(-0.14f, 0, 0.04f), 0, -0.2f),
            RightFoot = new(new(0.14f, 0, -0.04f), 0.15f + 0.15f * far, 0.2f),
            Hips = new(0.03f * far, -0.03f + 0.01f * far, 0.03f),
            HipsTurn = new(0, -0.12f * far, 0.04f * far),
            Bend = new(0.08f, -0.12f * far, -0.1f * far),
            Head = new(-0.05f, 0.15f * far, -0.1f),
            Smile = 0.5f,
            Blink = 0.25f,
            LeftHand = new(new(-0.2f, 0.98f, 0.33f), new(0.5f, 1, 0)),
            RightHand = new(new(0.1f + 0.1f * far, 0.98f - 0.12f * up, 0.35f - 0.05f * MathF.Max(0, -far)), new(-1, 0.2f, 0), 0.4f),
        };
    });

    /// <summary>Seconds into <see cref="Hammer"/> at which it strikes.</summary>
    public const float HammerBlow = 0.42f;

    /// <summary>
    /// The moment of the blow, with the eyes nearly shut. Hammer shows it at HammerBlow and opens
    /// the eyes in the keys at both ends, which are otherwise this same pose, so that the hammer
    /// rests on the work between two blows.
    /// </summary>
    private static readonly Pose HammerDown = Stand with
    {
        LeftFoot = new(new(-0.16f, 0, 0.08f), 0, -0.2f),
        RightFoot = new(new(0.16f, 0, -0.08f), 0, 0.3f),
        Hips = new(0, -0.1f, -0.02f),
        Squash = 0.04f,
        Bend = new(0.3f, -0.15f, 0),
        Head = new(0.05f, 0.1f, 0),
        Blink = 0.7f,
        LeftHand = new(new(-0.16f, 0.82f, 0.32f), new(0.5f, 1, 0)),
        RightHand = new(new(0.12f, 0.86f, 0.34f), new(-0.1f, 0.2f, 1), 0.2f),
    };

    /// <summary>Steadies something at the height of his hips with the left hand, and strikes it with the right.</summary>
    public static readonly Clip Hammer = new(true,
    [
        (0, HammerDown with { Blink = 0 }),
        (0.3f, HammerDown with
        {
            Hips = new(0, -0.04f, -0.02f), Squash = -0.03f, Bend = new(0.1f, 0.2f, 0), Blink = 0, RightHand = new(new(0.3f, 1.24f, 0.1f), new(0.1f, 1, -0.6f), 0.7f),
        }),
        (HammerBlow, HammerDown),
        (0.55f, HammerDown with { Blink = 0 }),
    ]);

    /// <summary>Writes into a notebook in the left hand, looks up and thinks, and writes on.</summary>
    public static readonly Clip TakeNotes = new(3.2f, false, time =>
    {
        // 0 while he writes, 1 from 1.6 to 2 while he thinks. It lifts the head from 0.32 to -0.1,
        // turns it aside and takes the right hand off the page.
        var thinks = Gait.Share(time, 1.3f, 1.6f) * (1 - Gait.Share(time, 2, 2.25f));
        // A slow drift across the page, x from 0 to 0.06, with a quick scribble of about five
        // strokes a second on top.
        var writing = new Vector3(0.03f + 0.03f * MathF.Sin(time * 5), 0.97f + 0.008f * MathF.Sin(time * 31), 0.26f);
        // The weight is 0 at both ends, so the clip starts and ends in Stand, wherever the writing
        // hand would be at that time.
        return Pose.Mix(Stand, Stand with
        {
            Hips = new(0.02f, -0.015f, 0),
            Bend = new(0.08f - 0.1f * thinks, -0.08f, 0.04f * thinks),
            Head = new(0.32f - 0.42f * thinks, -0.1f + 0.35f * thinks, 0.12f * thinks),
            Smile = -0.2f * thinks,
            LeftHand = new(new(-0.1f, 0.9f, 0.25f), new(-0.2f, 0.75f, 0.6f), 0.2f),
            RightHand = new(Vector3.Lerp(writing, new(0.12f, 1.08f, 0.24f), thinks), new(-0.5f, 0.8f, 0.3f), 0.3f),
        }, Gait.Share(time, 0, 0.4f) * (1 - Gait.Share(time, 2.8f, 3.2f)));
    });

    /// <summary>Both hands on one handle, the right one nearer to its head.</summary>
    private static Pose Axe(Vector3 hand, Vector3 handle, Pose pose)
    {
        // Callers give only a direction, of any length but zero. Without this the gap between the
        // hands would change from key to key: (0.6, 0.6, -0.75) is 1.13 long and would make 0.147
        // of the 0.13 below.
        handle = Vector3.Normalize(handle);
        return pose with { RightHand = new(hand, handle, 0.3f), LeftHand = new(hand - handle * 0.13f, handle, 0.2f) };
    }

    /// <summary>Both hands on a level bar in front of the chest.</summary>
    private static Pose Lever(float height, Pose pose) => pose with
    {
        LeftHand = new(new(-0.07f, height, 0.34f), Vector3.UnitX, 0.2f),
        RightHand = new(new(0.07f, height, 0.34f), -Vector3.UnitX, 0.2f),
    };
}
