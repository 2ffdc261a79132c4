/*
 * Makes the short sounds of buttons, sliders and panels, mostly from marimba notes on the shared
 * scale. Pairs mirror each other: on rises from step 2 to 5 (494 to 784 Hz), and off goes back
 * down.
 */
using static Content.Sounds.Chance;
using static Content.Sounds.Ingredients;
using static Content.Sounds.Materials;

namespace Content.Sounds;

/// <summary>Buttons and panels: short, soft, from the same scale as the rewards.</summary>
public static class Interface
{
    public static readonly Recipe[] All =
    [
        new("button-down", 2, -25, () => Key(0)),
        new("toggle-on", 1, -25, () => Key(2) + Key(5).After(0.06)),
        new("toggle-off", 1, -25, () => Key(5) + Key(2).After(0.06)),
        new("slider", 1, -30, () => Note(Marimba, 5, 0.1)),
        new("panel-open", 2, -24.5, () => Whoosh(0.28, 350, 900, 1500) * 0.35 + Key(0).After(0.05) + Key(3).After(0.11) * 0.8),
        new("panel-close", 2, -25, () => Whoosh(0.24, 1400, 800, 350) * 0.35 + Key(3).After(0.03) * 0.8 + Key(0).After(0.09)),
        new("count-tick", 2, -30, () => Note(Marimba, 8, 0.12)),
        new("item-up", 3, -28, () => Pop(Near(240), Near(430))),
        new("item-down", 3, -25.5, () => Pop(Near(420), Near(210)) + Thud(110) * 0.3),
    ];

    /// <summary>
    /// The short ring of 0.25 keeps quick presses from blurring together.
    /// </summary>
    private static Sound Key(int step) => Note(Marimba, step, 0.25);
}
