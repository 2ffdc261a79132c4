/*
 * Turns pitch and strength into sound, for the pieces to hand to their players. The methods serve
 * as Strikes and make one note at a time by plucking, striking or layering; the Timbre fields
 * serve as Sings and describe the colour of a tone instead of making it. Among the methods only
 * Pad reads seconds, and it ignores strength; the others work from pitch and strength alone.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;
using static Content.Sounds.Strings;

namespace Content.Sounds;

/// <summary>The instruments of the pieces.</summary>
public static class Instruments
{
    /// <summary>
    /// Strength acts on the pluck and on the low-pass limit too: at 200 Hz the limit is 1900 for
    /// strength 1 and 1650 for 0.5, so a softer touch is also duller.
    /// </summary>
    public static Sound Guitar(double hertz, double strength, double seconds) =>
        Pluck(hertz, 2.4, 3.6 * Math.Pow(150 / hertz, 0.3), 1200 + 2800 * strength, 0.25, 0.21)
            .LowPass(hertz * (2.5 + 2.5 * strength) + 900, 0.5).Through(0.8, (104, 3, 0.4), (208, 4, 0.4), (430, 3, 0.25)).Add(Crack(2600, 0.012), 0, 0.02 * strength).Fade(0.0005, 0.3);

    public static Sound Ukulele(double hertz, double strength, double seconds) =>
        Pluck(hertz, 1.2, 1.1, 1500 + 2600 * strength, 0.35, 0.28).LowPass(hertz * 4, 0.5).Through(0.6, (310, 3, 0.6), (640, 3, 0.35)).Fade(0.001, 0.2);

    public static Sound Pizzicato(double hertz, double strength, double seconds) =>
        Pluck(hertz, 0.6, 0.45, 900 + 1600 * strength, 0.4, 0.3).LowPass(hertz * 3, 0.5).Through(0.7, (280, 2, 0.6), (460, 3, 0.4)).Fade(0.001, 0.1);

    public static Sound Bass(double hertz, double strength, double seconds) =>
        Pluck(hertz, 1.8, 1.9, 500 + 600 * strength, 0.4, 0.3).LowPass(hertz * 3, 0.5).Through(0.8, (95, 2, 0.5), (190, 2, 0.3)).Fade(0.003, 0.2);

    /// <summary>A piano with felt between hammers and strings.</summary>
    public static Sound Piano(double hertz, double strength, double seconds)
    {
        // A larger exponent thins the upper partials. At 440 Hz it is 1.3 for strength 1 and 1.75
        // for 0.5, so the second partial drops from 0.41 to 0.30.
        var softness = 1.1 + (1 - strength) * 0.9 + hertz / 2200;
        Mode[] strings = [.. Enumerable.Range(1, 14).Select(n => new Mode(n * (1 + 0.0002 * n * n), Math.Pow(n, -softness), 5.5 * Math.Pow(220 / hertz, 0.5) / Math.Pow(n, 0.8)))];
        // The three lowest partials again, half as loud and a trace higher; at 440 Hz the lowest
        // two lie about 0.4 Hz apart, which makes them beat slowly against each other.
        var second = strings[..3].Select(mode => mode with { Ratio = mode.Ratio * 1.0009, Volume = mode.Volume * 0.5 }).ToArray();
        return (strings.Struck(hertz, 1, 0.8) + second.Struck(hertz, 1) + Crack(350, 0.05) * 0.5 + Crack(2400, 0.015) * 0.12).Fade(0.004, 0.3);
    }

    /// <summary>
    /// Materials has to be written out, since plain Marimba would mean this method.
    /// </summary>
    public static Sound Marimba(double hertz, double strength, double seconds) => Materials.Marimba.Struck(hertz, 0.25 + 0.35 * strength, Math.Pow(330 / hertz, 0.4)) + Crack(1800, 0.012) * 0.3;

    public static Sound Kalimba(double hertz, double strength, double seconds) =>
        Materials.Kalimba.Struck(hertz, 0.3 + 0.4 * strength, Math.Pow(440 / hertz, 0.4)) + Crack(2800, 0.012) * 0.25;

    public static Sound Celesta(double hertz, double strength, double seconds) => Chime.Struck(hertz, 0.2 + 0.3 * strength, Math.Pow(880 / hertz, 0.3));

    /// <summary>Many soft strings, or a choir far away.</summary>
    public static Sound Pad(double hertz, double strength, double seconds)
    {
        // The extra 1.6 seconds make room for the closing fade, so that it starts only when the
        // note is let go.
        var length = seconds + 1.6;
        var choir = Sound.Silence(length);
        // The result of Add is not used, so the loop relies on it changing choir in place. At 220
        // Hz the layers lie at 219.45, 220 and 220.59.
        foreach (var detune in (double[])[0.9975, 1, 1.0027]) choir.Add(Buzz(new Contour(hertz * detune).Wobble(Between(0.2, 0.6), 0.0015), length, 1.3, 14));
        return choir.LowPass(2200, 0.5).Fade(1.1, 1.6);
    }

    public static readonly Timbre Whistle = new(1, 0.045f, 0.012f) { Breath = new(0, 7, 0.12f), Air = new(4200, 0.7f, 0.022f) };

    public static readonly Timbre Flute = new(1, 0.3f, 0.14f, 0.05f, 0.025f, 0.012f) { Breath = new(0, 3, 0.16f), Air = new(3600, 0.6f, 0.05f) };

    /// <summary>
    /// Strong and weak figures alternate: places 1, 3, 5 and 7 hold 1, 0.42, 0.2 and 0.09, while
    /// the even ones stay at 0.05 or less. Their order matters as much as their size.
    /// </summary>
    public static readonly Timbre Clarinet = new(1, 0.05f, 0.42f, 0.05f, 0.2f, 0.04f, 0.09f, 0.02f, 0.03f) { Air = new(1800, 0.8f, 0.012f), Ceiling = 3400 };

    public static readonly Timbre Harmonica = new(1, 0.7f, 0.5f, 0.32f, 0.26f, 0.14f, 0.12f, 0.06f, 0.05f)
    {
        Air = new(3000, 0.7f, 0.02f), Itself = 0.5f, Body = [new(650, 1.2f, 0.4f)], Ceiling = 3200,
    };

    public static readonly Timbre Fiddle = new(Timbre.Rich(24, 1.05))
    {
        Air = new(3000, 0.7f, 0.04f), Itself = 0.4f, Body = [new(290, 2.5f, 0.45f), new(480, 3, 0.45f), new(1150, 2.5f, 0.3f)], Ceiling = 3600,
    };

    /// <summary>
    /// Starts from the same Rich figures as Fiddle; the lower body, at 220, 450 and 900 instead of
    /// 290, 480 and 1150, and the lower ceiling help to set it apart.
    /// </summary>
    public static readonly Timbre Cello = new(Timbre.Rich(24, 1.05))
    {
        Air = new(2600, 0.7f, 0.05f), Itself = 0.5f, Body = [new(220, 2, 0.4f), new(450, 3, 0.4f), new(900, 3, 0.2f)], Ceiling = 2900,
    };
}
