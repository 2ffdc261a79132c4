/*
 * Describes the sounds of the garden's workplaces as recipes, each a name, numbers and a function
 * that mixes its layers. SoundBank renders them in the background, on several threads at once, so
 * the functions here build new sounds and change nothing shared. Longer mixtures have methods of
 * their own, and Squelch serves squeeze, clay and lick.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>Smithy, mill, salon and spa at work.</summary>
public static class Garden
{
    /// <summary>
    /// Gives the names braid-1 to braid-4, on the steps 5 to 8 of the scale, so each braid sounds
    /// one step higher than the last.
    /// </summary>
    private const int Braids = 4;

    public static readonly Recipe[] All =
    [
        new("anvil", 4, -23, () => Iron.Struck(Near(1175, 0.02), 0.6, 2.6) * 0.6 + Crack(2200, 0.02) + Thud(140) * 0.4),
        new("shoeing", 3, -23, () => Iron.Struck(Near(1760, 0.04), 0.5, 1.1) * 0.5 + Timber.Struck(Near(420), 0.6) * 0.5 + Crack(2600, 0.015)),
        new("new-shoes", 1, -23, NewShoes),
        new("squeeze", 3, -24, Squeeze),
        .. Enumerable.Range(0, Braids).Select(i => new Recipe($"braid-{i + 1}", 1, -24, () => Pop(380, 760) * 0.4 + Note(Kalimba, 5 + i, 0.5))),
        new("bubbling", 1, -25, () => Scatter(1.5, 50, _ => Bubble(Between(220, 620), 0.7) * Between(0.3, 0.8)).Loop(0.2), Loops: true),
        new("clay", 2, -25, () => Squelch(0.25) + Pop(240, 130) * 0.6 + Pop(520, 800).After(0.24) * 0.35 + Pop(620, 950).After(0.34) * 0.35),
        new("lick", 2, -26, () => Together((0, Squelch(0.16)), (0.3, Squelch(0.16)), (0.6, Squelch(0.2) + Pop(420, 640).After(0.16) * 0.25))),
        new("slurp", 2, -25, () => Crack(1300, 0.07) + Scatter(0.6, 40, t => Bubble(Near(380 + 700 * t, 0.2)) * 0.3) + Whoosh(0.6, 700, 1500, 2300, 3) * 0.5),
        new("pips", 1, -27, () => Together([.. Enumerable.Range(0, 5).Select(i => (i * 0.1, Pop(Near(620), 900)))])),
        new("rainbow", 1, -27, () => Together([.. Enumerable.Range(0, 7).Select(i => (i * 0.09, Note(Kalimba, 3 + i, 0.7)))]).Room(1.2, 0.3)),
        new("harp", 2, -25, Harp),
    ];

    /// <summary>Four steps on stone, each ringing a little higher.</summary>
    private static Sound NewShoes() =>
        Together([.. Enumerable.Range(0, 4).Select(i => (0.1 + i * 0.3, Rock.Struck(Near(700), 0.5) * 0.6 + Note(Chime, 8 + i, 0.4) * 0.5))]);

    /// <summary>
    /// The creak sets in at 0.25, before the squelch of 0.35 is over, so the two run into each
    /// other.
    /// </summary>
    private static Sound Squeeze() => Thud(130) * 0.25 + Squelch(0.35) + Creak(0.3, 60, 90).After(0.25) * 0.12;

    /// <summary>
    /// The length drives noise, sweep and decay together, so a short lick of 0.16 still falls the
    /// whole way from 1500 to 420. The bubbles stay 12, and therefore lie closer in a shorter one.
    /// </summary>
    private static Sound Squelch(double seconds) =>
        Noise(seconds).BandPass([(0, 1500), (seconds, 420)], 2).Decay(seconds, 0.01) + Scatter(seconds, 12, _ => Bubble(Between(300, 900)) * 0.3);

    /// <summary>Up the scale and half of the way back.</summary>
    private static Sound Harp()
    {
        int[] steps = [0, 2, 3, 5, 7, 8, 10, 8, 7, 5];
        // Drawn once for the whole run, so that the notes keep their distances: it goes from step
        // -3 up to 7, or from -1 up to 9.
        var first = Between(0, 1) < 0.5 ? -3 : -1;
        // Ten strings, 0.2 apart: the top is plucked at 1.2 and the last at 1.8, while earlier
        // ones still ring.
        return Together([.. steps.Select((step, i) => (i * 0.2, HarpString(Scale(first + step))))]).Room(1.2, 0.3);
    }

    /// <summary>
    /// The filter follows the pitch, 800 for a string of 200 hertz, so that high strings are not
    /// duller than low ones.
    /// </summary>
    private static Sound HarpString(double hertz) =>
        Strings.Pluck(hertz, seconds: 1.6, ring: 1.8, brightness: 2400, softening: 0.35).LowPass(hertz * 4, 0.5).Fade(0.002, 0.2);
}
