/*
 * Makes footsteps on five kinds of ground, and the hooves, jumps and landings of a horse. A step
 * is a sum of layers that start together: a low thud for the weight, short cracks for the contact,
 * and grains, bubbles or a brush for the loose surface. Hoof does the same for a horse and shifts
 * the balance with one hardness value, from less thud to more clop.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;
using static Content.Sounds.Sources;

namespace Content.Sounds;

/// <summary>Feet and hooves on the ground.</summary>
public static class Steps
{
    /// <summary>
    /// Each entry has several takes, so Render adds a number to its name: take 0 of step-grass
    /// becomes step-grass-1. From soil (0.25) to stone (0.8) the thud falls from about 0.39 to 0.25
    /// and the clop rises from 0.4 to 0.62. Jump and land place several hooves a few hundredths of
    /// a second apart, each with draws of its own.
    /// </summary>
    public static readonly Recipe[] All =
    [
        new("step-grass", 6, -28.5, () => Weight(Near(130)) * 0.12 + Crack(Near(330), 0.07) * 1.3 + Scatter(0.13, 45, _ => Grain(Near(2100, 0.5), 0.018) * Between(0.15, 0.45)) + Brush(800, 0.17) * 0.5),
        new("step-sand", 6, -28.5, () => Crack(Near(280), 0.08) * 1.2 + Scatter(0.15, 160, _ => Grain(Near(2500, 0.5), 0.008) * Between(0.1, 0.5)) + Brush(1600, 0.17) * 0.4),
        new("step-wood", 4, -29, () => Weight(Near(120)) * 0.2 + Plank.Struck(Near(235), 0.7) * 0.4 + Crack(Near(600), 0.045) * 2 + Crack(1900, 0.012) * 0.6),
        new("step-stone", 6, -31, () => Weight(Near(150)) * 0.15 + Rock.Struck(Near(620), 0.4) * 0.2 + Crack(Near(1300), 0.025) * 1.6 + Brush(2200, 0.08) * 0.2),
        new("step-water", 4, -28, () => Weight(90) * 0.2 + Brush(1300, 0.2) * 0.5 + Scatter(0.28, 16, t => Bubble(Between(500, 1600)) * (0.5 - 0.4 * t))),

        new("hoof-soil", 6, -23.5, () => Hoof(0.25)),
        new("hoof-stone", 6, -23.5, () => Hoof(0.8)),
        new("jump", 2, -26, () => Together((0, Hoof(0.2)), (0.035, Hoof(0.2)), (0, Whoosh(0.45, 250, 700, 350) * 0.35))),
        new("land", 2, -24, () => Together((0, Hoof(0.2)), (0.05, Hoof(0.25)), (0.13, Hoof(0.15)), (0.17, Hoof(0.2)), (0.02, Brush(900, 0.3) * 0.3))),
    ];

    /// <summary>The thud that a foot leaves in the ground.</summary>
    private static Sound Weight(double hertz) => Tone([(0, hertz * 1.5), (0.05, hertz)], 0.12).Decay(0.11);

    /// <summary>Something soft drawn over the ground.</summary>
    private static Sound Brush(double hertz, double seconds) => Noise(seconds).BandPass(Near(hertz), 0.8).Shape([(0, 0), (seconds * 0.2, 1), (seconds, 0)]);

    /// <summary>A hoof on soft (0) to hard (1) ground: the thud, the hollow clop and a little loose soil.</summary>
    private static Sound Hoof(double hard) =>
        Weight(Near(100)) * (0.45 - hard * 0.25)
        + Timber.Struck(Near(430, 0.07), 0.4 + hard * 0.3) * (0.3 + hard * 0.4)
        + Crack(Near(380), 0.06) * 1.2 + Crack(Near(1300), 0.02) * (0.3 + hard)
        + Scatter(0.09, 18, _ => Grain(Near(1800, 0.5), 0.015) * Between(0.1, 0.5));
}
