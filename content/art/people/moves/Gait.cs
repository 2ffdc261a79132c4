namespace Content.Art.People;

/// <summary>Walking, running and riding: poses for a phase from 0 to 1 and a speed in metres per second.</summary>
public static class Gait
{
    private const float TopCadence = 1.9f;

    /// <summary>How far one sole travels back while it stands.</summary>
    private static float Contact(float speed) => 0.42f + 0.14f * Share(speed, 1.5f, 4);

    /// <summary>Full cycles, two steps each, in a second.</summary>
    public static float Cadence(float speed) => MathF.Min(TopCadence, speed * 0.62f / Contact(speed));

    public static Pose Move(float phase, float speed)
    {
        var run = Share(speed, 1.6f, 3.2f);
        var stands = Cadence(speed) * Contact(speed) / speed; // the share of the cycle in which a sole stands still on the ground
        var (side, forward) = MathF.SinCos((phase - stands / 2) * MathF.Tau); // forward is 1 in the middle of the left sole's stand
        var beat = 2 * forward * forward - 1; // 1 in the middle of each stand
        var swing = -side; // 1 when the left leg is in front
        return Pose.Stand with
        {
            Hips = new(-0.02f * forward * (1 - run), -0.035f - 0.03f * run + beat * float.Lerp(0.014f, -0.045f, run), 0),
            HipsTurn = new(float.Lerp(0.02f, 0.1f, run), 0.14f * swing, float.Lerp(0.05f, 0.03f, run) * forward),
            Squash = beat * float.Lerp(0.006f, 0.045f, run),
            Bend = new(float.Lerp(0.03f, 0.14f, run), -0.3f * swing, -0.05f * forward),
            Head = new(float.Lerp(-0.03f, -0.16f, run) + 0.04f * beat * run, 0.16f * swing, 0),
            LeftFoot = Step(phase, stands, speed, run, -1),
            RightFoot = Step(phase + 0.5f, stands, speed, run, 1),
            LeftHand = Arm(-swing, run, -1),
            RightHand = Arm(swing, run, 1),
            Smile = 0.2f * run,
        };
    }

    private static Foot Step(float phase, float stands, float speed, float run, int side)
    {
        phase -= MathF.Floor(phase);
        var contact = Contact(speed);
        var x = side * float.Lerp(0.095f, 0.07f, run);
        var t = phase / stands;
        if (t < 1) // stands: it rolls from the heel over the sole to the ball, while the ground passes under the body
        {
            var roll = -0.35f * (1 - run) * MathF.Max(0, 1 - t * 5) + 0.75f * MathF.Pow(MathF.Max(0, t - 0.55f) / 0.45f, 2);
            return new(new(x, 0, contact * (0.5f - t)), roll, side * 0.08f);
        }

        t = (phase - stands) / (1 - stands);
        var pull = -contact * (1 - stands) / stands * float.Lerp(1, 0.55f, run); // leaves and meets the ground at the ground's own speed
        var z = contact * (-0.5f + Smooth.Step(t)) + pull * (2 * t * t * t - 3 * t * t + t);
        var lift = MathF.Sin(MathF.PI * MathF.Pow(t, float.Lerp(0.8f, 0.62f, run)));
        var pitch = float.Lerp(0.75f, -0.35f * (1 - run), Share(t, 0.15f, 0.9f)) + 0.7f * run * lift * (1 - t);
        return new(new(x, lift * float.Lerp(0.07f, 0.2f, run), z), pitch, side * 0.08f);
    }

    /// <summary>Loose arms that swing when walking, bent ones that pump when running.</summary>
    private static Hand Arm(float swing, float run, int side)
    {
        var walking = new Vector3(side * 0.235f, 0.66f + 0.03f * MathF.Max(0, swing), 0.02f + 0.15f * swing);
        var running = new Vector3(side * (0.215f - 0.06f * MathF.Max(0, swing)), 0.83f + 0.08f * swing, 0.08f + 0.17f * swing);
        return new(Vector3.Lerp(walking, running, run), new(-0.25f * side, 0.6f * run, 1 - 0.5f * run), 0.25f * run);
    }

    /// <summary>Sitting in the saddle, which is the root. Phase and speed are those of the horse.</summary>
    public static Pose Ride(float phase, float speed)
    {
        var gallop = Share(speed, 2, 6);
        var (sin, cos) = MathF.SinCos(phase * MathF.Tau);
        var bounce = Share(speed, 0, 1) * float.Lerp(0.012f, 0.04f, gallop);
        return Pose.Stand with
        {
            Hips = new(0, -0.56f + 0.05f * gallop + bounce * sin, -0.02f * gallop),
            HipsTurn = new(0.05f + 0.2f * gallop + bounce * 1.5f * cos, 0, 0),
            Bend = new(0.02f + 0.15f * gallop - bounce * 2 * cos, 0, 0),
            Head = new(-0.05f - 0.3f * gallop + bounce * cos, 0, 0),
            LeftFoot = new(new(-0.4f, -0.42f, 0.06f - 0.08f * gallop), -0.15f, -0.25f, 0.9f),
            RightFoot = new(new(0.4f, -0.42f, 0.06f - 0.08f * gallop), -0.15f, 0.25f, 0.9f),
            LeftHand = new(new(-0.07f, 0.8f + bounce * cos, 0.29f + 0.06f * gallop), new(0.3f, 1, 0.2f), 0.15f),
            RightHand = new(new(0.07f, 0.8f + bounce * cos, 0.29f + 0.06f * gallop), new(-0.3f, 1, 0.2f), 0.15f),
            Squash = -bounce * 0.5f * sin,
            Smile = 0.3f * gallop,
        };
    }

    /// <summary>0 up to the first value, 1 from the second on, smooth between them.</summary>
    public static float Share(float value, float from, float to) => Smooth.Step(from, to, value);
}
