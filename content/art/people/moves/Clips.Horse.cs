namespace Content.Art.People;

// On and off a horse, from its left side. The keys are seen from the mount point, where the person looks the same way as the horse.
public static partial class Clips
{
    /// <summary>The seat, seen from the mount point.</summary>
    public static readonly Vector3 Saddle = new(0.72f, 1.5f, 0);

    private const float Lands = 0.98f; // seconds after which he sits

    private static readonly Pose Seated = Gait.Ride(0, 0).Moved(Saddle);

    /// <summary>Crouches, leaps with both hands on the saddle, swings the right leg over and lands in the seat.</summary>
    public static readonly Clip GetOn = Carried(time => Saddle * Gait.Share(time, 0.4f, 0.95f),
    [
        (0, Stand),
        (0.26f, (Stand with
        {
            Hips = new(0, -0.17f, 0), HipsTurn = new(0.2f, 0.8f, 0), Squash = 0.06f, Bend = new(0.3f, 0.2f, 0), Head = new(-0.5f, 0.2f, 0),
            LeftFoot = new(new(-0.08f, 0, 0.08f), 0, 0.7f), RightFoot = new(new(0.06f, 0, -0.1f), 0, 0.7f),
        }).Arms(0.3f, 0.75f, -0.15f)),
        (0.5f, Hold(Stand with
        {
            Hips = new(0.16f, 0.5f, 0), HipsTurn = new(0.15f, 0.9f, 0), Squash = -0.08f, Head = new(-0.2f, 0, 0), Mouth = 0.5f,
            LeftFoot = new(new(0.06f, 0.42f, 0.1f), 0.9f, 0.8f), RightFoot = new(new(0.02f, 0.4f, -0.12f), 0.9f, 0.8f),
        })),
        (0.7f, Hold(Stand with
        {
            Hips = new(0.42f, 1.06f, 0), HipsTurn = new(0.45f, 0.5f, 0.35f), Squash = -0.04f, Bend = new(0.15f, 0, -0.1f), Mouth = 0.7f, Smile = 0.5f,
            LeftFoot = new(new(0.3f, 1.12f, 0.02f), 0.7f, 0.4f), RightFoot = new(new(0.75f, 1.6f, -0.5f), 0.8f, 0.6f),
        })),
        (0.84f, (Seated with
        {
            Hips = Seated.Hips + new Vector3(-0.02f, 0.16f, 0), HipsTurn = new(0.15f, 0.1f, 0.05f), Smile = 0.8f, Mouth = 0.5f,
            RightFoot = new(new(1.14f, 1.32f, -0.1f), 0.2f, 0.5f, 0.8f),
        }).Arms(0.33f, 1.0f, 0.15f, 0.6f)),
        (Lands, (Seated with { Hips = Seated.Hips - new Vector3(0, 0.05f, 0), Squash = 0.08f, Smile = 1, Mouth = 0.3f, Blink = 1 }).Arms(0.31f, 0.81f, 0.14f, 0.5f)),
        (1.14f, Seated with { Hips = Seated.Hips + new Vector3(0, 0.03f, 0), Squash = -0.03f, Smile = 0.8f }),
        (1.35f, Seated),
    ], new(Lands, "OnGetOnHorse")); // he can ride from there on, while he still finds his seat

    /// <summary>Swings the right leg back over the horse and hops down to the mount point.</summary>
    public static readonly Clip GetOff = Carried(time => Saddle * (1 - Gait.Share(time, 0.25f, 0.8f)),
    [
        (0, Seated),
        (0.2f, Hold(Seated with { Hips = Seated.Hips - new Vector3(0, 0.03f, 0), HipsTurn = new(0.25f, 0, 0), Squash = 0.05f, Bend = new(0.2f, 0, 0) })),
        (0.42f, Hold(Seated with
        {
            Hips = new(0.45f, 1.08f, 0), HipsTurn = new(0.45f, 0.5f, 0.3f), Squash = -0.03f, Bend = new(0.1f, 0, 0),
            LeftFoot = new(new(0.3f, 1.1f, 0), 0.5f, 0.3f), RightFoot = new(new(0.75f, 1.6f, -0.48f), 0.8f, 0.5f),
        })),
        (0.62f, (Stand with
        {
            Hips = new(0.1f, 0.55f, 0), HipsTurn = new(0, 0.2f, 0), Squash = -0.07f, Head = new(0.2f, 0, 0), Mouth = 0.6f, Smile = 0.5f,
            LeftFoot = new(new(0, 0.42f, 0.05f), 0.5f), RightFoot = new(new(0.24f, 0.5f, -0.08f), 0.7f),
        }).Arms(0.38f, 1.1f, 0.05f, 0.8f)),
        (0.82f, (Stand with
        {
            Hips = new(0, -0.2f, 0), HipsTurn = new(0.2f, 0, 0), Squash = 0.1f, Bend = new(0.3f, 0, 0), Head = new(-0.25f, 0, 0), Blink = 1,
        }).Arms(0.34f, 0.8f, 0.1f, 0.5f)),
        (1.02f, Stand with { Squash = -0.025f, Smile = 0.6f }),
        (1.2f, Stand),
    ], IsDown);

    /// <summary>Gets off to the other side.</summary>
    public static readonly Clip GetOffRight = new(GetOff.Length, false, time => GetOff.At(time).Mirrored, IsDown);

    /// <summary>Kneels before somebody small and strokes it from the forehead to the neck.</summary>
    public static readonly Clip StrokeFoal = new(1.2f, true, time =>
    {
        var (up, far) = MathF.SinCos(time / 1.2f * MathF.Tau);
        return Stand with
        {
            Hips = new(0, -0.26f, 0.02f),
            HipsTurn = new(0.08f, 0, 0),
            LeftFoot = new(new(-0.13f, 0, 0.24f), 0, -0.15f, 0.1f),
            RightFoot = new(new(0.12f, 0.06f, -0.26f), 1.1f, 0.1f),
            Bend = new(0.16f, 0.05f * far, 0.04f * far),
            Head = new(-0.08f + 0.03f * up, 0, 0.12f + 0.05f * far),
            Smile = 1,
            Mouth = 0.3f,
            Blink = 0.3f + 0.2f * far,
            LeftHand = new(new(-0.17f, 0.74f, 0.24f), new(0.4f, 0.2f, 1), 0.4f),
            RightHand = new(new(0.1f, 0.9f + 0.05f * up, 0.4f + 0.06f * far), new(-0.6f, 0.2f, 1), 0.5f),
        };
    });

    private static ClipEvent IsDown => new(0.9f, "OnGetOffHorse"); // he can walk from there on, while he still straightens up

    /// <summary>A clip whose root travels. Its poses are given back as seen from there.</summary>
    private static Clip Carried(Func<float, Vector3> root, (float Time, Pose Pose)[] keys, ClipEvent end)
    {
        var clip = new Clip(false, keys);
        return new(clip.Length, false, time => clip.At(time).Moved(-root(time)) with { Root = root(time) - root(0) }, end);
    }

    /// <summary>Both hands on the saddle.</summary>
    private static Pose Hold(Pose pose) => pose with
    {
        LeftHand = new(pose.FromChest(Saddle + new Vector3(-0.1f, 0.08f, 0.2f)), new(0.3f, 0.3f, 1), 0.4f),
        RightHand = new(pose.FromChest(Saddle + new Vector3(-0.14f, 0.06f, -0.14f)), new(0, 0.3f, 1), 0.4f),
    };
}
