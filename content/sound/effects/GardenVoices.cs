/*
 * Describes what is hit, broken and heard in the garden as recipes, which SoundBank renders by
 * name on several threads at once. One-shot sounds come first in the list, and after them the
 * loops for the places. The methods below are the layers that recipes share: Soil for rubble, Hum
 * for hive and bees, Splashing for the waters, Coo within Cooing. They build a new sound at each
 * call; the only shared state is the two melodies, which are read and must not be written to.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;
using static Content.Sounds.Tools;

namespace Content.Sounds;

/// <summary>What is heard only in the garden: what is cleared there, and the voice of each quarter.</summary>
public static class GardenVoices
{
    /// <summary>Steps of the scale, so that it sits well on the music.</summary>
    private static readonly int[] Waltz = [5, 7, 8, 10, 8, 7, 6, 8, 9, 8, 6, 4], Reply = [8, 7, 5, 4, 5, 7, 6, 4, 3, 4, 6, 5];

    /// <summary>
    /// Things that can be cleared come in pairs, hit- and break-. A hit has three or four takes, as
    /// it is heard again and again, and a break has one. Each recipe marked Loops ends in Loop or
    /// Wrap, which a new one needs too, or its seam would be heard. Loop serves steady sounds such
    /// as the fountain, Wrap those made of single events, and it is given the length of the round.
    /// GameSounds lists barrel-organ and music-box by name to keep their pitch fixed, so renaming
    /// them here means renaming them there.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("hit-gate", 3, -23, () => Leaves(0.24, 80) * 1.2 + Iron.Struck(Near(520), 0.5) * 0.35),
        new("break-gate", 1, -21, () => Leaves(0.5, 150) + Creak(0.3, 70, 30) * 0.3 + Tumble(Iron, 620, 6) * 0.35),
        new("hit-slag", 3, -22, () => Iron.Struck(Near(880), 0.6, 0.5) * 0.4 + Thud(120) * 0.3 + Rubble(0.3, 20)),
        new("break-slag", 1, -20, () => Thud(80) * 0.5 + Rubble(0.7, 70) * 1.3 + Tumble(Iron, 1100, 6) * 0.25),
        new("hit-twigs", 3, -23, () => Snap() + Snap().After(Near(0.05)) * 0.7 + Timber.Struck(Near(420), 0.8) * 0.5),
        new("break-twigs", 1, -21, () => Scatter(0.45, 9, _ => Snap()) + Thud(95) * 0.4 + Tumble(Timber, 700, 7) * 0.5),
        new("hit-hive", 3, -23, () => Timber.Struck(Near(260), 0.65, 1.5) + Crack(1200) + Hum(0.5).Fade(0.1, 0.3) * 0.2),
        new("break-hive", 1, -21, () => Snap() + Timber.Struck(220, 0.65, 1.6) + Hum(1.1).Fade(0.15, 0.8) * 0.3),
        new("hit-marble", 3, -22, () => Rock.Struck(Near(1500, 0.08), 0.8, 2.5) + Crack(2600, 0.015) * 1.5 + Thud(140) * 0.2),
        new("break-marble", 1, -20, () => Rock.Struck(880, 0.8, 2.5) + Thud(75) * 0.5 + Tumble(Rock, 1500, 10) * 0.6),
        new("hit-reeds", 3, -25, () => Whoosh(0.22, 1100, Near(2400), 1600).LowPass(5000) * 0.8 + Leaves(0.2, 50) + Bubble(Near(600)).After(0.08) * 0.15),
        new("break-reeds", 1, -23, () => Leaves(0.5, 160) + Scatter(0.4, 10, _ => Bubble(Between(400, 1100)) * 0.15) + Croak().After(0.3) * 0.12),
        new("hit-stall", 3, -22, () => Plank.Struck(Near(260), 0.7) * 0.7 + Crack(Near(900), 0.09) * 2),
        new("break-stall", 1, -20, () => Snap() + Whoosh(0.4, 300, 900, 250) + Tumble(Plank, 380, 7) * 0.7),
        new("hit-pottery", 3, -23, () => Glass.Struck(Near(720), 0.5, 0.2) * 0.7 + Crack(1800, 0.02) * 1.5),
        new("break-pottery", 1, -21, () => Crack(1400, 0.08) * 2 + Scatter(0.5, 16, t => Glass.Struck(Near(1700, 0.4), 0.5, 0.1) * (0.4 - 0.3 * t))),
        new("hit-crystal", 4, -24, () => Note(Glass, (int)Between(7, 12), 0.6) + Crack(2400, 0.015)),
        new("break-crystal", 1, -22, () => Together([.. Enumerable.Range(0, 6).Select(i => (i * 0.06, Note(Glass, 7 + i, 0.7)))]) * 0.5 + Rubble(0.4, 24)),
        new("hit-stump", 3, -22, () => Timber.Struck(Near(230), 0.6, 0.8) * 0.7 + Thud(100) * 0.25 + Crack(Near(800), 0.09) * 2.4),
        new("break-stump", 1, -20, () => Creak(0.3, 30, 70) * 0.3 + (Snap() + Pop(130, 70) + Thud(70) * 0.6 + Soil(0.6)).After(0.12)),
        new("hit-roses", 3, -24, () => Leaves(0.2, 60) + Snap() * 0.4 + Strings.Pluck(Near(196, 0.1), 0.25, 0.2, 1800) * 0.6),
        new("break-roses", 1, -22, () => Leaves(0.6, 130) + Snap() * 0.7 + Tune([7, 5, 8], 0.09, step => Note(Kalimba, step, 0.3)).After(0.1) * 0.16),
        new("hit-planks", 3, -22, () => Plank.Struck(Near(170), 0.6, 1.4) * 0.8 + Crack(Near(1100), 0.04) * 1.5 + Creak(0.22, 90, 50).After(0.06) * 0.2),
        new("break-planks", 1, -20, () => Snap() + Creak(0.25, 110, 40) * 0.25 + Tumble(Plank, 240, 6) * 0.8 + Splashing(0.5).Fade(0.05, 0.4).After(0.3)),
        new("hit-brick", 3, -22, () => Rock.Struck(Near(640, 0.08), 0.5, 0.9) * 0.8 + Thud(125) * 0.3 + Leaves(0.22, 50) * 0.8),
        new("break-brick", 1, -20, () => Thud(85) * 0.5 + Tumble(Rock, 560, 10) + Leaves(0.5, 110) * 0.7 + Soil(0.7) * 0.5),
        new("hit-pillar", 3, -22, () => Rock.Struck(Near(380, 0.05), 0.6, 3) + Crack(Near(1500), 0.025) * 1.5 + Soil(0.3) * 0.6),
        new("break-pillar", 1, -19, () => Crack(700, 0.12) * 2 + Thud(62) * 0.7 + Tumble(Rock, 300, 5) + Thud(70).After(0.3) * 0.5 + Rubble(0.8, 40)),
        new("hit-statue", 3, -23, () => Rock.Struck(Near(820, 0.05), 0.7, 5) + Crack(2100, 0.015) * 1.2 + Rubble(0.2, 6) * 0.4),
        new("break-statue", 1, -20, () => Rock.Struck(520, 0.7, 5) + Crack(1300, 0.06) * 1.5 + Thud(90) * 0.4 + Tumble(Rock, 1050, 7) * 0.7),
        new("snip", 2, -24, Snip),
        new("ribbon-cut", 2, -21, () => Snip() + Pop(300, 700) + Tune([5, 7, 10], 0.09, step => Note(Chime, step)).After(0.05) * 0.5),

        new("firework", 3, -25, () => (Thud(Near(110)) * 0.3 + Crack(600, 0.25) * 2 + Crackle(0.9).After(0.2) * 1.6).Room(1.4, 0.4)),
        new("frog", 2, -30, () => Together((0, Croak()), (0.3, Croak()), (0.62, Croak())).Room(1, 0.3)),
        new("dove", 1, -30, () => Cooing().Room(1.4, 0.4)),
        new("forge", 1, -31, () => (Noise(5).LowPass(420) * 0.5 + Scatter(5, 70, _ => Grain(Near(1900, 0.6), 0.012) * Between(0.1, 1))).Loop(0.5), Loops: true),
        new("mill-wheel", 1, -31, () => Repeat(1.1, 4, Paddle).Wrap(4.4) + Splashing(4.9).Loop(0.5) * 0.15, Loops: true),
        new("bees", 1, -36, () => (Hum(4) + Hum(4)).Loop(0.6), Loops: true),
        new("wind-chimes", 1, -32, () => Scatter(9, 13, _ => Note(Chime, (int)Between(8, 14)) * Between(0.3, 1)).Wrap(9), Loops: true),
        new("barrel-organ", 1, -34, () => (Tune(Waltz, 0.36, Pipe) + Tune(Reply, 0.36, Pipe).After(15)).Wrap(32), Loops: true),
        new("music-box", 1, -34, () => (Tune(Reply, 0.42, Tine) + Tune(Waltz, 0.42, Tine).After(7)).Wrap(16), Loops: true),
        new("dovecote", 1, -35, () => Together((0, Cooing()), (5.2, Cooing() * 0.5), (12.5, Cooing() * 0.8)).Wrap(21), Loops: true),
        new("mud-pot", 1, -34, () => Scatter(9, 16, _ => Pop(Near(170, 0.3), Near(330, 0.2)) * Between(0.3, 1)).Wrap(9), Loops: true),
        new("warm-spring", 1, -33, () => Scatter(6, 260, _ => Bubble(Between(240, 900), 0.7) * Between(0.1, 0.6)).Loop(0.5), Loops: true),
        new("waterfall", 1, -32, () => (Noise(4).BandPass(700, 0.4).LowPass(2600) + Splashing(4)).Loop(0.5), Loops: true),
        new("fountain", 1, -30, () => Splashing(4).Loop(0.5), Loops: true),
    ];

    /// <summary>
    /// Five steps above the written melody: the 4 that ends the waltz is played as 9.
    /// </summary>
    private static Sound Tine(int step) => Note(Kalimba, step + 5, 0.8);

    /// <summary>
    /// Step i starts at i * pace, however long its note rings. The waltz has 12 steps, so at 0.36
    /// its last one starts at 3.96. The organ's reply comes in at 15 and starts its last note at
    /// 18.96, which leaves a long rest before the round of 32 is over. An empty melody gives no
    /// notes.
    /// </summary>
    private static Sound Tune(int[] steps, double pace, Func<int, Sound> play) => Together([.. steps.Select((step, i) => (i * pace, play(step)))]);

    /// <summary>A ribbon goes at the first cut and takes the sound of the hit with it, so its end needs the scissors too.</summary>
    private static Sound Snip() => Crack(2600, 0.05).LowPass(5500) * 2 + Iron.Struck(Near(1900), 0.4, 0.3).After(0.05) * 0.3;

    /// <summary>
    /// A pipe lasts 0.34 and the organ's pace is 0.36, so notes are parted by a breath of 0.02. A
    /// quicker pace would make them overlap.
    /// </summary>
    private static Sound Pipe(int step) => Tone(new Contour(Scale(step)).Wobble(6, 0.004), 0.34, 1, 0.3, 0.2).Fade(0.04, 0.12);

    /// <summary>
    /// Grains grow weaker with t: the weight is 1 at t = 0 and 0.25 at 0.75. The factor beside it
    /// keeps them uneven.
    /// </summary>
    private static Sound Crackle(double seconds) => Scatter(seconds, 40, t => Grain(Near(2400, 0.4), 0.015) * (1 - t) * Between(0.3, 1));

    /// <summary>Earth and mortar that trickle down.</summary>
    private static Sound Soil(double seconds) => Scatter(seconds, (int)(seconds * 120), t => Grain(Near(1100, 0.5), 0.02) * (0.6 - 0.5 * t));

    /// <summary>
    /// Pitch and wobble are drawn anew at each call. That is why bees adds two hums: they drift
    /// against each other, where one sound doubled would only be louder.
    /// </summary>
    private static Sound Hum(double seconds) => Buzz(new Contour(Near(215)).Wobble(Near(2.3, 0.3), 0.05), seconds, 1, 12).BandPass(600, 0.7);

    /// <summary>
    /// One croak lasts 0.2. The frog starts them at 0, 0.3 and 0.62, so there are short pauses
    /// between them, and the drawn band near 620 makes each a little different.
    /// </summary>
    private static Sound Croak() => Buzz([(0, 34), (0.2, 46)], 0.2, 0.3, 48).Through(0, (Near(620), 5, 1), (1500, 6, 0.5)).Fade(0.03, 0.06);

    /// <summary>
    /// The four coos end at 0.22, 0.85, 1.25 and 1.6. The dovecote starts its last call at 12.5, so
    /// it is over by 14.1, well within the round of 21.
    /// </summary>
    private static Sound Cooing() => Together((0, Coo(0.22)), (0.3, Coo(0.55)), (1, Coo(0.25)), (1.35, Coo(0.25)));

    /// <summary>
    /// The bend scales with the length: a coo of 0.55 is highest at 0.165 and fades over its last
    /// 0.275.
    /// </summary>
    private static Sound Coo(double seconds) => Tone([(0, 470), (seconds * 0.3, 540), (seconds, 460)], seconds, 1, 0.1).Fade(0.05, seconds * 0.5);

    /// <summary>
    /// The number of bubbles is fixed at 500, unlike the grains of Soil. Over 4 seconds that is 125
    /// a second, over 0.5 it is 1000, so a changed length also changes how dense the water sounds.
    /// </summary>
    private static Sound Splashing(double seconds) =>
        Scatter(seconds, 500, _ => Bubble(Between(700, 3000)) * Between(0.03, 0.2)) + Noise(seconds).BandPass(2400, 0.5) * 0.1;

    /// <summary>
    /// Handed to Repeat as a function, so that strokes need not be alike. The creak ends last, at
    /// 0.4 + 0.4 = 0.8, before the next stroke at 1.1. Four strokes make 4.4, the length that the
    /// mill wheel's Wrap is given; a change of pace or count has to change that too, and the
    /// water's 4.9 with its 0.5 of Loop.
    /// </summary>
    private static Sound Paddle() =>
        Scatter(0.7, 30, _ => Bubble(Between(350, 1400)) * Between(0.05, 0.3)) + Whoosh(0.7, 500, 1100, 600) * 0.3 + Creak(0.4, 26, Near(38)).After(0.4) * 0.1;
}
