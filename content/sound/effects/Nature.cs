/*
 * Makes the birds, farm animals, insects and weather heard around the ranch. Calls are built from
 * gliding tones or filtered buzzes, placed in time by Together or Phrase, and sent through a room
 * to set them at a distance. The backgrounds are long stretches of noise, bubbles or chirps, moved
 * by slow gusts and closed into loops with Loop or Wrap. Random phases and pitches are drawn while
 * a recipe is being made, after Render has called Chance.Begin.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>What lives and moves around the ranch, from afar.</summary>
public static class Nature
{
    /// <summary>
    /// Render leaves the ends of a looping entry as they are, so each one closes its own seam. The
    /// crickets are placed to end near 20 s and then rest until the wrap at 23.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("bird-finch", 5, -24, () => Chirps(7, 0.085, 4300, 3100).Room(1.2, 0.3)),
        new("bird-tit", 4, -24, () => Chirps(6, 0.19, 3600, 3550, 2900).Room(1.2, 0.3)),
        new("bird-thrush", 5, -23.5, () => Phrase(6).Room(1.4, 0.35)),
        new("cuckoo", 1, -25, () => Together((0, Hoo(660, 0.2)), (0.36, Hoo(525, 0.34))).Room(1.8, 0.5)),
        new("owl", 1, -27, () => Together((0, Hoo(390, 0.5)), (0.85, Hoo(385, 0.18)), (1.1, Hoo(395, 0.8))).Room(2, 0.5)),
        new("woodpecker", 2, -27, () => Together([.. Enumerable.Range(0, 15).Select(i => (i * 0.052, Timber.Struck(Near(900, 0.03), 0.5) * Math.Pow(0.9, i)))]).Room(1.5, 0.5)),
        new("cow-far", 2, -29, () => Far(Moo())),
        new("sheep-far", 2, -29, () => Far(Baa())),
        new("cluck", 3, -28, () => Together((0, Crow(0.07, 380, 430)), (0.13, Crow(0.07, 400, 450)), (0.26, Crow(0.07, 390, 440)), (0.42, Crow(0.2, Near(520), 640)))),
        new("quack", 3, -28, () => Together((0, Quack()), (0.24, Quack() * 0.8), (0.46, Quack() * 0.55))),
        new("rooster-far", 1, -29, () => Far(Together((0, Crow(0.18, 520, 640)), (0.24, Crow(0.14, 640, 700)), (0.42, Crow(0.25, 720, 880)), (0.7, Crow(0.8, 860, 560))))),

        new("wind", 1, -36, () => Wind(14, 380).Loop(2), Loops: true),
        new("stream", 1, -32, () => (Scatter(12, 900, _ => Bubble(Between(400, 2200)) * Between(0.03, 0.25)) + Noise(12).BandPass(900, 0.6) * 0.08).Loop(1), Loops: true),
        new("crickets", 1, -40, () => Together((0, Cricket(2900, 5)), (6.1, Cricket(3300, 7)), (9.8, Cricket(2650, 4)), (16.4, Cricket(3050, 6))).Wrap(23), Loops: true),
        new("meadow", 1, -34, () => Air(16, 420), Loops: true),
        new("forest", 1, -34, () => Air(20, 300), Loops: true),
    ];

    /// <summary>Wind, and what it does to leaves. Who sings in them is never the same for long, and comes by itself.</summary>
    private static Sound Air(double seconds, double wind) =>
        (Wind(seconds + 2, wind) + (Noise(seconds + 2).BandPass(2200, 0.6) * 0.035).Shape(Gusts(0.23))).Loop(2);

    /// <summary>A few chirps of three, and then it rests.</summary>
    private static Sound Cricket(double hertz, int chirps) => Together([.. Enumerable.Range(0, chirps * 3).Select(
        i => (i / 3 * Near(0.72, 0.02) + i % 3 * 0.045, Tone(hertz, 0.03).Fade(0.01, 0.015) * Math.Sin(Math.PI * (i / 3 + 1) / (chirps + 1))))]);

    private static Sound Wind(double seconds, double hertz)
    {
        // One contour drives both the band and the volume, so stronger wind also sounds brighter;
        // two separate calls would draw different phases and lose that link. At 380 Hz the centre
        // moves between about 236 and 562 Hz.
        var gusts = Gusts(0.19);
        return Noise(seconds).BandPass(new(t => hertz * (0.5 + gusts.At(t))), 1.3).Shape(gusts);
    }

    /// <summary>Slow rising and falling that does not seem to repeat.</summary>
    private static Contour Gusts(double pace)
    {
        // The phases are drawn once, outside the function, so the curve stays smooth while it is
        // read.
        var (a, b) = (Between(0, 6), Between(0, 6));
        // The result stays between 0.12 and 0.98, so the wind never stops fully or turns negative.
        // The second sine runs 2.3 times as fast, and both come together again only after ten slow
        // turns, about 53 s at a pace of 0.19.
        return new(t => 0.55 + 0.25 * Math.Sin(a + Math.Tau * pace * t) + 0.18 * Math.Sin(b + Math.Tau * pace * 2.3 * t));
    }

    private static Sound Far(Sound voice) => voice.LowPass(1300).Room(2, 0.7);

    /// <summary>
    /// Pitches are taken in turn, so six chirps over three pitches sing the motif twice. At least
    /// one pitch is needed, as i % 0 throws. A chirp fills 0.7 of the pace and leaves the rest as a
    /// gap.
    /// </summary>
    private static Sound Chirps(int count, double pace, params double[] hertz) =>
        Together([.. Enumerable.Range(0, count).Select(i => (i * pace, Glide(Near(hertz[i % hertz.Length], 0.03), 0.8, pace * 0.7)))]);

    /// <summary>A few fluted notes with slides between.</summary>
    private static Sound Phrase(int notes)
    {
        // A note and its gap take at most 0.33 s, so the spare 0.3 s leaves room for the longest
        // draws up to twelve notes. Six notes end by 1.91 s in a buffer of 2.1.
        var phrase = Sound.Silence(notes * 0.3 + 0.3);
        for (var (i, time) = (0, 0.0); i < notes; i++)
        {
            var length = Between(0.08, 0.26);
            phrase.Add(Glide(Between(1700, 3000), Between(0.8, 1.25), length), time, Between(0.6, 1));
            time += length + Between(0.01, 0.07);
        }
        return phrase;
    }

    /// <summary>
    /// Here the second argument is a ratio and not a pitch: 4300 with 0.8 ends at 3440 Hz.
    /// </summary>
    private static Sound Glide(double hertz, double to, double seconds) => Tone([(0, hertz), (seconds, hertz * to)], seconds, 1, 0.08).Fade(seconds * 0.3, seconds * 0.5);

    private static Sound Hoo(double hertz, double seconds) =>
        (Tone([(0, hertz * 0.97), (0.05, hertz), (seconds, hertz * 0.98)], seconds, 1, 0.12, 0.04) + Noise(seconds).BandPass(hertz, 4) * 0.15).Fade(0.06, seconds * 0.5);

    private static Sound Moo() =>
        Buzz([(0, 118), (0.4, 152), (1.2, 145), (1.6, 105)], 1.6).Through(0.1, (Contour.Through([(0, 280), (0.5, 560), (1.6, 380)]), 4, 1), (950, 5, 0.4)).Fade(0.25, 0.4);

    /// <summary>
    /// Pitch and volume wobble at the same rate of 8, which makes the bleat.
    /// </summary>
    private static Sound Baa() =>
        Buzz(new Contour(Near(215)).Wobble(8, 0.03), 0.9, 0.8).Through(0.1, (700, 4, 1), (1500, 5, 0.6)).Shape(new Contour(1).Wobble(8, 0.5)).Fade(0.08, 0.3);

    private static Sound Quack() => Buzz([(0, Near(260)), (0.16, 205)], 0.16, 0.5).Through(0.1, (1050, 5, 1), (2300, 5, 0.6)).Fade(0.015, 0.07);

    /// <summary>
    /// The highest pitch comes at 30% of the call. From 520 to 640 it rises early and then holds;
    /// from 860 to 560 it holds first and then sinks.
    /// </summary>
    private static Sound Crow(double seconds, double from, double to) =>
        Buzz([(0, from), (seconds * 0.3, Math.Max(from, to)), (seconds, to)], seconds, 0.8, 12).Through(0.2, (1100, 3, 1)).Fade(0.03, seconds * 0.3);
}
