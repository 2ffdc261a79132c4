using System.Collections;
using Content.Films;
using Content.Interface;
using Content.Monetisation;
using Content.Screens;

namespace Content.Plays;

/// <summary>Every screen that the scripted player knows what to do with. The first one that is open is answered.</summary>
internal static class Answers
{
    private static readonly Answer[] All =
    [
        AlbumScreen.Answer,
        TokenQuestion.Answer,
        RatingScreen.Answer,
        ComicScreen.Answer,
        HighlightScreen.Answer,
        LevelUpScreen.Answer,
        HorseSelectionScreen.Answer,
        AssistantSelectionScreen.Answer,
        StablesScreen.Answer,
        NewHorseScreen.Answer,
        BreedingScreen.Answer,
        MapScreen.Answer,
        ShopScreen.Answer,
        OfferWindows.Answer,
    ];

    /// <summary>The frames of the answer, or nothing while none of these screens is open.</summary>
    public static IEnumerable? Find(Hand hand)
    {
        foreach (var answer in All)
            if (answer.Find(hand) is { } frames) return frames;
        return null;
    }
}
