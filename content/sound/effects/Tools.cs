/*
 * Makes the swings and hits of tools, and the breaking of bushes, trees, rocks and machines. A hit
 * is a struck material with a thud and a crack on top; a break adds snaps, rubble or tumbling
 * pieces that die away after it. Leaves, Snap, Rubble and Tumble are the shared debris, and they
 * draw new pitches on each call, so repeated snaps differ. The longer scenes place such parts on a
 * time line with Together.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>Axe, saw and hammer, and what they do to bushes, trees and rocks.</summary>
public static class Tools
{
    /// <summary>
    /// The tree's cracks start at 0.35 s plus the root of i / 7, so they crowd together: 0.35,
    /// 0.73, 0.88 and 1.00 s for the first four. The crash waits until 1.95 s.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("swing", 4, -25, () => Whoosh(Near(0.26), 350, Near(1250), 450, 1.6)),
        new("hit-bush", 3, -24, () => Leaves(0.24, 90) * 1.4 + Snap() * 0.5 + Crack(350, 0.06) * 0.9),
        new("hit-wood", 5, -22, () => Timber.Struck(Near(290, 0.06), 0.75) * 0.8 + Thud(110) * 0.35 + Crack(Near(1500), 0.035) * 2.2 + Scatter(0.2, 7, _ => Timber.Struck(Near(1300, 0.3), 0.5, 0.4) * 0.1)),
        new("hit-rock", 4, -22, () => Rock.Struck(Near(1050, 0.08), 0.6) * 0.8 + Thud(130) * 0.3 + Crack(Near(2000), 0.02) * 1.5 + Rubble(0.25, 12) * 0.5),
        new("hit-nothing", 2, -25, () => Timber.Struck(Near(270), 0.45) * 0.6 + Thud(130) * 0.25 + Crack(500, 0.05)),
        new("break-bush", 2, -22, () => Leaves(0.5, 170) + Snap() + Snap().After(0.07) + Snap().After(0.16) * 0.7 + Thud(110) * 0.2),
        new("break-wood", 2, -19, () => Snap() + Snap().After(0.05) + Timber.Struck(210, 0.75, 1.4) + Crack(1200, 0.08) * 2.5 + Thud(85) * 0.5 + Tumble(Timber, 460, 7) * 0.6),
        new("break-rock", 2, -19, () => Rock.Struck(620, 0.6, 1.5) + Crack(900, 0.1) * 2 + Thud(80) * 0.5 + Rubble(0.75, 70) * 1.3 + Tumble(Rock, 900, 9) * 0.4),
        new("tree-fall", 2, -18, TreeFall),
        new("saw", 1, -26, () => Saw(1, 3.25).Loop(0.25), Loops: true),
        new("hammer", 3, -21, () => Plank.Struck(Near(300), 0.7) * 0.6 + Iron.Struck(Near(1650, 0.05), 0.3, 0.4) * 0.15 + Crack(1100, 0.03) * 2 + Thud(120) * 0.25),
        new("machine-breaks", 1, -19, MachineBreaks),
    ];

    /// <summary>
    /// Grains lose 80% of their volume between t = 0 and t = 1, while the noise beneath them decays
    /// over the same length.
    /// </summary>
    internal static Sound Leaves(double seconds, int count) =>
        Scatter(seconds, count, t => Grain(Near(2700, 0.5), 0.025) * (Between(0.1, 0.6) * (1 - 0.8 * t))) + Noise(seconds).BandPass(1700, 0.6).Decay(seconds, 0.01) * 0.25;

    internal static Sound Snap() => Timber.Struck(Near(760, 0.2), 0.8, 0.6) * 0.6 + Crack(Near(2200), 0.015) * 1.5;

    internal static Sound Rubble(double seconds, int count) =>
        Scatter(seconds, count, t => Rock.Struck(Near(1300, 0.5), 0.5, 0.7) * (Between(0.05, 0.4) * (1 - 0.85 * t)));

    /// <summary>Pieces that fall and come to rest, ever faster and softer.</summary>
    internal static Sound Tumble(Mode[] material, double hertz, int pieces)
    {
        var fall = Sound.Silence(1.1);
        // The gap shrinks towards half its size and each piece has 0.78 of the volume before it:
        // with seven pieces, the last one sounds at about 0.23. The cast matters, since
        // whole-number division would give 0 each time and the pace would stay even.
        for (var (i, time) = (0, 0.12); i < pieces; i++, time += Near(0.13, 0.3) * (1 - (double)i / pieces / 2)) fall.Add(material.Struck(Near(hertz, 0.25), 0.5, 0.8), time, Math.Pow(0.78, i));
        return fall;
    }

    /// <summary>
    /// Speed scales both the hiss of the blade and the buzz of the teeth, so they slow down as one:
    /// at 0.5 they sit at 1150 and 66 Hz. A plain number serves as a steady speed.
    /// </summary>
    private static Sound Saw(Contour speed, double seconds)
    {
        var blade = Noise(seconds).BandPass(new(t => 2300 * speed.At(t)), 1.1);
        var teeth = Buzz(new(t => 132 * speed.At(t)), seconds, 0.8, 24).Through(0.08, (420, 3, 0.7), (1250, 4, 0.8));
        return (blade * 0.7 + teeth * 0.35).Shape(new(t => 1 + 0.12 * Math.Sin(Math.Tau * 8 * t))).LowPass(4200);
    }

    /// <summary>
    /// The creak sinks from 60 to 24 as the machine stalls, and the iron breaks at 0.3 s, before
    /// the creak has ended. Tumble waits 0.12 s before its first piece, so debris is first heard at
    /// 0.47 s.
    /// </summary>
    private static Sound MachineBreaks() => Together(
        (0, Creak(0.4, 60, 24) * 0.4),
        (0.3, Iron.Struck(420, 0.5) * 0.5 + Thud(70)),
        (0.35, Tumble(Iron, 900, 5) * 0.25),
        (0.4, Noise(0.9).BandPass(2600, 0.8).Fade(0.1, 0.8) * 0.15));

    /// <summary>It groans, cracks ever more often, rushes through the air and lands.</summary>
    private static Sound TreeFall() => Together([
        (0, Creak(1.3, 22, 75) * 0.12),
        .. Enumerable.Range(0, 7).Select(i => (0.35 + Math.Sqrt(i / 7.0), Snap() * (0.15 + 0.06 * i))),
        (0.75, Noise(1.3).BandPass([(0, 500), (1.2, 1900)], 0.7).Shape([(0, 0), (1.1, 0.6), (1.3, 0.2)])),
        (1.95, Thud(62) + Timber.Struck(130, 0.5, 1.8) * 0.7 + Crack(300, 0.25) * 3.6),
        (1.95, Leaves(1.1, 260) * 0.8)]).Room(0.8, 0.1);
}
