using Content.Tables;

namespace Content.Films;

/// <summary>
/// Rose's album: a picture and a sentence on each page. It was taken when everything still bloomed, so it shows what the land can
/// be again. In place of a video one looks at the next page, and after the last one at the first. What the story hides until late
/// lies at the end.
/// </summary>
public static class Album
{
    private static readonly int InBloom = MissionTable.All.Length + 1;

    public static ComicPlan[] Pages { get; } = [.. RanchPages.All, .. ForestPages.All, .. GardenPages.All, RanchPages.Last];

    /// <param name="at">The middle of the picture, on the ground.</param>
    /// <param name="metres">From there to the camera, which looks north.</param>
    internal static ComicPlan Page(string country, string sentence, Light light, Vector3 at, float metres, Action<Staging> fill, Framing framing = default) =>
        new("Album", country, InBloom, [sentence], (game, _) =>
        [
            new(
                light,
                From: at + new Vector3(framing.Aside, 1.5f + framing.Up, -metres),
                At: at + new Vector3(0, 1.05f + framing.Over, 0),
                Angle: 34,
                set => fill(new(game, set, at)))
            {
                Shows = framing.Shows ?? [],
            },
        ]);

    /// <summary>How a picture differs from one that is taken straight on, at the height of one's eyes.</summary>
    /// <param name="Aside">Where the camera stands, to the right.</param>
    /// <param name="Up">How much higher it stands.</param>
    /// <param name="Over">How much higher it looks.</param>
    /// <param name="Shows">Pieces of the land that the sentence is about.</param>
    internal readonly record struct Framing(float Aside = 0, float Up = 0, float Over = 0, string[]? Shows = null);
}
