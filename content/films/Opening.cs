using Content.Art;
using Content.Scenes;

namespace Content.Films;

/// <summary>How it all begins: a letter, a journey, and an axe. All its pictures but the first are taken on the ranch.</summary>
internal static class Opening
{
    private static readonly string[] Captions =
    [
        "\"The ranch is yours now. Love, Grandma Rose.\"",
        "A tiny bus winds through golden hills.",
        "Willowbend, half hidden by brambles.",
        "Richard: \"You have her boots. And her chin.\"",
        "\"It only fell asleep.\"",
        "\"Then let us wake it up.\"",
    ];

    public static ComicPlan Plan { get; } = new("Opening", "ranch", Mission: 1, Captions, static (game, stage) =>
        new StoryPictures(game.Get<Studio>().Kit).Opening(stage));

    public static ComicData Comic { get; } = Plan.MakeScreen();
}
