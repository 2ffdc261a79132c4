/*
 * Holds the ranch pages in a table and, apart from it, the page that closes the whole album. Both
 * are built once, when the class is initialised, and carry only data and static lambdas; horses,
 * people and pieces come into being when a lambda is run on a Staging. Each call in a chain puts
 * up one thing and returns the same Staging, so a picture grows from left to right through its
 * chain. Last is no element of All, so code that goes through All alone does not meet it.
 */
using static Content.Films.Album;
using static Content.Films.AlbumLight;

namespace Content.Films;

/// <summary>Yard, paddock and barn, as Rose knew them.</summary>
internal static class RanchPages
{
    /// <summary>
    /// The numbers mean different things from call to call. Horse, Person and Piece take x, z and
    /// yaw, but Effect takes x, height and z: the hearts at -0.4, 1.2, -0.6 float 1.2 metres above
    /// the middle, close to Clover at x -0.5 and z -0.8. A piece without a yaw is turned by 180, as
    /// the boulder is. A horse is grown up unless an age is given, so a foal must name its stage,
    /// as Penny and Storm do with GrownStage.Child. A horse without a cue gets no trigger and is
    /// left as Filming puts it up.
    /// </summary>
    public static readonly ComicPlan[] All =
    [
        Page("ranch", "Richard once came for a cup of sugar. He still comes every morning.", Golden, new(-4.2f, 0, -6), 5, static one => one
            .Person("Narrator", -0.7f, 0, 160, Cues.Waving, isLasting: true)
            .Horse(static of => of.Star, 0.9f, 0.5f, 235)),
        Page("ranch", "Clover, one day old, and already in charge.", Morning, new(-2, 0, 1), 5.6f, static one => one
            .Horse(static of => of.Clover, -0.5f, -0.8f, 160, age: GrownStage.Child)
            .Horse(static of => of.Mary, 1.1f, 0.8f, 215)
            .Effect("hearts", -0.4f, 1.2f, -0.6f)),
        Page("ranch", "First the horses, then the kettle. In that order, dear.", Noon, new(-3.2f, 0, 5), 6.2f, static one => one
            .Horse(static of => of.Pepper, -1.6f, 0.4f, 150, Cues.Eat)
            .Horse(static of => of.Bramble, 0.2f, 0.9f, 185)
            .Horse(static of => of.Penny, 1.8f, 0.4f, 215)),
        Page("ranch", "The hens moved into the vegetables. The scarecrow moved in with the hens.", Noon, new(-11, 0, 26.6f), 4.9f, static one => one
            .Piece("hen", -1, -0.6f, 140).Piece("brown_hen", 0.5f, -1.2f, 230).Piece("chick", -0.3f, -0.9f, 200).Piece("chick", 0, -1.1f, 160),
            new(Shows: ["scarecrow"])),
        Page("ranch", "Nobody likes the bath. Everybody likes having had one.", Noon, new(18.4f, 0, 14.6f), 6.4f, static one => one
            .Horse(static of => of.Storm, 0, 0, 160, Cues.Shake)
            .Effect("bubbles", 0, 1, -0.4f)),
        Page("ranch", "Jacob will move the boulder by Tuesday. He did not say which.", Golden, new(-17, 0, 32.6f), 6.4f, static one => one
            .Piece("great_boulder", 0.9f, 2.4f)
            .Person("Rival", -1.5f, 0, 130, Cues.Clapping)),
        Page("ranch", "A shoe on the wall for every horse I helped. One nail always stays free.", Dusk, new(5.4f, 0, 22), 6.2f, static one => one
            .Horse(static of => of.Mary, 0.4f, -1, 200)),
        Page("ranch", "Washing day. Bramble thinks that the sheets are ghosts.", Morning, new(9.4f, 0, 43.8f), 4.9f, static one => one
            .Horse(static of => of.Bramble, -1.2f, -0.4f, 60),
            new(Shows: ["laundry"])),
        Page("ranch", "Miss Marigold gave us nine points out of ten. The tenth was a puddle.", Noon, new(0, 0, -12.6f), 4.8f, static one => one
            .Person("Supervisor", -0.5f, 0, 165, Cues.GetNotebook)
            .Horse(static of => of.Pepper, 1.1f, 1, 220)),
        Page("ranch", "Biscuit keeps the money. He has never lost a coin, only apples.", Golden, new(30.4f, 0, 31.6f), 5, static one => one
            .Horse(static of => of.Biscuit, 0, 0, 200, age: GrownStage.Growing_2)
            .Piece("coins", -0.9f, -0.6f).Piece("apple_basket", 1, -0.4f)),
        Page("ranch", "Two foals before breakfast. Breakfast was late.", Morning, new(-25, 0, 5.6f), 5.2f, static one => one
            .Horse(static of => of.Penny, -0.9f, -0.4f, 130, age: GrownStage.Child)
            .Horse(static of => of.Storm, 0.7f, -0.7f, 225, age: GrownStage.Child)
            .Horse(static of => of.Mary, 1.6f, 1.2f, 205)),
        Page("ranch", "The swing is for children. I am seventy, and it is my turn.", Golden, new(-14.4f, 0, 36.8f), 6, static one => one
            .Horse(static of => of.Clover, 1.7f, -0.2f, 240),
            new(Shows: ["swing"])),
    ];

    /// <summary>Of the whole album.</summary>
    public static readonly ComicPlan Last =
        Page("ranch", "This is the last page. The next album is yours, dear.", Golden, new(0, 0, -19), 5.6f, static one => one
            .Person("Rider", -0.8f, 0, 170, Cues.Waving, isLasting: true)
            .Horse(static of => of.Clover, 0.8f, 0.4f, 205));
}
