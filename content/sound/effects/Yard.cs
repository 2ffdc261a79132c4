/*
 * Makes the sounds of water and washing, of doors, gates and the till, and of visitors' voices.
 * Water is noise in a moving band with bubbles scattered over it. Doors and gates are put together
 * from Latch, Creak or Hinge and a struck plank, in the order in which the parts would move.
 * Visitors pass a drawn base pitch and a melody of factors to Mumble.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;
using static Content.Sounds.Voices;

namespace Content.Sounds;

/// <summary>Water, doors and people on the ranch.</summary>
public static class Yard
{
    /// <summary>
    /// An opening starts with the latch and then creaks, while a closing creaks first and latches
    /// last. In door-close the slam at 0.28 s covers the end of the 0.3 s creak, so no gap is heard
    /// between them. The looping entries close their seams through Repeat or Loop, as Render does
    /// not fade them.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("pump", 2, -28, () => Creak(0.3, 190, 260) * 0.15 + Thud(100).After(0.28) * 0.4 + Gush(0.9).After(0.25)),
        new("splash", 3, -22, () => Noise(0.5).BandPass([(0, 2400), (0.5, 700)], 0.7).Decay(0.45, 0.008) * 0.8 + Scatter(0.5, 40, t => Bubble(Between(400, 1900)) * (0.4 * (1 - t)))),
        new("dripping", 1, -29, () => Repeat(0.5, 8, () => Bubble(Between(900, 1500), 0.6) + Bubble(Between(1300, 1900), 0.5).After(0.05) * 0.3), Loops: true),
        new("wash", 1, -24, () => Repeat(0.8, 4, () => Scrub(0.4) + Scrub(0.28).After(0.42) * 0.7), Loops: true),
        new("lather", 3, -22, () => Scatter(0.5, 26, t => Bubble(Between(500, 900) * (1 + 2 * t)) * Between(0.15, 0.45)) + Scrub(0.45) * 0.5),
        new("shower", 1, -26, Shower, Loops: true),
        new("steam", 2, -27, () => Noise(1.1).BandPass([(0, 4000), (1.1, 2600)], 1.2).LowPass(6000).Fade(0.12, 0.8)),
        new("gleam", 2, -24, () => Together((0, Note(Chime, 10, 0.7)), (0.07, Note(Chime, 12, 0.7)), (0.14, Note(Chime, 15, 0.9))).Room(0.9, 0.3)),
        new("ratchet", 1, -25, () => Repeat(0.65, 4, () => Scatter(0.26, 7, _ => Iron.Struck(Near(2400, 0.05), 0.3, 0.12) * 0.3) + Latch().After(0.36) * 0.5), Loops: true),

        new("door-open", 2, -24, () => Latch() + Creak(0.5, Near(42), 78).After(0.07) * 0.35),
        new("door-close", 2, -22, () => Together((0, Creak(0.3, 75, 50) * 0.2), (0.28, Plank.Struck(130, 0.6, 1.2) + Thud(90) * 0.6 + Crack(420, 0.06) * 1.5), (0.32, Latch()))),
        new("barn-open", 1, -20, () => Latch() + Creak(1.3, Near(36), 72).After(0.1) * 0.4 + (Plank.Struck(95, 0.7, 1.2) + Thud(70) * 0.6).After(1.35)),
        new("gate-open", 2, -24, () => Latch() + Hinge(0.7, Near(430), 610).After(0.08)),
        new("gate-close", 2, -22, () => Together((0, Hinge(0.4, 590, 450)), (0.42, Plank.Struck(190, 0.6) + Iron.Struck(620, 0.3, 0.6) * 0.25 + Crack(600, 0.05)), (0.5, Latch()))),

        new("till", 3, -24, () => Latch() * 0.4 + Note(Chime, 8, 0.6).After(0.05) + Scatter(0.25, 4, _ => Coin.Struck(Near(3700, 0.1), 0.4, 0.35) * 0.08).After(0.16)),

        new("visitor-hello", 4, -24, () => Mumble(Person(), 2, 0.17, [(0, 1), (0.4, 1.35), (1, 1.15)])),
        new("visitor-happy", 4, -23, () => Mumble(Person(), 7, 0.135, [(0, 1), (0.2, 1.35), (0.45, 1.05), (0.7, 1.5), (1, 1.25)])),
        new("visitor-angry", 4, -23, () => Mumble(Person() * 0.8, 6, 0.17, [(0, 1.2), (0.15, 1.3), (0.6, 0.95), (1, 0.75)], 0.05)),
    ];

    /// <summary>
    /// The draw is made once, before Mumble runs, so a visitor keeps one voice for the whole
    /// phrase. The angry one lowers it by a fifth, to between 104 and 200.
    /// </summary>
    private static double Person() => Between(130, 250);

    private static Sound Shower()
    {
        var spray = Noise(2.3).BandPass(new Contour(2600).Wobble(5, 0.08), 0.6).LowPass(5000);
        // Spray and drops both last 2.3 s, so the 0.3 s given to Loop finds both layers at the
        // seam.
        return (spray * 0.5 + Scatter(2.3, 260, _ => Bubble(Between(1000, 3000)) * Between(0.03, 0.16))).Loop(0.3);
    }

    /// <summary>
    /// Two iron clicks 0.04 s apart sound like a bolt that lifts and drops. Only the first one
    /// varies in pitch.
    /// </summary>
    private static Sound Latch() => Iron.Struck(Near(1900, 0.06), 0.3, 0.25) * 0.3 + Plank.Struck(420, 0.5, 0.5) * 0.4 + Iron.Struck(1500, 0.3, 0.2).After(0.04) * 0.15;

    /// <summary>Iron that wants oil.</summary>
    private static Sound Hinge(double seconds, double from, double to) =>
        (Buzz(Contour.Through([(0, from), (seconds * 0.6, to), (seconds, to * 0.9)]).Wobble(17, 0.012), seconds, 1.4, 10) * 0.12 + Noise(seconds).BandPass(1500, 2) * 0.1)
            .Shape(new Contour(1).Wobble(27, 0.4)).Fade(seconds * 0.3, seconds * 0.4);

    /// <summary>
    /// The number of bubbles follows the length, so the flow stays equally dense: 0.9 s gives 81.
    /// The fades shape only the noise, and the bubbles run on to the end.
    /// </summary>
    private static Sound Gush(double seconds) =>
        Scatter(seconds, (int)(seconds * 90), _ => Bubble(Between(350, 1500)) * Between(0.05, 0.35)) + Noise(seconds).BandPass(new Contour(1300).Wobble(3, 0.2), 0.7).Fade(0.1, 0.2) * 0.25;

    /// <summary>
    /// The fades take 0.4 and 0.5 of the length, which leaves a short peak in the middle of the
    /// stroke. The count of 18 bubbles is fixed, so a shorter stroke is denser: about 45 a second
    /// at 0.4 s and 64 at 0.28 s.
    /// </summary>
    private static Sound Scrub(double seconds) =>
        Noise(seconds).BandPass([(0, 900), (seconds, 1500)], 1).Fade(seconds * 0.4, seconds * 0.5) * 0.6 + Scatter(seconds, 18, _ => Bubble(Between(700, 2200)) * Between(0.05, 0.25));
}
