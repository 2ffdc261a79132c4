using Content.Interface;

namespace Content.Monetisation;

/// <summary>What each button with a video promises, by the name of its placement.</summary>
internal static class VideoRewards
{
    /// <summary>The showroom's samples have nothing to promise. In a played scene the content check asks for words.</summary>
    public static VideoReward Of(string placement) => Find(placement) ?? new(Icon.Gift.Sprite, "Your reward");

    public static VideoReward? Find(string placement) => placement switch
    {
        "FirstHorseVideo" => new(Icon.Horse.Sprite, "Your first horse"),
        "NewHorseStar" => new(Icon.Star.Sprite, "One more star for your foal"),
        "SkipHorseBreedingRV" or "SkipHorseGrowingRV" => new(Icon.Breed.Sprite, "No waiting at the foal pen"),
        "SkipConverterVideo" => new(Icon.Clock.Sprite, "The work is done at once"),
        "AssistantSelectionUI" => new(Icon.Star.Sprite, "A star helper"),
        "MoneyCase" => new(Icon.Coin.Sprite, "The coins in the suitcase"),
        "BetterTool" => new(Icon.Break.Sprite, "The sparkling axe"),
        "FamousGuest" => new(Icon.Star.Sprite, "A welcome for the film star"),
        "Regrowth" => new(Icon.Tree.Sprite, "New trees in the grove"),
        _ => null,
    };
}
