using static System.MathF;
using static Content.Art.Horses.Bone;
using static Content.Art.Horses.Clips;

namespace Content.Art.Horses;

/// <summary>
/// How the horse goes at a speed. Between walk, trot, canter and gallop all numbers are mixed, so there is a true gait for
/// every speed, and no hoof ever slides.
/// </summary>
/// <param name="Seconds">Time of one round, in which each hoof lands once.</param>
/// <param name="OnGround">The share of the round that a hoof stands on the ground.</param>
/// <param name="Lift">How high a hoof is lifted on its way ahead.</param>
/// <param name="Landing">When in the round FL, FR, BL and BR land.</param>
public readonly record struct Gait(float Speed, float Seconds, float OnGround, float Lift, Vector4 Landing)
{
    private static readonly Gait[] Table =
    [
        new(0, 1.3f, 0.70f, 0, new(0.25f, 0.75f, 0, 0.5f)),
        new(1.3f, 1.1f, 0.62f, 0.085f, new(0.25f, 0.75f, 0, 0.5f)),  // walk: one after the other
        new(3.2f, 0.66f, 0.40f, 0.19f, new(0.5f, 1, 0, 0.5f)),      // trot: two across
        new(4.8f, 0.60f, 0.33f, 0.21f, new(0.36f, 0.66f, 0, 0.36f)),
        new(6.5f, 0.56f, 0.27f, 0.24f, new(0.36f, 0.48f, 0, 0.11f)), // gallop: hind pair, then front pair
    ];

    public static Gait At(float speed)
    {
        var i = 1;
        while (i < Table.Length - 1 && speed > Table[i].Speed) i++;
        var (a, b) = (Table[i - 1], Table[i]);
        var t = Math.Clamp((speed - a.Speed) / (b.Speed - a.Speed), 0, 1);
        var seconds = float.Lerp(a.Seconds, b.Seconds, t) * (speed > b.Speed ? b.Speed / speed : 1); // still faster: the same steps in less time
        return new(speed, seconds, float.Lerp(a.OnGround, b.OnGround, t), float.Lerp(a.Lift, b.Lift, t), Vector4.Lerp(a.Landing, b.Landing, t));
    }

    /// <summary>Fills the pose for a time from 0 to 1 in the round.</summary>
    public void Shape(Pose pose, float t)
    {
        for (var leg = 0; leg < 4; leg++) pose.Hoof[leg] = Hoof(leg, t - Landing[leg]);
        float walk = Math.Clamp(Speed / 1.3f, 0, 1) * (1 - Ramp(1.3f, 3.2f, Speed)), run = Ramp(3.2f, 5.5f, Speed), trot = Ramp(1.3f, 3.2f, Speed) * (1 - run);
        var gather = Wave(t + 0.38f); // in a gallop most at 0.87, when all hooves are in the air

        pose.Body = new(0.012f * walk * Wave(t), (0.010f * Wave(2 * t) - 0.035f) * walk - (0.01f + 0.035f * Wave(2 * t + 0.05f)) * trot + (0.055f * gather - 0.02f) * run, 0);
        pose[Hips] = new(-0.06f * run * gather, 0.04f * walk * Wave(t), (0.03f * walk + 0.02f * trot) * Wave(t + 0.1f));
        pose.Rock(-0.10f * run * Wave(t + 0.07f));
        pose[Spine].X = 0.06f * run * gather;
        pose[Chest] = new(0.06f * run * gather, -0.05f * walk * Wave(t), 0);
        pose[Neck1].X = (0.10f + 0.05f * Wave(2 * t + 0.1f)) * walk + (0.03f * Wave(2 * t) - 0.04f) * trot + (0.20f - 0.12f * gather) * run;
        pose[Head].X = (0.03f * Wave(2 * t + 0.35f) - 0.04f) * walk + (0.05f - 0.03f * Wave(2 * t + 0.2f)) * trot + (0.10f * Wave(t + 0.2f) - 0.15f) * run;
        pose[EarL].X = pose[EarR].X = -0.35f * run;
        pose[Tail1].X = 0.30f * trot + (0.65f + 0.15f * Wave(t)) * run;
        pose[Tail2].X = 0.25f * run * Wave(t - 0.15f);
        pose[Tail3].X = 0.30f * run * Wave(t - 0.3f);
        Swish(pose, t, 0.18f * walk + 0.10f * trot);
    }

    /// <summary>On the ground a hoof goes back as fast as the horse goes forward; then it swings ahead in an arc.</summary>
    private Vector4 Hoof(int leg, float t)
    {
        t -= Floor(t);
        var way = Speed * Seconds;
        var reach = way * OnGround / 2; // how far the hoof lands ahead of its place at rest
        if (t < OnGround) return new(0, 0, reach - way * t, 0.6f * Ramp(0.65f, 1, t / OnGround) * Math.Clamp(Speed, 0, 1));
        var s = (t - OnGround) / (1 - OnGround);
        var pull = MathF.Min(way * (1 - OnGround), 2.2f * reach); // leaves and lands with the speed of the ground
        var z = reach * (6 * s * s - 4 * s * s * s - 1) - pull * (2 * s * s * s - 3 * s * s + s);
        var heel = 0.6f * (1 - Ramp(0.2f, 0.75f, s)) + (leg < 2 ? 0.9f : 0.6f) * Bump(s, -0.1f, 0.8f) - 0.15f * Bump(s, 0.7f, 1);
        return new(0, Lift * (leg < 2 ? 1 : 0.7f) * Sin(PI * Pow(s, 0.8f)), z, heel * Math.Clamp(Speed, 0, 1));
    }
}
