using static System.MathF;
using static Content.Art.Horses.Bone;

namespace Content.Art.Horses;

// What a horse does while it is shod, bathed and spoilt.
public static partial class Clips
{
    /// <summary>Holds its right forefoot out to the farrier, with its weight on the other side, and watches what he does to it.</summary>
    public static readonly Clip GiveHoof = Make(nameof(Cues.GiveHoof), 3, true, (pose, t) =>
    {
        Breathe(pose, t);
        pose.Body += new Vector3(-0.06f, -0.02f, -0.06f);
        pose[Chest].Z = 0.06f;
        pose.Hoof[1] = new(0.1f, 0.52f + 0.01f * Wave(t * 2), 0.42f, 0.5f);
        pose[Neck1] = new(0.1f, -0.12f, 0);
        pose[Head] = new(0.15f + 0.04f * Wave(t), 0.3f, -0.12f);
        pose[EarL].X = pose[EarR].X = 0.3f;
        Swish(pose, t * 2, 0.3f);
        Blink(pose, Bump(t, 0.3f, 0.37f) + Bump(t, 0.8f, 0.87f));
    });

    /// <summary>Shows off what it has been given: steps high on the spot, with an arched neck and its tail in the air.</summary>
    public static readonly Clip Prance = Make(nameof(Cues.Prance), 1.7f, false, (pose, t) =>
    {
        var proud = Hold(t, 0, 0.15f, 0.82f, 1);
        var beat = Wave(t * 2.5f);
        for (var leg = 0; leg < 4; leg++)
        {
            var lift = proud * Max(leg is 0 or 3 ? beat : -beat, 0); // crosswise, as in a trot
            pose.Hoof[leg] = lift * (leg < 2 ? new Vector4(0, 0.42f, 0.08f, 1.5f) : new Vector4(0, 0.2f, 0.05f, 0.9f));
        }
        pose.Body.Y = 0.04f * proud * (Abs(beat) - 0.6f);
        pose[Neck1].X = -0.18f * proud;
        pose[Head] = proud * new Vector3(0.25f, 0.12f * beat, 0.1f * beat);
        pose[EarL].X = pose[EarR].X = 0.3f * proud;
        pose[Tail1].X = 0.7f * proud;
        Swish(pose, t * 2.5f, 0.4f * proud);
    });

    /// <summary>Sinks into a pool up to its withers, lolls there with its eyes shut, blows bubbles, and comes up again.</summary>
    public static readonly Clip Bathe = Make(nameof(Cues.Bathe), 5.5f, false, (pose, t) =>
    {
        const float Depth = 0.72f;
        var sunk = Hold(t, 0, 0.2f, 0.85f, 1);
        var bliss = Hold(t, 0.12f, 0.26f, 0.8f, 0.9f);
        var blowing = Bump(t, 0.52f, 0.8f);
        var down = Depth * sunk + 0.025f * bliss * Wave(t * 3);
        pose.Body.Y = -down;
        pose.Rock(0.12f * Bump(t, 0, 0.2f) - 0.16f * Bump(t, 0.83f, 1));
        for (var leg = 0; leg < 4; leg++) pose.Hoof[leg].Y = -down;
        pose[Neck1].X = -0.12f * bliss + 0.75f * blowing;
        pose[Neck2].X = 0.3f * blowing;
        pose[Head] = new(-0.3f * bliss - 0.3f * blowing, 0.2f * bliss * Wave(t * 1.5f), 0.16f * bliss * Wave(t * 1.5f));
        pose[Tail1].X = 0.9f * sunk; // it floats
        Droop(pose, bliss);
        Swish(pose, t * 3, 0.35f * sunk);
    });

    /// <summary>Kneels, lies down with its legs tucked in, turns its face up to the sun, and gets up forehand first.</summary>
    public static readonly Clip Sunbathe = Make(nameof(Cues.Sunbathe), 6, false, (pose, t) =>
    {
        const float Belly = 0.72f;
        var (front, hind) = (Hold(t, 0, 0.15f, 0.8f, 0.94f), Hold(t, 0.05f, 0.2f, 0.85f, 1));
        var bliss = Hold(t, 0.18f, 0.32f, 0.72f, 0.82f);
        Breathe(pose, t * 2);
        pose.Body.Y += 0.012f * bliss * Wave(t * 2) - Belly * hind;
        pose[Hips] = new(0.9f * (front - hind), 0, -0.14f * bliss);
        for (var leg = 0; leg < 4; leg++)
        {
            var outward = leg % 2 == 0 ? -1 : 1;
            pose.Hoof[leg] = leg < 2 ? front * new Vector4(0.08f * outward, 0.06f, -0.08f, 2) : hind * new Vector4(0.22f * outward, 0.08f, 0.05f, -0.9f);
        }
        pose[Neck1] = new(-0.6f * (front - hind) - 0.1f * bliss, -0.22f * bliss, 0);
        pose[Head] = bliss * new Vector3(-0.42f, -0.35f + 0.08f * Wave(t * 2), 0.1f);
        pose[Tail1].X = 0.75f * hind; // along the boards
        pose[Tail2].X = 0.35f * hind;
        Droop(pose, bliss);
        Swish(pose, t * 2, 0.2f * hind);
    });

    /// <summary>Eyes shut and ears hanging: nothing could be better.</summary>
    private static void Droop(Pose pose, float bliss)
    {
        pose[EarL].Z = 0.55f * bliss;
        pose[EarR].Z = -0.55f * bliss;
        Blink(pose, bliss);
    }
}
