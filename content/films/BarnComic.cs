using Content.Art;
using static Content.Films.Filming;

namespace Content.Films;

/// <summary>What the barn has kept: a horseshoe for every horse that grandmother helped, and one nail that was still empty.</summary>
internal static class BarnComic
{
    public const string Name = "comic_barn";

    private static readonly string[] Captions =
    [
        "A hundred horseshoes, each with a name.",
        "Richard: \"Every horse she ever helped.\"",
        "One nail was empty. Your {0}'s shoe fits!",
    ];

    /// <summary>Falls in through the open doors.</summary>
    private static readonly Light Doorway = new()
    {
        Sun = Vector3.Normalize(new(-0.3f, 0.42f, -0.85f)),
        SunColor = new(1.25f, 0.88f, 0.5f),
        SkyColor = new(0.36f, 0.32f, 0.38f),
        HazeColor = new(0.98f, 0.8f, 0.55f),
        Haze = 0.3f,
    };

    public static ComicPlan Plan { get; } = new("Barn", "ranch", ComicPlan.MissionOf(Name), Captions, static (game, _) => Shots(game.Get<Studio>().Kit))
    {
        Hero = static game => game.Get<IStableService>().GetAllHorses() is [var first, ..] ? first.Personal.Name : "first horse",
    };

    public static ComicData Comic { get; } = Plan.MakeScreen();

    private static ComicShot[] Shots(Kit kit) =>
    [
        new(Doorway, new(5.4f, 2.3f, 13.6f), new(5.4f, 1.7f, 24), 50, set =>
        {
            Put(set, kit.People.Rider(), new(4.7f, 0, 18.2f), 12);
            Put(set, kit.People.Template("Narrator"), new(6.2f, 0, 18.6f), -10);
        }) { Shows = ["barn_back_left", "barn_back_right"] },
        new(Doorway, new(6.3f, 1.5f, 18.4f), new(8.3f, 1.45f, 23), 32, set =>
            Put(set, kit.People.Template("Narrator"), new(7.8f, 0, 22.2f), 190).Get<Animator>().SetTrigger(Cues.Looking)),
        new(Doorway, new(4.9f, 1.55f, 19.6f), new(3.1f, 1.42f, 23.6f), 33, set =>
        {
            Put(set, kit.People.Rider(), new(3.85f, 0, 23.05f), 200).Get<Animator>().SetBool(Cues.Waving, true);
            Put(set, kit.Pieces.Template("own_horseshoe"), new(5.4f, 0, 18.6f), 180);
            Put(set, kit.Effects["sparkle"], new(3.05f, 1.5f, 23.5f), 0);
        }, 0.5f),
    ];
}
