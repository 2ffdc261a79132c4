/*
 * Turns tables of coats, patterns, noises and accessories into the asset pools from which horse
 * looks are put together. The constructor fills the pools once, with pictures and meshes from the
 * art, and checks on the way that each saddle named for a coat exists. Config hands these same
 * pools to a style generator, while HorseStyles looks up single pieces in them by id. Rows are
 * matched to their assets by position, so the arrays must keep the order of the tables.
 */
using Content.Art.Horses;
using Content.Art.Pieces;
using Content.Tables;

namespace Content.Horses;

/// <summary>All pieces that a horse's look can be made of, with the rarities and the saddles that suit them.</summary>
public sealed class HorsePieces
{
    /// <summary>
    /// Each coat has just one rarity, unlike a pattern. Its id must be unique, since FittingNames
    /// uses it as a key and ToDictionary throws on a duplicate. Each saddle must be one of
    /// HorseArt.Saddles, or the constructor throws. The tone only picks the names: t_horse_10 and
    /// t_horse_32 are both "brown" and draw on the same ones.
    /// </summary>
    private static readonly (string Id, Rarity Rarity, string Tone, string[] Saddles)[] Coats =
    [
        ("t_horse_10", Rarity.Common, "brown", ["saddle_brown", "saddle_white", "saddle_red"]),     // bay
        ("t_horse_11", Rarity.Common, "brown", ["saddle_white", "saddle_blue", "saddle_brown"]),    // chestnut
        ("t_horse_12", Rarity.Common, "black", ["saddle_red", "saddle_white"]),                     // black
        ("t_horse_13", Rarity.Common, "grey", ["saddle_blue", "saddle_black", "saddle_red"]),       // grey
        ("t_horse_20", Rarity.Uncommon, "golden", ["saddle_white", "saddle_brown", "saddle_blue"]), // palomino
        ("t_horse_21", Rarity.Uncommon, "golden", ["saddle_brown", "saddle_black", "saddle_red"]),  // buckskin
        ("t_horse_22", Rarity.Uncommon, "brown", ["saddle_red", "saddle_brown"]),                   // dun
        ("t_horse_30", Rarity.Rare, "white", ["saddle_red", "saddle_blue", "saddle_black"]),        // cremello
        ("t_horse_31", Rarity.Rare, "grey", ["saddle_blue", "saddle_white"]),                       // blue roan
        ("t_horse_32", Rarity.Rare, "brown", ["saddle_white", "saddle_red"]),                       // silver
        ("t_horse_40", Rarity.Epic, "blue", ["saddle_white", "saddle_gold"]),                       // midnight blue
        ("t_horse_41", Rarity.Epic, "pink", ["saddle_white", "saddle_blue"]),                       // rose
        ("t_horse_42", Rarity.Epic, "green", ["saddle_white", "saddle_brown"]),                     // mint
        ("t_horse_50", Rarity.Legendary, "golden", ["saddle_white", "saddle_red"]),                 // gold
        ("t_horse_51", Rarity.Legendary, "blue", ["saddle_gold", "saddle_white"]),                  // galaxy
    ];

    /// <summary>
    /// The first row is also handed to the pool on its own, ahead of the list, so moving another
    /// row to the top changes more than the order.
    /// </summary>
    private static readonly (string Id, Rarity[] Rarities, bool IsPied)[] Patterns =
    [
        ("tp_10", [Rarity.Common, Rarity.Uncommon, Rarity.Rare], false), // plain
        ("tp_11", [Rarity.Common, Rarity.Uncommon], false),              // blaze and socks
        ("tp_20", [Rarity.Uncommon, Rarity.Rare], true),                 // large patches
        ("tp_21", [Rarity.Uncommon, Rarity.Rare], true),                 // white rump
        ("tp_30", [Rarity.Rare, Rarity.Epic], false),                    // leopard spots
        ("tp_31", [Rarity.Rare, Rarity.Epic], false),                    // zebra legs
        ("tp_40", [Rarity.Epic, Rarity.Legendary], true),                // swirls
        ("tp_50", [Rarity.Legendary], false),                            // stars
    ];

    /// <summary>Black, dapples, sparkle, and soft clouds that drift over the others.</summary>
    private static readonly string[] Noises = ["tn_00", "tn_01", "tn_02", "tn_03"];

    /// <summary>
    /// From is the lowest rarity that may wear the piece; the constructor adds the higher ones.
    /// </summary>
    private static readonly (string Id, Rarity From)[] Accessories =
    [
        ("acc_flower", Rarity.Common),
        ("acc_ribbon", Rarity.Common),
        ("acc_bells", Rarity.Uncommon),
        ("acc_feather", Rarity.Rare),
        ("acc_horn", Rarity.Epic),
        ("acc_wings", Rarity.Epic),
        ("acc_crown", Rarity.Legendary),
    ];

    /// <summary>The names that suit each coat, by its id.</summary>
    public static IReadOnlyDictionary<string, string[]> FittingNames => Coats.ToDictionary(static coat => coat.Id, static coat => Names.HorsesOf(coat.Tone));

    public HorsePieces(HorseArt art, PieceArt pieces, Log log)
    {
        // Made into an array at once, because the same instances go into the pool and serve as
        // keys of TextureSaddles. A lazy query would make new assets each time it is run through,
        // and the keys would not be those in the pool.
        HorseTextureAsset[] coats =
        [
            .. Coats.Select(coat => new HorseTextureAsset { AssetID = coat.Id, Texture = art.Picture(coat.Id), SupportedRarities = [coat.Rarity] }),
        ];
        HorsePatternTextureAsset[] patterns = [.. Patterns.Select(pattern => new HorsePatternTextureAsset
        {
            AssetID = pattern.Id,
            Texture = art.Picture(pattern.Id),
            SupportedRarities = pattern.Rarities,
            MainTexture = TextureName.Texture_0, // the coat that the saddle must suit
            IsPied = pattern.IsPied,
        })];
        HorseNoiseTextureAsset[] noises = [.. Noises.Select(id => new HorseNoiseTextureAsset { AssetID = id, Texture = art.Picture(id) })];
        SaddleAsset[] saddles = [.. HorseArt.Saddles.Select(id => new SaddleAsset { AssetID = id, MeshData = art.Gear(id) })];
        // The order is pattern, coat, noise. Each inner pool gets its first asset separately and
        // then the whole list, so none of the three tables may be empty.
        Textures = new(new(patterns[0], patterns), new(coats[0], coats), new(noises[0], noises));
        // Zip pairs by position: the asset made from row i meets row i again, and its saddle ids
        // become the saddle assets made above. So t_horse_12 gets saddle_red and saddle_white, in
        // that order. An unknown id stops the construction here, with both ids in the message.
        Meshes = new(new(log, saddles[0], saddles)
        {
            TextureSaddles = coats.Zip(Coats).ToDictionary(
                pair => pair.First,
                pair => pair.Second.Saddles.Select(id => Array.Find(saddles, saddle => saddle.AssetID == id) ?? throw NoSaddle(id, pair.Second.Id)).ToArray()),
        });
        // The comparison goes by the enum's numbers, so Rarity must be numbered from the lowest to
        // the highest: acc_feather, from Rare, then gets Rare, Epic and Legendary. Each piece
        // needs its one preset, since HorseStyles reads the first without looking whether there is
        // any.
        HungPieces = new(null, Accessories.Select(piece => new HorseAccessoryAsset
        {
            AssetID = piece.Id,
            AccessoryTemplate = new(piece.Id, one => one.Add(new View(art.Gear(piece.Id)))),
            SupportedRarities = [.. Enum.GetValues<Rarity>().Where(rarity => rarity >= piece.From)],
            AttachmentPresets = [SeatOf(piece.Id)],
        }));
        Effects = new(null, HorseEffects.All);
        Finery = WornPieces.Of(pieces);
    }

    /// <summary>
    /// Each read makes a new config, but around the same pools.
    /// </summary>
    public HorseStyleGeneratorConfig Config => new()
    {
        TexturePoolContainer = Textures,
        MeshPoolContainer = Meshes,
        HorseAccessoriesPool = HungPieces,
        VFXsPool = Effects,
        FineryPool = Finery,
    };

    public HorseTexturePoolContainer Textures { get; }
    public HorseMeshPoolContainer Meshes { get; }
    public HorseAccessoryPool HungPieces { get; }
    public HorseVFXPool Effects { get; }
    public HorseAccessoryPool Finery { get; }

    /// <summary>A piece that places give horses to wear.</summary>
    public Template Worn(string piece) => Finery.GetAsset(piece)?.AccessoryTemplate ?? throw new ArgumentException($"No horse wears a {piece}.");

    /// <summary>
    /// Gives the exception back instead of throwing it, so that it can stand behind the "?? throw"
    /// above.
    /// </summary>
    private static FormatException NoSaddle(string id, string coat) =>
        new($"{nameof(HorsePieces)}.cs: \"{id}\", which should suit {coat}, is no saddle of {nameof(GearColors)}.cs");

    /// <summary>
    /// Splits the seat's matrix into a position and angles. The matrix may hold only a turn and a
    /// shift: CreateFromRotationMatrix gives a wrong rotation for a scaled one.
    /// </summary>
    private static AttachmentPreset SeatOf(string accessory)
    {
        var (bone, offset) = HorseArt.Seat(accessory);
        return new(bone, offset.Translation, Angles.Of(Quaternion.CreateFromRotationMatrix(offset)));
    }
}
