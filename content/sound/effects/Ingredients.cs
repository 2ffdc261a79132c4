using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>What many recipes have in common.</summary>
public static class Ingredients
{
    /// <summary>One grain of sand, dry leaf or splinter.</summary>
    public static Sound Grain(double hertz, double seconds) => Noise(seconds).BandPass(hertz, 2).Decay(seconds, 0.0005);

    /// <summary>The short noise with which one thing meets another.</summary>
    public static Sound Crack(double hertz, double seconds = 0.03) => Noise(seconds).BandPass(hertz, 0.8).Decay(seconds, 0.0007);

    /// <summary>The dull part of a blow.</summary>
    public static Sound Thud(double hertz) => Tone([(0, hertz * 1.8), (0.05, hertz)], 0.2).Decay(0.17, 0.003);

    /// <summary>Wood that moves in jerks: so many a second, through the resonances of boards.</summary>
    public static Sound Creak(double seconds, double from, double to) =>
        Buzz(Contour.Through([(0, from), (seconds, to)]).Wobble(9, 0.12).Wobble(23, 0.08), seconds, 0.3, 48)
            .Through(0, (520, 7, 1), (1050, 9, 0.6), (1750, 9, 0.35)).Fade(seconds * 0.3, seconds * 0.3);

    /// <summary>Moving air, loudest in the middle.</summary>
    public static Sound Whoosh(double seconds, double from, double top, double to, double sharpness = 1.2) =>
        Noise(seconds).BandPass([(0, from), (seconds * 0.5, top), (seconds, to)], sharpness).Fade(seconds * 0.5, seconds * 0.5);

    /// <summary>A bubble in water: it rings shortly and rises in pitch as it comes to the surface.</summary>
    public static Sound Bubble(double hertz, double rise = 0.4)
    {
        var seconds = Math.Clamp(30 / hertz, 0.015, 0.15);
        return Tone([(0, hertz), (seconds, hertz * (1 + rise))], seconds).Decay(seconds, 0.001);
    }

    public static Sound Pop(double from, double to) => Tone([(0, from), (0.06, to)], 0.08).Decay(0.075, 0.004);

    /// <summary>Step by step up the scale G A B D E, from the G above middle C. It sits well on the music of every scene.</summary>
    public static double Scale(int step)
    {
        int[] halves = [0, 2, 4, 7, 9];
        var octave = (int)Math.Floor(step / 5.0);
        return 392 * Math.Pow(2, octave + halves[step - octave * 5] / 12.0);
    }

    /// <summary>A note of that scale, played with a soft mallet on a bar or a bell.</summary>
    public static Sound Note(Mode[] thing, int step, double ring = 1) => thing.Struck(Scale(step), 0.4, ring) + Crack(Scale(step) * 2.5, 0.012) * 0.35;
}
