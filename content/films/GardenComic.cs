using Content.Art;
using Content.Horses;
using Content.Tables;
using static Content.Films.Filming;

namespace Content.Films;

/// <summary>Clover has found the way: what lies behind the ivy, and what grandmother has left on the bench.</summary>
internal static class GardenComic
{
    public const string Name = "comic_garden";

    private static readonly Vector3 Bench = new(-23.6f, -1.2f, -21.4f);

    private static readonly string[] Captions =
    [
        "Clover knows what lies behind the ivy.",
        "Terraces and a fountain, all asleep.",
        "\"You took your time. Put the kettle on.\"",
    ];

    private static readonly Light Dappled = new()
    {
        Sun = Vector3.Normalize(new(0.6f, 0.55f, -0.6f)),
        SunColor = new(1.08f, 0.86f, 0.54f),
        SkyColor = new(0.4f, 0.45f, 0.48f),
        HazeColor = new(0.9f, 0.92f, 0.72f),
        Haze = 0.35f,
    };

    public static ComicData Comic { get; } = ComicScreen.Make("Garden", Captions, static (game, finished) =>
    {
        var mission = MissionTable.All.First(static mission => mission.Lessons.Contains(Name));
        return Take(game, CountryOf(game, "garden"), mission.Number, _ => Shots(game.Container), finished);
    });

    private static ComicShot[] Shots(Container game)
    {
        var kit = game.Get<Studio>().Kit;
        var clover = game.Get<HorseStyles>().Clover;
        return
        [
            new(Dappled, new(-18.4f, 1.1f, -26.4f), new(-18.9f, 1.35f, -19.2f), 36, set =>
            {
                PutHorse(game, set, clover, new(-19.9f, 0, -19.6f), 65).SetTrigger(Cues.Nuzzle);
                Put(set, kit.People.Rider(), new(-17.9f, -0.4f, -21), -40);
            }, 0.9f),
            new(Dappled, new(33, 7.5f, -24), new(39.5f, 1, -2), 44, static _ => { }),
            new(Dappled, Bench + new Vector3(1.2f, 1.75f, -2.8f), Bench + new Vector3(0.1f, 0.72f, 0), 26, set =>
                Put(set, kit.Effects["sparkle"], Bench + new Vector3(0, 0.9f, 0), 0)),
        ];
    }
}
