using Content.Interface;

namespace Content.Missions;

/// <summary>How a lesson shows the control that is to be pressed.</summary>
internal static class Highlights
{
    private static readonly ChainSegmentSettings Order = ScreenOrder.Highlight.ChainSettings;

    /// <summary>For a control of the HUD.</summary>
    public static UnmaskSettings OnHud(string words) => new() { BackgroundAlpha = Theme.Mist.A, WithHand = true, ChainSettings = Order, Words = words };

    /// <summary>The same, while the game goes on: nothing is veiled, and nobody has to press it.</summary>
    public static UnmaskSettings Aside(string words) => OnHud(words) with
    {
        WithBackground = false,
        ChainSettings = new() { Category = ChainSegmentCategory.Background, Order = -1 },
    };

    /// <summary>For one inside of an open screen, which stays.</summary>
    public static UnmaskSettings OnScreen(string words) => OnHud(words) with { ChainSettings = Order with { Category = ChainSegmentCategory.Additive } };
}
