/*
 * Computes a dance and a guitar player from a sine that runs once a second. Its absolute value
 * peaks twice in that time, which makes the two beats, and its sign tells left from right. All of
 * it repeats within the length of 1, so the end joins the beginning.
 */
namespace Content.Art.People;

// What people do at the party, two beats to a second.
public static partial class Clips
{
    /// <summary>Hops from one foot to the other, and swings the arms overhead.</summary>
    public static readonly Clip Dance = new(1, true, time =>
    {
        var sway = MathF.Sin(time * MathF.Tau);
        var hop = MathF.Abs(sway);
        // One of the two is zero while the other lifts its foot. At 0.25 sway is 1: the left foot
        // is up and the hips are 0.05 to the right, over the other foot.
        var left = MathF.Max(0, sway);
        var right = MathF.Max(0, -sway);
        return (Stand with
        {
            Hips = new(0.05f * sway, -0.06f + 0.05f * hop, 0),
            HipsTurn = new(0, 0.25f * sway, 0.08f * sway),
            Squash = 0.03f - 0.05f * hop,
            Bend = new(-0.1f, -0.15f * sway, -0.16f * sway),
            Head = new(-0.2f, 0, -0.14f * sway),
            Smile = 1,
            Mouth = 0.7f,
            LeftFoot = new(new(-0.12f, 0.14f * left, 0.14f * left), -0.3f * left, -0.2f),
            RightFoot = new(new(0.12f, 0.14f * right, 0.14f * right), -0.3f * right, 0.2f),
            LeftHand = new(new(-0.38f + 0.06f * sway, 1.08f + 0.16f * sway, 0.1f), new(1, 0.3f, 0), 0.7f),
            RightHand = new(new(0.38f + 0.06f * sway, 1.08f - 0.16f * sway, 0.1f), new(-1, 0.3f, 0), 0.7f),
        }).Moved(new(0, 0.07f * hop, 0));
    });

    /// <summary>On a guitar that hangs before the chest; a foot taps the beat.</summary>
    public static readonly Clip Strum = new(1, true, time =>
    {
        var sway = MathF.Sin(time * MathF.Tau);
        // Four strokes down and up in a second, two to each beat.
        var stroke = MathF.Sin(time * 4 * MathF.Tau);
        // The toes are down at 0 and 0.5, when sway is zero, and highest between the beats.
        return Stand with
        {
            Hips = new(0.025f * sway, -0.04f + 0.025f * MathF.Abs(sway), 0),
            Bend = new(-0.05f, 0, 0.05f * sway),
            Head = new(-0.1f, -0.2f, 0.14f * sway),
            Smile = 0.9f,
            Mouth = 0.3f + 0.3f * sway,
            RightFoot = new(new(0.15f, 0, 0.07f), -0.35f * MathF.Abs(sway), 0.3f),
            LeftHand = new(new(-0.33f, 0.86f, 0.24f), new(0, 1, 0.5f), 0.5f),
            RightHand = new(new(0.06f, 0.74f + 0.045f * stroke, 0.3f), new(-1, -0.3f, 0), 0.6f),
        };
    });
}
