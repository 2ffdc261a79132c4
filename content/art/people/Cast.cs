/*
 * Describes the people of the game, each as a name, a number and a recipe that dresses a Figure
 * step by step. A recipe is a function that is handed to Person without being run here. It goes
 * from clothes, hands and boots to face, hair and headwear, and each call returns the figure for
 * the next one. Dyed stands for the colour that varies, and only the visitors use it. People are
 * grouped by role in fields and arrays, which All joins at the end.
 */
using static Content.Art.Palette;

namespace Content.Art.People;

/// <summary>Everyone in the game.</summary>
public static class Cast
{
    /// <summary>
    /// Marigold is worn by the Supervisor alone and Poppy by the Rider alone. Static fields get
    /// their values in the order of the text, so these stand above the people: a recipe that ran
    /// during this setup would otherwise read 0.
    /// </summary>
    private static readonly uint Marigold = Fixed(0xF59A23), Poppy = Fixed(0xDC4A3D);

    /// <summary>
    /// Trousers and Bib share Denim, so they read as one garment and need to be recoloured
    /// together. Poppy ties the neckerchief to the hat in the same way.
    /// </summary>
    public static readonly Person Rider = new("Rider", 1, () => new Figure(Peach)
        .Trousers(Denim).Shirt(White).Bib(Denim).Neckerchief(Poppy).Hands().Boots(Cocoa)
        .Face(Chestnut, lashes: true).Hair(Chestnut, side: 2.2f, nape: 2.45f, hat: true).Plait(Chestnut, Cream).RanchHat(Poppy, Cream));

    /// <summary>Each of them comes in several colours.</summary>
    public static readonly Person[] Visitors =
    [
        new("Hiker", 1.04f, () => new Figure(Peach, 1.15f).Trousers(Sand, 0.33f).Shirt(Dyed, 0.45f).Belt(Cocoa, Honey).Backpack(Terracotta, Plum).Hands().Boots(Cocoa, 0.17f)
            .Face(Copper).Hair(Copper, hat: true).Beard(Copper).Cap(Dyed, Cream)),
        new("Lady", 1, () => new Figure(Almond).Stockings(Cream, 0.4f).Shirt(Dyed, 0.45f).Skirt(Dyed).Belt(Cream, Honey).Hands().Boots(Plum, 0.14f)
            .Face(Raven, lashes: true).Hair(Raven, side: 2.3f, nape: 2.35f, thick: 0.045f, rim: 1, hat: true).SunHat(Cream, Dyed)),
        new("Boy", 0.84f, () => new Figure(Peach, 1.05f).Trousers(Denim).Shirt(Cream).Collar(Dyed).Hands().Boots(Berry, 0.14f)
            .Face(Flaxen).Hair(Flaxen, front: 1.2f, hat: true).Beanie(Dyed, Cream)),
        new("Artist", 1, () => new Figure(Hazel).Trousers(Plum).Shirt(Cream).Vest(Dyed).Neckerchief(Berry).Hands().Boots(Cocoa, 0.17f)
            .Face(Raven, lashes: true).Curls(Raven).Glasses(Honey)),
        new("Grandmother", 0.94f, () => new Figure(Peach, 1.12f).Stockings(Cocoa, 0.24f).Shirt(Dyed).Skirt(Cocoa, 0.2f, 0.22f).Collar(Cream).Hands().Boots(Cocoa, 0.14f)
            .Face(Silver).Hair(Silver, 1.0f, 1.6f, 2.3f).Bun(Silver).Glasses(Cocoa)),
        new("Fisherman", 1.05f, () => new Figure(Almond, 1.08f).Trousers(Night).Shirt(Cream).Braces(Dyed).Hands().Boots(Cocoa)
            .Face(Raven).Hair(Raven).Beard(Raven, 0.06f).Headscarf(Dyed)),
        new("Girl", 0.8f, () => new Figure(Peach, 1.05f).Stockings(Cream, 0.38f).Shirt(Cream, 0.45f).Skirt(Dyed, 0.34f).Bib(Dyed).Hands().Boots(Honey, 0.14f)
            .Face(Copper, lashes: true).Hair(Copper, 1.05f, 1.9f, 2.35f).Bunches(Copper, Dyed)),
        new("Gentleman", 1.07f, () => new Figure(Umber, 0.95f).Trousers(Night).Shirt(Dyed).Skirt(Dyed, 0.4f, 0.15f).Belt(Denim, Cream).Collar(Honey).Hands().Boots(Cocoa, 0.17f)
            .Face(Raven).Hair(Raven, 0.95f, 1.4f, 2.1f, 0.022f)),
    ];

    /// <summary>
    /// Each helper has a fast counterpart at the same index in StarHelpers, with Star before the
    /// name and the same number: Tool and StarTool are both at index 3 with 1.04. Keep the two
    /// arrays in step. MoreHelpers holds both kinds in one array, so there the counterpart is four
    /// places further on: Porter at 0, StarPorter at 4. Sage, as trousers and bib or as an apron,
    /// marks every ordinary helper in both arrays.
    /// </summary>
    public static readonly Person[] Helpers =
    [
        new("Carrier", 1.06f, () => new Figure(Almond, 1.14f).Trousers(Sage).Shirt(Cream, 0.45f).Bib(Sage).Hands(Honey).Boots(Cocoa)
            .Face(Chestnut).Hair(Chestnut).Moustache(Chestnut).Cap(Terracotta, Terracotta)),
        new("Pump", 1, () => new Figure(Peach).Trousers(Sage).Shirt(Sky).Bib(Sage).Hands().Boots(Honey, 0.27f)
            .Face(Flaxen, lashes: true).Hair(Flaxen, side: 2.2f, nape: 2.4f, hat: true).RainHat(Honey, Honey)),
        new("Till", 1, () => new Figure(Hazel).Trousers(Cocoa).Shirt(Cream).Apron(Sage).Neckerchief(Terracotta).Hands().Boots(Cocoa, 0.14f)
            .Face(Raven, lashes: true).Hair(Raven, 1.0f, 1.7f, 2.3f).Bun(Raven, size: 0.1f)),
        new("Tool", 1.04f, () => new Figure(Peach, 1.1f).Trousers(Sage).Shirt(Terracotta, 0.45f).Bib(Sage).Belt(Cocoa, Honey).Hands(Cocoa).Boots(Cocoa)
            .Face(Copper).Hair(Copper, hat: true).Beard(Copper, 0.05f).Moustache(Copper).Bowler(Honey, Cream)),
    ];

    /// <summary>The fast ones are other people, known from afar by plum, gold and a white hat.</summary>
    public static readonly Person[] StarHelpers =
    [
        new("StarCarrier", 1.06f, () => new Figure(Umber).Trousers(Plum).Shirt(Honey, 0.45f).Bib(Plum).Neckerchief(White).Hands(White).Boots(White)
            .Face(Raven).Hair(Raven, hat: true).RanchHat(White, Gold)),
        new("StarPump", 1, () => new Figure(Hazel).Trousers(Plum).Shirt(Honey).Bib(Plum).Neckerchief(White).Hands(White).Boots(White, 0.27f)
            .Face(Chestnut, lashes: true).Hair(Chestnut, side: 2.2f, nape: 2.4f, hat: true).Plait(Chestnut, Gold).RanchHat(White, Gold)),
        new("StarTill", 1, () => new Figure(Almond).Trousers(Plum).Shirt(Honey).Vest(Plum).Belt(White, Gold).Neckerchief(White).Hands(White).Boots(White)
            .Face(Copper, lashes: true).Hair(Copper, side: 2.2f, nape: 2.4f, hat: true).RanchHat(White, Gold)),
        new("StarTool", 1.04f, () => new Figure(Almond, 1.05f).Trousers(Plum).Shirt(Honey, 0.45f).Bib(Plum).Belt(White, Gold).Hands(White).Boots(White)
            .Face(Raven).Hair(Raven, hat: true).Moustache(Raven).RanchHat(White, Gold)),
    ];

    /// <summary>Who is hired when those above are busy already, and in the same colours.</summary>
    public static readonly Person[] MoreHelpers =
    [
        new("Porter", 1, () => new Figure(Umber).Trousers(Sage).Shirt(Honey).Bib(Sage).Hands(Cocoa).Boots(Cocoa)
            .Face(Raven, lashes: true).Curls(Raven)),
        new("Runner", 0.98f, () => new Figure(Hazel, 0.96f).Trousers(Sage).Shirt(Sky, 0.45f).Bib(Sage).Hands(Honey).Boots(Cocoa)
            .Face(Flaxen).Hair(Flaxen, front: 1.2f, hat: true).Beanie(Berry, Cream)),
        new("Picker", 1, () => new Figure(Peach, 1.05f).Trousers(Sage).Shirt(Cream, 0.45f).Bib(Sage).Neckerchief(Terracotta).Hands().Boots(Honey, 0.27f)
            .Face(Copper, lashes: true).Hair(Copper, 1.05f, 1.9f, 2.35f).Bunches(Copper, Honey)),
        new("Clerk", 1.03f, () => new Figure(Almond, 1.1f).Trousers(Cocoa).Shirt(Cream).Apron(Sage).Neckerchief(Sky).Hands().Boots(Cocoa, 0.14f)
            .Face(Silver).Hair(Silver).Moustache(Silver).Glasses(Cocoa)),
        new("StarPorter", 1.05f, () => new Figure(Peach, 1.08f).Trousers(Plum).Shirt(Honey, 0.45f).Bib(Plum).Neckerchief(White).Hands(White).Boots(White)
            .Face(Copper).Hair(Copper, hat: true).Beard(Copper, 0.05f).RanchHat(White, Gold)),
        new("StarRunner", 1, () => new Figure(Umber).Trousers(Plum).Shirt(Honey).Bib(Plum).Neckerchief(White).Hands(White).Boots(White, 0.27f)
            .Face(Raven, lashes: true).Hair(Raven, side: 2.2f, nape: 2.4f, hat: true).Plait(Raven, Gold).RanchHat(White, Gold)),
        new("StarPicker", 0.98f, () => new Figure(Almond, 0.96f).Trousers(Plum).Shirt(Honey, 0.45f).Bib(Plum).Neckerchief(White).Hands(White).Boots(White)
            .Face(Flaxen).Hair(Flaxen, hat: true).RanchHat(White, Gold)),
        new("StarClerk", 1.03f, () => new Figure(Hazel).Trousers(Plum).Shirt(Honey).Vest(Plum).Belt(White, Gold).Neckerchief(White).Hands(White).Boots(White)
            .Face(Silver).Hair(Silver, hat: true).Moustache(Silver).Glasses(Gold).RanchHat(White, Gold)),
    ];

    /// <summary>
    /// Bun serves here for more than hair. The Copper one sits behind the head, at z -0.24. The
    /// Marigold and Gold ones trim the right side of the Bowler toward the front; Gold is smaller
    /// and lies 0.03 further out and 0.04 further forward, so that it shows on the larger one
    /// instead of vanishing inside it.
    /// </summary>
    public static readonly Person Supervisor = new("Supervisor", 1.08f, () => new Figure(Peach, 0.92f)
        .Stockings(Night, 0.24f).Shirt(Cream).Skirt(Plum, 0.18f, 0.17f).Vest(Plum).Belt(Night, Gold).Neckerchief(Marigold).Hands(Cream).Boots(Night, 0.16f)
        .Face(Copper, lashes: true).Hair(Copper, 1.0f, 1.7f, 2.3f, hat: true).Bun(Copper, 0, -0.03f, -0.24f, 0.095f).Glasses(Berry).Bowler(Plum, Marigold)
        .Bun(Marigold, 0.17f, 0.18f, 0.11f, 0.06f).Bun(Gold, 0.2f, 0.19f, 0.15f, 0.028f));

    /// <summary>
    /// The last number is the brim's radius, narrower than the usual 0.38. It has to stay above
    /// 0.3, the step before it in SunHat's profile, or the brim would fold back on itself.
    /// </summary>
    public static readonly Person Narrator = new("Narrator", 0.98f, () => new Figure(Peach, 1.16f)
        .Trousers(Cocoa).Shirt(Sage).Braces(Cream).Hands().Boots(Cocoa)
        .Face(Silver).Hair(Silver, hat: true).Beard(Silver, 0.1f).Moustache(Silver).SunHat(Straw, Terracotta, 0.34f));

    /// <summary>
    /// This hat has the same shape as the Rider's and those of the star helpers, so colour alone
    /// tells them apart: Night for the hat, with a Berry band that repeats the vest.
    /// </summary>
    public static readonly Person Rival = new("Rival", 1.08f, () => new Figure(Peach, 0.95f)
        .Trousers(Night).Shirt(Cream).Vest(Berry).Neckerchief(Night).Belt(Cocoa, Honey).Hands(Cocoa).Boots(Raven, 0.26f)
        .Face(Raven).Hair(Raven, side: 1.8f, hat: true).RanchHat(Night, Berry));

    /// <summary>
    /// Only here do Face and Hair get different colours; for everyone else the two match. The brim
    /// of 0.46 also hangs lower than a usual one, since SunHat's droop grows with the square of the
    /// radius: 0.35 * 0.46 * 0.46 is about 0.074, against 0.051 at 0.38.
    /// </summary>
    public static readonly Person FilmStar = new("FilmStar", 1.04f, () => new Figure(Peach, 0.94f)
        .Stockings(Cream, 0.4f).Shirt(Berry, 0.45f).Skirt(Berry, 0.28f, 0.24f).Belt(Gold, White).Neckerchief(Gold).Hands(White).Boots(White, 0.24f)
        .Face(Chestnut, lashes: true).Hair(Flaxen, side: 2.3f, nape: 2.35f, thick: 0.05f, rim: 1, hat: true).Glasses(Gold).SunHat(White, Berry, 0.46f));

    /// <summary>
    /// Has to stay below the fields it gathers: an array that is not yet set would make the spread
    /// throw, and a single person would go in as null. The entries are copied once, so replacing
    /// one in Visitors later does not change it here. Visitors take places 1 to 8 and the Narrator
    /// 9, so another visitor moves everyone after them up by one, while an addition at the end of
    /// MoreHelpers moves nobody.
    /// </summary>
    public static readonly Person[] All = [Rider, .. Visitors, Narrator, Rival, Supervisor, FilmStar, .. Helpers, .. StarHelpers, .. MoreHelpers];
}
