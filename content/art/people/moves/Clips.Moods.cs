/*
 * Supplies the clips with which people greet, cheer, scold, search and sulk. Some compute each
 * pose from sine waves of the time, others run through keys that start and end in Stand and pass
 * through a shared base pose such as Fists or Peering. Hail and Applause take their poses from
 * Wave and Clap, and Scold takes its length from Angry. Static fields are initialised from top to
 * bottom, so whatever a later initialiser reads at once, such as Fists or Clap, has to stay above
 * it.
 */
namespace Content.Art.People;

// What people show each other.
public static partial class Clips
{
    public static readonly Clip Wave = new(1.4f, true, time =>
    {
        // The hand swings twice in the 1.4 seconds, the body leans once, and Squash runs through
        // four rounds. These periods all fit the length a whole number of times, so the pose at
        // 1.4 is the pose at 0; another length needs other periods.
        var swing = MathF.Sin(time / 0.7f * MathF.Tau);
        var slow = MathF.Sin(time / 1.4f * MathF.Tau);
        return Stand with
        {
            Hips = new(-0.03f, -0.015f + 0.012f * MathF.Abs(swing), 0),
            HipsTurn = new(0, 0, -0.05f),
            Squash = 0.012f * MathF.Cos(time / 0.35f * MathF.Tau),
            Bend = new(-0.05f, -0.05f, 0.14f + 0.03f * slow),
            Head = new(-0.08f, 0.05f, 0.1f + 0.04f * slow),
            Smile = 0.8f,
            Mouth = 0.7f,
            LeftHand = new(new(-0.25f, 0.69f, 0.05f), new(0.4f, 0, 1), 0.1f),
            RightHand = new(new(0.36f + 0.07f * swing, 1.25f - 0.015f * MathF.Abs(swing), 0.1f), new(-1, 0.5f * swing, 0), 0.7f),
        };
    });

    /// <summary>From the saddle, over the brim of any hat, with the face turned to whoever stands on the right.</summary>
    public static readonly Clip Hail = new(1.4f, true, time =>
    {
        var swing = MathF.Sin(time / 0.7f * MathF.Tau);
        // Hips, Squash, smile and left hand come from Wave; only what differs in the saddle is
        // replaced. The length has to stay in step with Wave's 1.4 seconds, or the borrowed parts
        // jump at the seam.
        return Wave.At(time) with
        {
            Bend = new(-0.12f, 0.15f, 0.05f + 0.04f * swing),
            Head = new(-0.4f, 0.75f, 0.05f * swing),
            RightHand = new(new(0.24f, 1.25f - 0.03f * MathF.Abs(swing), 0.46f + 0.14f * swing), new(0, 0.5f * swing, 1), 0.7f),
        };
    });

    public static readonly Clip Clap = new(0.8f, true, time =>
    {
        // 1 with the hands widest apart, 0 when they meet, which is at 0.2 and 0.6. The square
        // keeps them longer near each other: at 0.1 the cosine is 0 and open is only 0.25, so
        // three quarters of the way is done.
        var open = MathF.Pow(0.5f + 0.5f * MathF.Cos(time / 0.4f * MathF.Tau), 2);
        // Half as fast as the claps: it is 1 at the first and -1 at the second, so the body rocks
        // to the other side each time. Blink follows only its positive half, so the eyes close at
        // every other clap.
        var bob = MathF.Sin(time / 0.8f * MathF.Tau);
        return Stand with
        {
            Hips = new(0.02f * bob, -0.03f + 0.025f * open, 0),
            HipsTurn = new(0, 0, 0.04f * bob),
            Squash = 0.015f - 0.03f * open,
            Bend = new(-0.06f, 0, -0.04f * bob),
            Head = new(-0.08f, 0, 0.1f * bob),
            Smile = 0.9f,
            Mouth = 0.6f,
            Blink = 0.9f * Gait.Share(bob, 0.2f, 0.7f),
            LeftHand = new(new(-0.035f - 0.13f * open, 0.93f, 0.29f), new(0.15f, 1, -0.2f), 0.35f),
            RightHand = new(new(0.035f + 0.13f * open, 0.93f, 0.29f), new(-0.15f, 1, -0.2f), 0.35f),
        };
    });

    /// <summary>A little hop with the face turned up to the player.</summary>
    public static readonly Clip Beam = new(0.9f, false, time =>
    {
        // 0 until 0.2 and again from 0.65, with the top about halfway, near 0.425. The rest of the
        // 0.9 seconds shows the beaming face on the ground.
        var hop = MathF.Sin(Gait.Share(time, 0.2f, 0.65f) * MathF.PI);
        var face = Stand with { Squash = -0.03f * hop, Bend = new(-0.14f, 0, 0), Head = new(-0.3f, 0, 0.15f), Smile = 1, Mouth = 0.8f };
        return face.Arms(0.26f + 0.1f * hop, 0.7f + 0.3f * hop, 0.08f).Moved(new(0, 0.14f * hop, 0));
    });

    /// <summary>
    /// Three rounds of Clap at 0.8 seconds each, so it stops with the hands apart, as it began.
    /// </summary>
    public static readonly Clip Applause = new(2.4f, false, Clap.At);

    /// <summary>
    /// The right foot stands a little forward here, where the stamp in Angry ends. The key at 0.25
    /// therefore puts it back to its place in Stand; it rises to 0.17 at 0.5 and lands at 0.62.
    /// </summary>
    private static readonly Pose Fists = (Stand with
    {
        Hips = new(0, -0.03f, 0),
        RightFoot = new(new(0.13f, 0, 0.05f), 0, 0.2f),
        Bend = new(0.12f, 0, 0),
        Head = new(0.12f, 0, 0),
        Frown = 1,
        Smile = -1,
        Mouth = 0.1f,
    }).Arms(0.25f, 0.76f, 0.05f, 0.5f);

    /// <summary>Draws breath, stamps the right foot and shakes the head.</summary>
    public static readonly Clip Angry = new(false,
    [
        (0, Stand),
        (0.25f, Fists with { Hips = new(0, -0.08f, 0), Squash = 0.04f, RightFoot = Stand.RightFoot }),
        (0.5f, Fists with
        {
            Hips = new(-0.04f, 0.01f, 0), HipsTurn = new(0, 0, 0.12f), Squash = -0.04f, RightFoot = new(new(0.13f, 0.17f, 0.06f), -0.2f, 0.2f),
            Head = new(0, -0.35f, 0), Mouth = 0.4f,
        }),
        (0.62f, Fists with { Hips = new(0.02f, -0.09f, 0), Squash = 0.07f, Head = new(0.25f, 0, 0), Mouth = 0.25f }),
        (0.8f, Fists with { Head = new(0.1f, 0.4f, 0) }),
        (1.0f, Fists with { Head = new(0.1f, -0.4f, 0), Mouth = 0.3f }),
        (1.2f, Fists with { Head = new(0.1f, 0.35f, 0) }),
        (1.8f, Stand),
    ]);

    /// <summary>Scolds from the saddle, with a raised fist.</summary>
    public static readonly Clip Scold = new(Angry.Length, false, time =>
    {
        var shake = MathF.Sin(time / 0.3f * MathF.Tau);
        // The weight blends from Stand into the scolding by 0.25 and back between 1.5 and 1.8, the
        // time of Angry's last key. These numbers don't follow if that key moves.
        return Pose.Mix(Stand, Fists with
        {
            Bend = new(0, 0.15f, 0.05f),
            Head = new(-0.3f, 0.7f + 0.12f * shake, 0),
            Mouth = 0.25f + 0.15f * shake,
            RightHand = new(new(0.24f, 1.2f + 0.1f * shake, 0.46f), new(0, 1, 0.3f), 0.6f),
        }, Gait.Share(time, 0, 0.25f) * (1 - Gait.Share(time, 1.5f, 1.8f)));
    });

    private static readonly Pose Peering = Stand with
    {
        Hips = new(0, -0.04f, 0.02f),
        Bend = new(0.12f, 0, 0),
        LeftHand = new(new(-0.2f, 0.73f, 0.03f), new(1, 0.3f, 0.5f), 0.9f),
        RightHand = new(new(0.17f, 1.26f, 0.23f), new(-0.3f, 0.2f, -1), 0.8f),
    };

    /// <summary>Shades the eyes with a hand and searches on the left and on the right.</summary>
    public static readonly Clip LookAround = new(false,
    [
        (0, Stand),
        (0.4f, Peering with { Squash = 0.02f }),
        (0.9f, Toward(-1, 0.4f, 0.5f)),
        (1.3f, Toward(-1, 0.45f, 0.55f)),
        (1.6f, Peering with { Squash = 0.02f, Blink = 1 }),
        (1.95f, Toward(1, 0.4f, 0.5f)),
        (2.4f, Toward(1, 0.45f, 0.55f)),
        (3, Stand),
    ]);

    /// <summary>Hands on the hips, a shaking head and a tapping foot.</summary>
    public static readonly Clip Dissatisfied = new(2.4f, false, time =>
    {
        // Only the positive half of the sine counts: the toes rise and fall for 0.2 seconds, then
        // rest on the ground for 0.2.
        var tap = MathF.Max(0, MathF.Sin(time / 0.4f * MathF.Tau));
        return Pose.Mix(Stand, Stand with
        {
            Hips = new(-0.05f, -0.015f, 0),
            HipsTurn = new(0, 0.1f, -0.08f),
            RightFoot = new(new(0.16f, 0, 0.06f), -0.35f * tap, 0.35f),
            Bend = new(-0.03f, 0, 0.1f),
            Head = new(0.08f, 0.3f * MathF.Sin(time / 0.8f * MathF.Tau), 0.05f),
            Frown = 0.7f,
            Smile = -0.9f,
            Blink = 0.3f,
            LeftHand = new(new(-0.2f, 0.72f, 0.03f), new(1, 0.3f, 0.4f), 0.9f),
            RightHand = new(new(0.2f, 0.72f, 0.03f), new(-1, 0.3f, 0.4f), 0.9f),
        }, Gait.Share(time, 0, 0.4f) * (1 - Gait.Share(time, 2, 2.4f)));
    });

    /// <summary>
    /// Side is -1 for the left and 1 for the right, and flips every sideways part. Toward(-1, 0.4f,
    /// 0.5f) turns the bend by -0.4 and the head by -0.5; the hands stay as in Peering.
    /// </summary>
    private static Pose Toward(int side, float bend, float head) => Peering with
    {
        Hips = new(0.04f * side, -0.02f, 0.02f),
        HipsTurn = new(0, 0.15f * side, 0.04f * side),
        Bend = new(0.1f, bend * side, -0.06f * side),
        Head = new(0, head * side, 0),
    };
}
