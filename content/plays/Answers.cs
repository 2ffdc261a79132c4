using Content.Films;
using Content.Interface;
using Content.Monetisation;
using Content.Screens;

namespace Content.Plays;

/// <summary>Every screen that the scripted player knows what to do with. The first one that is open is answered.</summary>
internal static class Answers
{
    public static readonly Answer[] All =
    [
        RatingScreen.Answer,
        ComicScreen.Answer,
        HighlightScreen.Answer,
        LevelUpScreen.Answer,
        HorseSelectionScreen.Answer,
        AssistantSelectionScreen.Answer,
        StablesScreen.Answer,
        NewHorseScreen.Answer,
        BreedingScreen.Answer,
        OfferWindows.Answer,
    ];
}
