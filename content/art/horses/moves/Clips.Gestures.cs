using static System.MathF;
using static Content.Art.Horses.Bone;

namespace Content.Art.Horses;

// What the movements are put together from: gestures of the body, and curves over time.
public static partial class Clips
{
    /// <summary>Leans into a turn, from -1 (left) to 1 (right).</summary>
    public static void Lean(Pose pose, float side)
    {
        pose[Hips].Z = -0.10f * side;
        pose[Spine].Y = pose[Chest].Y = 0.07f * side;
        pose[Neck1].Y = pose[Neck2].Y = 0.14f * side;
        pose[Head] = new(0, 0.14f * side, 0.06f * side);
        pose[Tail1].Y = -0.2f * side;
        pose.Body.X = 0.05f * side;
    }

    /// <summary>Turns the head to somebody, from -1 (left) to 1 (right), with pricked ears.</summary>
    public static void LookTo(Pose pose, float side)
    {
        pose[Neck1].Y += 0.28f * side;
        pose[Neck2].Y += 0.32f * side;
        pose[Head] += new Vector3(-0.04f * Abs(side), 0.45f * side, -0.08f * side);
        pose[EarL].X += 0.2f;
        pose[EarR].X += 0.2f;
    }

    /// <summary>Now and then a standing horse wants to know what goes on around it.</summary>
    public static float Curious(float time) => Hold(time / 27 - Floor(time / 27), 0.5f, 0.54f, 0.8f, 0.84f);

    /// <summary>Lowers the head, at 1 down to a trough.</summary>
    private static void Reach(Pose pose, float down)
    {
        pose[Chest].X = 0.12f * down;
        pose[Neck1].X = 1.05f * down;
        pose[Neck2].X = 0.50f * down;
        pose[Head].X = -0.65f * down;
        pose.Body.Y -= 0.03f * down;
    }

    private static void Breathe(Pose pose, float t)
    {
        pose.Body.Y = 0.004f * Wave(t);
        pose[Chest].X = 0.008f * Wave(t);
        pose[Neck2].X = 0.015f * Wave(t - 0.1f);
    }

    public static void Swish(Pose pose, float t, float strength)
    {
        pose[Tail1].Z += strength * 0.6f * Wave(t);
        pose[Tail2].Z += strength * Wave(t - 0.12f);
        pose[Tail3].Z += strength * 1.2f * Wave(t - 0.24f);
    }

    private static void Blink(Pose pose, float closed) => pose[LidL].X = pose[LidR].X = 1.65f * closed;

    public static float Wave(float t) => Sin(2 * PI * t);

    /// <summary>Rises from 0 to 1 and falls back within the given time.</summary>
    public static float Bump(float t, float from, float to)
    {
        if (t <= from || t >= to) return 0;
        var s = Sin(PI * (t - from) / (to - from));
        return Smooth.Step(s);
    }

    /// <summary>Rises, stays at 1 and falls back.</summary>
    private static float Hold(float t, float from, float full, float until, float to) => Ramp(from, full, t) * (1 - Ramp(until, to, t));

    private static Vector4 Keys(float t, params ReadOnlySpan<(float At, Vector4 Value)> keys)
    {
        for (var i = 1; i < keys.Length; i++)
            if (t < keys[i].At) return Vector4.Lerp(keys[i - 1].Value, keys[i].Value, Ramp(keys[i - 1].At, keys[i].At, t));
        return keys[^1].Value;
    }

    public static float Ramp(float from, float to, float t) => Smooth.Step(from, to, t);
}
