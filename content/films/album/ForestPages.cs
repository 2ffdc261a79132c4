/*
 * Holds the forest pages as one table, built once when the class is initialised. Each entry hands
 * Page a caption, a light, a place and a static lambda, which captures nothing and can put up its
 * figures only once it is given a Staging.
 */
using static Content.Films.Album;
using static Content.Films.AlbumLight;

namespace Content.Films;

/// <summary>Days out among the trees.</summary>
internal static class ForestPages
{
    /// <summary>
    /// Places in the chains are offsets from the middle of the picture. A lasting Waving is held as
    /// a bool, while the Narrator's Clapping is only triggered.
    /// </summary>
    public static readonly ComicPlan[] All =
    [
        Page("forest", "We told ghost stories. The owl asked for one more.", Night, new(-13, 0, -3), 6, static one => one
            .Person("Narrator", -1.2f, 0.6f, 140, Cues.Clapping)
            .Horse(static of => of.Bramble, 1.6f, 0.8f, 225),
            new(Shows: ["camp_fire"])),
        Page("forest", "The boat leaks a little. So we take biscuits along, never books.", Morning, new(-13.6f, 0, -13.4f), 6, static one => one
            .Person("Fisherman", 0.4f, 3, 180, Cues.Waving, isLasting: true),
            new(Shows: ["boat"])),
        Page("forest", "Richard's cottage. The door sticks, the welcome does not.", Morning, new(-21.4f, 0, 7), 2.6f, static one => one
            .Person("Narrator", 0, 0, 180, Cues.Waving, isLasting: true),
            new(Aside: 5.6f, Over: 0.5f)),
        Page("forest", "Bluebells as far as the nose goes. Star's nose goes far.", Morning, new(-4, 0, 13), 5.6f, static one => one
            .Horse(static of => of.Star, 0, 0, 130, Cues.Eat)
            .Piece("bluebells", -1, -0.8f).Piece("bluebells", 0.9f, -0.9f, 40).Piece("bluebells", -1.8f, 0.2f, 90).Piece("bluebells", 1.7f, 0.1f, 10)),
    ];
}
