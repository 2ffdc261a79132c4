/*
 * Holds the garden pages as one table, built once when the class is initialised. An entry names
 * its horse by a lambda over HorseStyles, so no style is looked up until Staging runs the chain
 * with a container. People and pieces go by plain strings, which the compiler cannot check against
 * the kit.
 */
using static Content.Films.Album;
using static Content.Films.AlbumLight;

namespace Content.Films;

/// <summary>The garden, which Rose kept for the last pages.</summary>
internal static class GardenPages
{
    /// <summary>
    /// Horse and Person add no height of their own, so whoever is put up here stands as high as the
    /// middle of the picture. The third number is the yaw and not a height: Mary at 0.3, 0, 160
    /// stands 0.3 metres along x and is turned by 160. The field is readonly, but its elements are
    /// not: a caller that writes into the array changes it for all.
    /// </summary>
    public static readonly ComicPlan[] All =
    [
        Page("garden", "Behind this gate I keep what I love best. Clover knows the way.", Morning, new(-19, -1.2f, -22.6f), 7.4f, static one => one
            .Horse(static of => of.Clover, 0.9f, 0, 150),
            new(Over: 0.9f, Shows: ["garden_arch"])),
        Page("garden", "One apple for the basket, one for Pepper. Pepper counts.", Golden, new(-5.6f, 0, -11.6f), 5.6f, static one => one
            .Horse(static of => of.Pepper, 1, 0, 235, Cues.Eat)
            .Piece("apple_basket", -0.7f, -0.5f)),
        Page("garden", "The swans were here first. We asked them, and they said yes.", Morning, new(11.6f, 0, 3), 6, static one => one
            .Horse(static of => of.Star, -2, -0.6f, 60),
            new(Aside: -3)),
        Page("garden", "Talk to your flowers. Mine like gossip best.", Noon, new(-6.4f, 1.2f, 7.2f), 6, static one => one
            .Horse(static of => of.Penny, 0.6f, 0, 215)),
        Page("garden", "Some horses like mirrors. All horses like brushes.", Noon, new(-32, 1.2f, 10.6f), 6, static one => one
            .Horse(static of => of.Mary, 0.3f, 0, 160)
            .Person("StarTill", -1.1f, -0.2f, 80, Cues.Brushing, isLasting: true)),
        Page("garden", "My knees and the mare's knees agree about warm water.", Dusk, new(52, 1.2f, -3), 4.6f, static one => one
            .Horse(static of => of.Clover, 0, 0, 200, Cues.Bathe)),
        Page("garden", "I show the horses the stars. They look at the oats.", Night, new(36.4f, 0, -22.8f), -5, static one => one
            .Horse(static of => of.Storm, -1.1f, 0.4f, 40),
            new(Aside: 1, Shows: ["telescope"])),
        Page("garden", "The fountain sings in June. I cannot, so I listen.", Golden, new(39.3f, 0, -10.4f), 7.4f, static one => one
            .Horse(static of => of.Pepper, -2, 0, 60),
            new(Aside: -3, Up: 1.5f, Over: 0.6f, Shows: ["fountain", "fountain_statue"])),
    ];
}
