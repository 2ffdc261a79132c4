using static Content.Art.Horses.Bone;

namespace Content.Art.Horses;

// A foal's first moments, and what a horse does with those it loves.
public static partial class Clips
{
    /// <summary>Stretches its nose out to somebody smaller, and rubs against him with half-closed eyes.</summary>
    public static readonly Clip Nuzzle = Make(nameof(Cues.Nuzzle), 2.8f, false, (pose, t) =>
    {
        Breathe(pose, t * 2);
        var near = Hold(t, 0.02f, 0.25f, 0.78f, 0.98f);
        var rub = Wave(t * 3) * Hold(t, 0.2f, 0.35f, 0.7f, 0.8f);
        Reach(pose, 0.42f * near + 0.04f * rub);
        pose[Head] += new Vector3(-0.1f * near, 0.14f * rub, 0.18f * rub);
        pose[EarL] = new(0.2f * near, 0, 0.2f * near);
        pose[EarR] = new(0.2f * near, 0, -0.2f * near);
        Swish(pose, t * 3, 0.45f * near);
        Blink(pose, 0.7f * Hold(t, 0.25f, 0.35f, 0.7f, 0.8f));
    });

    /// <summary>
    /// A newborn wakes in the straw and finds its legs: it pushes itself up on splayed hooves, sways, nearly sits down again, and stands.
    /// </summary>
    public static readonly Clip Wobble = Make(nameof(Cues.Wobble), 4.4f, false, (pose, time) =>
    {
        const float Rising = 0.34f;
        var t = MathF.Max((time - Rising) / (1 - Rising), 0);
        var lying = 1 - Ramp(Rising, Rising + 0.12f, time);
        var asleep = 1 - Ramp(0.08f, 0.2f, time);
        var low = 1 - Ramp(0.1f, 0.36f, t) + 0.55f * Bump(t, 0.44f, 0.66f);
        var unsure = 1 - Ramp(0.68f, 0.86f, t);
        var sway = Wave(t * 3.2f) * unsure;
        var tremble = Wave(t * 19) * unsure;
        var proud = Bump(t, 0.78f, 1);
        pose.Body = new(0.12f * sway, -0.3f * low - 0.05f * unsure + 0.008f * tremble - 0.45f * lying, 0);
        pose.Rock(0.2f * Bump(t, 0.05f, 0.4f) - 0.22f * Bump(t, 0.44f, 0.66f));
        pose[Hips].Z = -0.16f * sway + 0.015f * tremble;
        pose[Neck1].X = 0.2f * low - 0.2f * proud + 0.4f * asleep;
        pose[Head] = new(-0.1f * proud, 0.25f * Wave(t * 1.6f) * unsure, 0.25f * sway);
        pose[Jaw].X = 0.25f * proud;
        pose[EarL].Z = 0.6f * low;
        pose[EarR].Z = -0.6f * low;
        for (var leg = 0; leg < 4; leg++)
        {
            var outward = leg % 2 == 0 ? -1 : 1;
            var ahead = leg < 2 ? 1 : -1;
            var step = Bump(t, 0.66f + 0.04f * leg, 0.76f + 0.04f * leg); // one after the other is drawn in
            var splay = 0.2f * unsure + 0.14f * low;
            var tucked = leg < 2 ? new Vector4(0.08f * outward, 0.06f, -0.08f, 2) : new(0.22f * outward, 0.08f, 0.05f, -0.9f);
            pose.Hoof[leg] = Vector4.Lerp(new(outward * splay, 0.1f * step, ahead * 0.5f * splay, 0.5f * step), tucked, lying);
        }
        Swish(pose, t * 9, 0.3f + 0.5f * proud);
        Blink(pose, asleep + Bump(t, 0.22f, 0.27f) + Bump(t, 0.54f, 0.59f));
    });
}
