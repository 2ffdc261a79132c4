/*
 * Builds a horse's voice, its eating and drinking and its grooming from noise, tones and buzzes.
 * Recipe.Render calls Chance.Begin and only then the recipe's function, so draws belong inside the
 * functions and not in the building of the table. The whinny, nicker and snort share one plan: a
 * source goes through filters, a fast flutter shapes its volume, and a slower envelope gives it a
 * start and an end.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>What a horse says and does.</summary>
public static class Horses
{
    /// <summary>
    /// The looping entries get no trim or end fade from Render, so Repeat has to give them a
    /// seamless length. Factors within an entry only balance its layers, as Render sets the final
    /// loudness from the level.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("whinny", 3, -20, () => Whinny(Near(1, 0.08), 1.5)),
        new("whinny-foal", 2, -21, () => Whinny(Near(1.45, 0.05), 1.1)),
        new("nicker", 3, -22, () => Nicker(Near(1, 0.1))),
        new("snort", 3, -22, Snort),
        new("whistle", 2, -24, Whistle),
        new("sigh", 2, -26, () => Noise(0.9).Through(0.1, (420, 2, 1), (1100, 3, 0.4)).LowPass(1800).Shape([(0, 0), (0.15, 1), (0.5, 0.35), (0.9, 0)])),
        new("chew", 1, -28, () => Repeat(0.72, 4, () => Bite(0.26) + Bite(0.16).After(0.34) * 0.5), Loops: true),
        new("bite-apple", 2, -23, () => Timber.Struck(Near(520), 0.5) * 0.4 + Scatter(0.12, 40, _ => Grain(Near(1900, 0.5), 0.02)) * 0.6 + Bite(0.2).After(0.16) * 0.5),
        new("drink", 1, -27, () => Repeat(0.85, 4, Sip), Loops: true),
        new("shake", 2, -25, Shake),
        new("brush", 1, -27, () => Repeat(0.9, 3, () => Bristles(0.42) + Bristles(0.3).After(0.5) * 0.6).LowPass(5000), Loops: true),
    ];

    /// <summary>Two voices at once: the throat, and a whistle that rises quickly and sinks slowly. The middle trembles.</summary>
    private static Sound Whinny(double size, double seconds)
    {
        // The tremble slows as it goes: the phase 12.5t - 1.6t² gives 12.5 - 3.2t swings a second,
        // so 12.5 at the start and 7.7 after 1.5 s. The clamp keeps it silent until 0.22 s and
        // lets it reach full depth at 0.47 s.
        var shake = new Contour(t => Math.Sin(Math.Tau * (12.5 * t - 1.6 * t * t)) * Math.Clamp((t - 0.22) * 4, 0, 1));
        // Points must stay in order of time, so seconds has to be more than 0.6. Size multiplies
        // pitch: a foal at 1.45 peaks near 2059 Hz instead of 1420, so a larger size means a
        // smaller horse.
        Contour whistle = [(0, 850), (0.16, 1420), (0.45, 1330), (seconds, 640)], throat = [(0, 270), (0.2, 405), (0.6, 370), (seconds, 205)];
        var high = Tone(new(t => size * whistle.At(t) * (1 + 0.07 * shake.At(t))), seconds, 1, 0.3, 0.08);
        var low = Buzz(new(t => size * throat.At(t) * (1 + 0.07 * shake.At(t))), seconds, 0.9)
            .Through(0.1, (750 * size, 4, 1), (1500 * size, 5, 0.8), (2500 * size, 6, 0.35));
        var breath = Noise(seconds).BandPass(1700 * size, 1.5);
        // The same shake that bends the pitch by 7% swings the volume between 0.45 and 1.55, which
        // keeps both trembles in step.
        return (high.Shape([(0, 0.55), (0.3, 0.4), (seconds, 0.05)]) + low.Shape([(0, 0.2), (0.25, 0.8), (seconds, 0.8)]) + breath * 0.07)
            .Shape(new(t => 1 + 0.55 * shake.At(t)))
            .Shape([(0, 0), (0.09, 0.8), (0.3, 1), (seconds * 0.7, 0.6), (seconds, 0)])
            .LowPass(3400).Room(0.7, 0.12);
    }

    /// <summary>The rider's two notes for his horse: the first one falls, the second one rises and stays.</summary>
    private static Sound Whistle()
    {
        Contour notes = [(0, 1500), (0.06, 1720), (0.2, 1480), (0.26, 1460), (0.34, 2020), (0.62, 2050)];
        var lips = Tone(new(t => notes.At(t) * (1 + 0.004 * Math.Sin(Math.Tau * 6 * t))), 0.62, 1, 0.06) + Noise(0.62).BandPass(1900, 2) * 0.05;
        // The dip to 0.05 at 0.25 s parts the two notes just where the pitch is lowest, before it
        // climbs from 1460 to 2020 Hz.
        return lips.Shape([(0, 0), (0.03, 0.9), (0.2, 0.7), (0.25, 0.05), (0.31, 0.9), (0.5, 0.8), (0.62, 0)]).Room(0.6, 0.14);
    }

    /// <summary>The low friendly flutter with a closed mouth.</summary>
    private static Sound Nicker(double size)
    {
        // The sine is moved into 0 to 1 before the power, because a negative base with the
        // exponent 1.5 would give NaN. The flutter slows from 15 beats a second to 10.75 at 0.85
        // s.
        var pulse = new Contour(t => Math.Pow(0.5 + 0.5 * Math.Sin(Math.Tau * (15 * t - 2.5 * t * t)), 1.5));
        return (Buzz(Contour.Through([(0, 105 * size), (0.3, 128 * size), (0.85, 92 * size)]).Wobble(7, 0.03), 0.85, 0.9)
                .Through(0.15, (330 * size, 4, 1), (720 * size, 5, 0.6), (1350, 6, 0.2)) + Noise(0.85).BandPass(600, 1) * 0.12)
            .Shape(pulse).Shape([(0, 0), (0.12, 1), (0.5, 0.8), (0.85, 0)]).LowPass(1700);
    }

    /// <summary>Air through soft nostrils that flutter.</summary>
    private static Sound Snort()
    {
        // Drawn once, outside the contour, so that one snort keeps one rate; a draw inside would
        // jump at each point that is read.
        var rate = Near(27);
        var flutter = new Contour(t => 0.25 + Math.Pow(0.5 + 0.5 * Math.Sin(Math.Tau * (rate * t - 9 * t * t)), 2));
        return Noise(0.7).Through(0.06, (380, 2, 1), (950, 2.5, 0.7), (2100, 3, 0.3)).LowPass(3200)
            .Shape(flutter).Shape([(0, 0), (0.05, 1), (0.25, 0.7), (0.7, 0)]);
    }

    /// <summary>The mane flaps to and fro, and the bridle rings.</summary>
    private static Sound Shake() =>
        Noise(0.9).BandPass(Near(900), 0.7).Shape(new(t => Math.Pow(Math.Sin(Math.PI * 9 * t), 2) * Math.Exp(-2.5 * t)))
        + Scatter(0.7, 14, _ => Iron.Struck(Near(3200, 0.2), 0.2, 0.4) * 0.03);

    /// <summary>
    /// The number of grains follows the length, cut to a whole number: 0.26 s gives 67. The sine
    /// makes grains silent at t = 0 and t = 1 and strongest at 0.5.
    /// </summary>
    private static Sound Bite(double seconds) =>
        Scatter(seconds, (int)(seconds * 260), t => Grain(Near(1500, 0.5), 0.02) * (Math.Sin(Math.PI * t) * Between(0.2, 1))).LowPass(2600)
        + Noise(seconds).BandPass(480, 1.2).Fade(seconds * 0.5, seconds * 0.5) * 0.25;

    /// <summary>
    /// Water is drawn in with a rising hiss and bubbles, then a falling tone at 0.42 s makes the
    /// swallow.
    /// </summary>
    private static Sound Sip() =>
        Noise(0.3).BandPass([(0, 500), (0.3, 1100)], 2.5).Fade(0.1, 0.1) * 0.25
        + Scatter(0.35, 12, _ => Bubble(Between(350, 900)) * Between(0.2, 0.6))
        + (Tone([(0, 210), (0.09, 120)], 0.12).Decay(0.12, 0.01) * 0.8).After(0.42);

    private static Sound Bristles(double seconds) =>
        Noise(seconds).BandPass([(0, 1700), (seconds, 2600)], 0.8).Shape(new Contour(1).Wobble(83, 0.35)).Shape([(0, 0), (seconds * 0.3, 1), (seconds * 0.8, 0.6), (seconds, 0)]);
}
