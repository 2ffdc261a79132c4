using Content.Interface;

namespace Content.Missions;

/// <summary>How a lesson shows the control that is to be pressed.</summary>
internal static class Highlights
{
    private static readonly ChainSegmentSettings Order = ScreenOrder.Highlight.ChainSettings;

    /// <summary>For a control of the HUD.</summary>
    public static UnmaskSettings OnHud(string words) => new() { BackgroundAlpha = Theme.Mist.A, WithHand = true, ChainSettings = Order, Words = words };

    /// <summary>For a control of the HUD, while the game goes on and every button and every key but Enter does what it does without it.</summary>
    public static UnmaskSettings Hint(string words) =>
        OnHud(words) with { ChainSettings = new() { Category = ChainSegmentCategory.Background, Order = -1 } };

    /// <summary>A hint that veils nothing.</summary>
    public static UnmaskSettings Aside(string words) => Hint(words) with { WithBackground = false };

    /// <summary>For one inside of an open screen, which stays.</summary>
    public static UnmaskSettings OnScreen(string words) => OnHud(words) with { ChainSettings = Order with { Category = ChainSegmentCategory.Additive } };
}
