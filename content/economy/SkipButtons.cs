using Content.Interface;

namespace Content.Economy;

/// <summary>Buttons beside a machine that save some of its time: for a film, or for gems. "Skip 700 planks" would sound as if they were lost.</summary>
internal static class SkipButtons
{
    public static Template Video { get; } = new("SkipByVideo", one => RewardButtons.Video("At once").DressWithInfo(Padded(one), "SkipConverterVideo"));

    /// <summary>Its machine tells it the price.</summary>
    public static Template Gems { get; } = new("SkipForGems", one => RewardButtons.Gems(price: 0).DressWithInfo(Padded(one), "SkipConverterGems"));

    private static SceneObject Padded(SceneObject one) => one.With(new Rectangle()).Pad(22, 10, 22, 12).With(new Readable(), new SlidesBelowHud());
}
