using static System.MathF;
using static Content.Art.Horses.Bone;

namespace Content.Art.Horses;

/// <summary>All movements of the horse. The time in them runs from 0 to 1.</summary>
public static partial class Clips
{
    /// <summary>Fills a pose that is at rest for a time from 0 to 1.</summary>
    public delegate void Shape(Pose pose, float t);

    /// <summary>The share of a jump after which the horse is on the ground again.</summary>
    public const float Landing = 0.84f;

    public static readonly Clip Idle = Make("Idle", 6, true, (pose, t) =>
    {
        Breathe(pose, t * 2);
        pose.Body.X = 0.02f * Wave(t);
        pose[Hips].Z = 0.02f * Wave(t);
        pose[Neck1].X = 0.04f * Wave(t + 0.2f);
        pose[Head].Y = 0.10f * Wave(t);
        Swish(pose, t * 3, 0.5f * Bump(t, 0.1f, 0.7f));
        pose[EarL].Y = -0.9f * Bump(t, 0.30f, 0.40f);
        pose[EarR].Y = 0.9f * Bump(t, 0.62f, 0.75f);
        Blink(pose, Bump(t, 0.2f, 0.23f) + Bump(t, 0.7f, 0.73f));
    });

    public static readonly Clip LookAround = Make("LookAround", 8, true, (pose, t) =>
    {
        Breathe(pose, t * 3);
        var look = Bump(t, 0.05f, 0.45f) - Bump(t, 0.5f, 0.9f);
        pose[Neck1].Y = 0.25f * look;
        pose[Neck2].Y = 0.25f * look;
        pose[Head].Y = 0.35f * look;
        pose[Head].Z = -0.1f * look;
        pose[Neck1].X = -0.06f * Abs(look);
        pose[EarL].X = pose[EarR].X = 0.25f * Abs(look);
        var rest = Bump(t, 0.1f, 0.95f); // one hind leg, on its toe
        pose.Hoof[3] = new Vector4(0, 0.02f, 0.05f, 0.55f) * rest;
        pose[Hips].Z = -0.03f * rest;
        Swish(pose, t * 4, 0.3f);
        Blink(pose, Bump(t, 0.07f, 0.09f) + Bump(t, 0.47f, 0.5f) + Bump(t, 0.9f, 0.92f));
    });

    /// <summary>Is about to leap: sits back on its haunches with its ears pricked, and dances with its forelegs. All of it is seen from behind, too.</summary>
    public static readonly Clip Gather = Make(nameof(Cues.Gather), 1.2f, false, (pose, t) =>
    {
        float ready = Hold(t, 0, 0.1f, 0.8f, 1), beat = Wave(t * 4);
        pose.Rock(ready * (-0.26f - 0.1f * beat));
        pose.Body.Y = ready * (0.05f * Abs(beat) - 0.08f);
        pose[Neck1].X = -0.12f * ready;
        pose[Head].X = 0.22f * ready;
        pose[EarL].X = pose[EarR].X = 0.4f * ready;
        for (var leg = 0; leg < 2; leg++) pose.Hoof[leg] = ready * Max(leg == 0 ? beat : -beat, 0) * new Vector4(0, 0.4f, 0.05f, 1.5f);
        pose[Tail1].X = 0.8f * ready;
        Swish(pose, t * 3, 0.5f * ready);
    });

    /// <summary>The pose of a jump; whoever plays it lifts the horse between the two events.</summary>
    public static readonly Clip Jump = Make(nameof(Cues.Jump), 1.1f, false, (pose, t) =>
    {
        float rise = Bump(t, 0.02f, 0.54f), fly = Bump(t, 0.2f, 0.84f), fall = Bump(t, 0.5f, 0.98f);
        pose.Body.Y = 0.10f * rise - 0.05f * Bump(t, 0, 0.3f) - 0.06f * Bump(t, 0.78f, 1);
        pose.Rock(-0.45f * rise + 0.32f * fall);
        pose[Spine].X = pose[Chest].X = 0.07f * fly;
        pose[Neck1].X = 0.10f * rise + 0.25f * fly - 0.30f * fall;
        pose[Neck2].X = 0.10f * fly;
        pose[Head].X = 0.10f * rise - 0.15f * fly;
        pose[EarL].X = pose[EarR].X = 0.3f * (1 - fly);
        for (var leg = 0; leg < 4; leg++)
        {
            var s = t - leg % 2 * 0.025f; // never quite together
            pose.Hoof[leg] = leg < 2
                ? Keys(s, (0, default), (0.12f, new(0, 0.15f, 0, 0.6f)), (0.34f, new(0, 0.62f, -0.26f, 2.5f)), (0.62f, new(0, 0.56f, -0.24f, 2.4f)), (0.82f, new(0, 0, 0.38f, 0)), (0.97f, new(0, 0, -0.1f, 0.1f)), (1, default))
                : Keys(s, (0, default), (0.10f, new(0, 0, 0.30f, 0)), (0.30f, new(0, 0, -0.38f, 0.6f)), (0.45f, new(0, 0.16f, -0.70f, 1.5f)), (0.66f, new(0, 0.46f, -0.42f, 2.0f)), (0.86f, new(0, 0.22f, 0.20f, 0.9f)), (1, default));
        }
        pose[Tail1].X = 0.3f + 0.5f * fly;
        pose[Tail2].X = 0.3f * rise - 0.3f * fall;
    }, (0.3f, "TakeOff"), (Landing, "Land"));

    /// <summary>Enjoys being petted: leans into the hand with closed eyes, then tosses its head.</summary>
    public static readonly Clip Pet = Make(nameof(Cues.Pet), 2.6f, false, (pose, t) =>
    {
        Breathe(pose, t * 2);
        float enjoy = Hold(t, 0.02f, 0.2f, 0.6f, 0.74f), toss = Bump(t, 0.68f, 0.82f) + 0.7f * Bump(t, 0.8f, 0.94f);
        pose[Neck1].X = 0.22f * enjoy - 0.22f * toss;
        pose[Neck2].X = 0.12f * enjoy - 0.10f * toss;
        pose[Head] = new(0.10f * enjoy - 0.25f * toss, 0.12f * Wave(t * 3) * enjoy, 0.22f * enjoy);
        pose[Chest].Z = 0.03f * enjoy;
        pose[EarL] = new(-0.1f * enjoy, 0, 0.3f * enjoy);
        pose[EarR] = new(-0.1f * enjoy, 0, -0.3f * enjoy);
        pose[Jaw].X = 0.15f * toss;
        pose.Hoof[1] = new Vector4(0, 0.16f, 0.06f, 0.8f) * Bump(t, 0.7f, 0.9f); // a happy stamp
        Swish(pose, t * 3, 0.45f);
        Blink(pose, 0.85f * enjoy);
    }, (0.2f, "Enjoy"), (0.9f, "Stamp"));

    /// <summary>Is glad to see somebody: whinnies with its head up, nods and paws the ground.</summary>
    public static readonly Clip Greet = Make(nameof(Cues.Greet), 2, false, (pose, t) =>
    {
        Breathe(pose, t * 2);
        float up = Hold(t, 0, 0.15f, 0.7f, 1), nod = up * Wave(t * 3.5f) * Ramp(0.25f, 0.4f, t);
        pose[Neck1].X = -0.16f * up + 0.10f * nod;
        pose[Neck2].X = 0.10f * nod;
        pose[Head].X = -0.12f * up + 0.14f * nod;
        pose[Jaw].X = 0.30f * Bump(t, 0.05f, 0.35f) * (0.8f + 0.2f * Wave(t * 16));
        pose[EarL].X = pose[EarR].X = 0.3f * up;
        pose.Hoof[0] = new Vector4(0, 0.14f, 0.12f, 0.7f) * (Bump(t, 0.40f, 0.60f) + Bump(t, 0.60f, 0.80f));
        Swish(pose, t * 3, 0.4f * up);
        Blink(pose, Bump(t, 0.45f, 0.5f));
    });

    /// <summary>Shakes the water off: it begins at the ears and runs down the mane to the tail.</summary>
    public static readonly Clip Shake = Make(nameof(Cues.Shake), 1.4f, false, (pose, t) =>
    {
        float front = Hold(t, 0, 0.12f, 0.5f, 0.72f), middle = Hold(t, 0.12f, 0.3f, 0.62f, 0.82f), rear = Hold(t, 0.3f, 0.45f, 0.75f, 0.95f), beat = t * 6.5f;
        pose[Neck1] = new(0.3f * front, 0.12f * front * Wave(beat - 0.2f), 0.2f * front * Wave(beat - 0.2f));
        pose[Neck2] = new(0.1f * front, 0.14f * front * Wave(beat - 0.1f), 0.3f * front * Wave(beat - 0.1f));
        pose[Head] = new(-0.2f * front, 0, 0.4f * front * Wave(beat));
        pose[EarL].Z = pose[EarR].Z = 0.6f * front * Wave(beat - 0.2f);
        pose[Mane1].Z = pose[Mane2].Z = pose[Forelock].Z = 0.6f * front * Wave(beat - 0.35f);
        pose[Chest].Z = 0.11f * middle * Wave(beat - 0.3f);
        pose[Hips].Z = 0.09f * rear * Wave(beat - 0.5f);
        pose.Body.Y = -0.035f * middle;
        Swish(pose, beat - 0.6f, 0.55f * rear);
        Blink(pose, front);
    });

    /// <summary>Goes no further: shakes its head with its ears back, and snorts.</summary>
    public static readonly Clip Refuse = Make(nameof(Cues.Refuse), 1, false, (pose, t) =>
    {
        Breathe(pose, t);
        float no = Hold(t, 0, 0.15f, 0.6f, 0.95f), beat = no * Wave(t * 2.6f);
        pose.Body.X = 0.05f * beat; // from behind her head is hidden by her rider, and he sways with her
        pose[Hips].Z = -0.07f * beat;
        pose.Rock(0.07f * no);
        pose[Neck1] = new(-0.16f * no, 0.16f * beat, 0);
        pose[Neck2] = new(0.06f * no, 0.22f * beat, 0.08f * beat);
        pose[Head] = new(0.18f * no, 0.42f * beat, 0.16f * beat);
        pose[EarL].X = pose[EarR].X = -0.45f * no;
        pose[Mane1].Z = pose[Mane2].Z = pose[Forelock].Z = 0.3f * no * Wave(t * 2.6f - 0.15f);
        Swish(pose, t * 2, 0.5f * no);
        Blink(pose, Bump(t, 0.05f, 0.25f));
    }, (0.1f, "Snort"));

    /// <summary>Drinks from a trough whose water is 0.4 m above the ground.</summary>
    public static readonly Clip Drink = Make(nameof(Cues.Drink), 4, false, (pose, t) =>
    {
        Breathe(pose, t);
        var sip = Wave(t * 4);
        Reach(pose, 0.97f + 0.03f * sip - 0.28f * Bump(t, 0.72f, 0.98f));
        pose[Jaw].X = 0.10f * Max(sip, 0) * Hold(t, 0, 0.05f, 0.68f, 0.75f);
        pose[EarL].X = pose[EarR].X = -0.2f - 0.2f * sip;
        Swish(pose, t * 2, 0.25f);
        Blink(pose, 0.15f + Bump(t, 0.4f, 0.44f) * 0.8f);
    }, (0.06f, "Sip"), (0.31f, "Sip"), (0.56f, "Sip"));

    /// <summary>Takes a mouthful from the trough, lifts its head and chews.</summary>
    public static readonly Clip Eat = Make(nameof(Cues.Eat), 4.5f, false, (pose, t) =>
    {
        Breathe(pose, t);
        var up = Hold(t, 0.3f, 0.45f, 0.82f, 0.98f);
        var chew = Wave(t * 9);
        Reach(pose, 1.02f - 0.62f * up + 0.04f * Wave(t * 4) * (1 - up));
        pose[Jaw] = new(0.09f + 0.09f * chew, 0.06f * Wave(t * 9 + 0.25f), 0);
        pose[Head].Z = 0.03f * chew;
        pose[Head].Y += 0.15f * up * Wave(t);
        pose[EarL].X = pose[EarR].X = 0.1f * chew;
        Swish(pose, t * 3, 0.3f);
        Blink(pose, Bump(t, 0.5f, 0.54f) + Bump(t, 0.8f, 0.83f));
    }, (0.12f, "Bite"), (0.25f, "Bite"));

    private static Clip Make(string name, float seconds, bool loops, Shape shape, params ReadOnlySpan<(float At, string Name)> events)
    {
        var told = new ClipEvent[events.Length];
        for (var i = 0; i < told.Length; i++) told[i] = new(events[i].At * seconds, events[i].Name);
        return new(name, seconds, loops, (pose, time) =>
        {
            pose.Clear();
            shape(new(pose), time / seconds);
        }, told);
    }
}
