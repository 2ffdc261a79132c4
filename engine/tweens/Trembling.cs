using System.Numerics;

namespace Engine;

/// <summary>The shapes of a punch and of a shake, as offsets over a share of their time. Both end where they began.</summary>
internal static class Trembling
{
    /// <summary>Of a shake: strokes a second, and degrees by which each may bend away.</summary>
    public readonly record struct Manner(float Vibrato, float Randomness, bool Fades, float Seed);

    /// <summary>Out to the full strength, then back and forth with less and less. Elasticity says how far it swings to the other side.</summary>
    public static float Punch(float share, float seconds, float vibrato, float elasticity)
    {
        if (share >= 1) return 0;
        var swings = MathF.Max(vibrato * seconds, 1);
        var wave = MathF.Sin(share * MathF.PI * swings);
        return wave * (1 - share) * (wave < 0 ? elasticity : 1);
    }

    /// <summary>Strokes in changing directions.</summary>
    public static Vector3 Shake(Vector3 strength, float share, float seconds, Manner how)
    {
        if (share >= 1) return default;
        var strokes = MathF.Max(MathF.Round(how.Vibrato * seconds), 2);
        var at = share * strokes;
        var stroke = MathF.Floor(at);
        var axes = new Vector3(MathF.Sign(strength.X), MathF.Sign(strength.Y), MathF.Sign(strength.Z));
        var offset = Vector3.Lerp(Along(axes, Stroke(stroke, strokes, how)), Along(axes, Stroke(stroke + 1, strokes, how)), at - stroke);
        return offset * strength * (how.Fades ? 1 - share : 1);
    }

    /// <summary>A stroke loses nothing to the axes that do not shake, or chance would decide whether a shake about one axis is seen.</summary>
    private static Vector3 Along(Vector3 axes, Vector3 stroke)
    {
        var length = (stroke * axes).Length();
        return length is > 0 and < 1 ? stroke / length : stroke;
    }

    private static Vector3 Stroke(float number, float strokes, Manner how)
    {
        if (number <= 0 || number >= strokes) return default;
        var side = number % 2 == 0 ? 1 : -1;
        var bend = float.DegreesToRadians(how.Randomness) * (Noise(number + how.Seed) - 0.5f);
        var turn = how.Seed + bend;
        return new Vector3(MathF.Cos(turn), MathF.Sin(turn), MathF.Cos(turn + 2 + bend)) * side;
    }

    /// <summary>From 0 to 1, always the same for the same number, and quite another for the next.</summary>
    private static float Noise(float x)
    {
        var value = MathF.Sin(x * 127.1f) * 43758.547f;
        return value - MathF.Floor(value);
    }
}
