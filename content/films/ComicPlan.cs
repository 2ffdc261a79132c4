using Content.Scenes;
using Content.Tables;

namespace Content.Films;

/// <summary>The pictures of a comic before they are taken, and the country in which that happens.</summary>
/// <param name="Name">Of its screen.</param>
/// <param name="Country">Its scene.</param>
/// <param name="Mission">During which the country looks as it does there.</param>
/// <param name="Captions">One for each picture.</param>
/// <param name="Shots">The same.</param>
public sealed record ComicPlan(string Name, string Country, int Mission, string[] Captions, Func<Container, SceneryStage, ComicShot[]> Shots)
{
    /// <summary>All of them, and the pages of the album, which are comics of one picture: the check looks at each.</summary>
    public static IReadOnlyList<ComicPlan> All => [Opening.Plan, BarnComic.Plan, GardenComic.Plan, PartyComic.Plan, .. Album.Pages];

    /// <summary>Whom its captions call "{0}".</summary>
    public Func<Container, string> Hero { get; init; } = static _ => "";

    public ComicData MakeScreen() => ComicScreen.Make(Name, Caption, (game, finished) => Filming.Take(game, this, finished));

    private string[] Caption(World game)
    {
        var hero = Hero(game.Container);
        return Array.ConvertAll(Captions, caption => string.Format(caption, hero));
    }

    /// <summary>The number of the mission that tells it.</summary>
    public static int MissionOf(string comic) => MissionTable.All.First(mission => mission.Lessons.Contains(comic)).Number;
}
