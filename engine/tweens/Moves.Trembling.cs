/*
 * Starts tweens that push an object's position, scale or rotation out of place and bring it back.
 * Punch and Shake keep their settings in the run, as the static callbacks capture nothing, and End
 * holds the strength instead of a target. Trembling turns the share of time into an offset, which
 * Displace writes on top of Start. At share 1 the offset is zero, so the movement ends on the
 * values it began with.
 */
using System.Numerics;

namespace Engine;

// Movements that end where they began.
public static partial class Moves
{
    private const float Seeds = 1000; // so many ways to shake

    extension(SceneObject one)
    {
        /// <summary>Gives way to a blow and swings back to where it was.</summary>
        public Tween PunchPosition(Vector3 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
            Punch(one, OwnPosition, strength, seconds, vibrato, elasticity);

        public Tween PunchScale(Vector3 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
            Punch(one, Scale, strength, seconds, vibrato, elasticity);

        public Tween PunchTurn(Vector3 degrees, float seconds, int vibrato = 10, float elasticity = 1) =>
            Punch(one, Degrees, degrees, seconds, vibrato, elasticity);

        /// <summary>Trembles about where it is. Randomness, up to 180 degrees, bends each stroke away from the last one's line.</summary>
        public Tween ShakePosition(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
            Shake(one, OwnPosition, strength, seconds, vibrato, randomness, fades);

        public Tween ShakeScale(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
            Shake(one, Scale, strength, seconds, vibrato, randomness, fades);

        public Tween ShakeTurn(Vector3 degrees, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
            Shake(one, Degrees, degrees, seconds, vibrato, randomness, fades);
    }

    private static Tween Punch(SceneObject one, Part part, Vector3 strength, float seconds, int vibrato, float elasticity)
    {
        // With vibrato 10 and a Length of 0.5 there are five half waves: at share 0.1 the sine is
        // 1, and the offset 0.9 of the strength.
        var run = Begin(one, part, strength, seconds, static (run, share) =>
            Displace(run, run.End.AsVector3() * Trembling.Punch(share, (float)run.Length, vibrato: run.Extra.X, elasticity: run.Extra.Y)));
        run.Extra.X = vibrato;
        run.Extra.Y = elasticity;
        // The wave fades by itself; the default ease would crowd the swings together at the start.
        run.Ease = Ease.Linear;
        return new(run);
    }

    private static Tween Shake(SceneObject one, Part part, Vector3 strength, float seconds, int vibrato, float randomness, bool fades)
    {
        var run = Begin(one, part, strength, seconds, static (run, share) =>
        {
            var manner = new Trembling.Manner(Vibrato: run.Extra.X, Randomness: run.Extra.Y, Fades: run.Extra.Z > 0, Seed: run.Extra.W);
            Displace(run, Trembling.Shake(run.End.AsVector3(), share, (float)run.Length, manner));
        });
        // The seed is drawn once and kept, because every step works out its strokes anew and must
        // find the same ones.
        run.Extra = new(vibrato, randomness, fades ? 1 : 0, one.World.LookChance.NextSingle() * Seeds);
        run.Ease = Ease.Linear;
        return new(run);
    }

    /// <summary>
    /// Adds to Start and not to the present value, or the offsets would pile up.
    /// </summary>
    private static void Displace(TweenRun run, Vector3 by) => Write(run, run.Start.AsVector3() + by);
}
