/*
 * Describes horses as short Look records and turns each into a full HorseStyleData. All of them go
 * through Make, which finds every id in the pools of HorsePieces by way of Known and throws if one
 * is missing. The guests' looks pass through Many first, which numbers them. Each property builds
 * its style anew when read, so a wrong id shows only once its horse is asked for.
 */
namespace Content.Horses;

/// <summary>The looks of all horses that have a name of their own, and of the guests' horses.</summary>
public sealed class HorseStyles(HorsePieces pieces)
{
    /// <summary>
    /// With the four markings these nine coats make 36 looks. The white t_horse_30 is not among
    /// them, as Look gives it to each visitor as the second coat.
    /// </summary>
    private static readonly string[] VisitorCoats =
        ["t_horse_10", "t_horse_11", "t_horse_12", "t_horse_13", "t_horse_20", "t_horse_21", "t_horse_22", "t_horse_31", "t_horse_32"];

    /// <summary>
    /// Visitors picks the saddle at (coat + marking) % 4. So t_horse_21, at index 5, wears
    /// saddle_blue with tp_20 (7 % 4 = 3) and saddle_brown with tp_21 (8 % 4 = 0). There must be at
    /// least as many saddles as markings, or a coat gets the same saddle twice.
    /// </summary>
    private static readonly string[] VisitorSaddles = ["saddle_brown", "saddle_white", "saddle_red", "saddle_blue"];
    private static readonly string[] Markings = ["tp_10", "tp_11", "tp_20", "tp_21"];

    private sealed record Look(string Coat, string Saddle, string Pattern = "tp_10", string Second = "t_horse_30", params string[] Accessories)
    {
        /// <summary>
        /// Left out, it is colour 0 with power 0.
        /// </summary>
        public (uint Color, float Power) Rim { get; init; }
        /// <summary>
        /// Setting it replaces all three values, so colour and power have to be given along with
        /// the id.
        /// </summary>
        public (string Id, uint Color, float Power) Noise { get; init; } = ("tn_00", 0xFFFFFF, 1);
        public string? Effect { get; init; }
    }

    /// <summary>
    /// The name "Accessories:" is needed: without it the flower would be taken for the second coat.
    /// </summary>
    public HorseStyleData Mary => Make("mary", new("t_horse_10", "saddle_white", "tp_11", Accessories: "acc_flower"));

    public HorseStyleData Storm => Make("storm", new("t_horse_31", "saddle_blue", "tp_21", "t_horse_13", "acc_feather") { Noise = ("tn_01", 0xE6ECF4, 0.7f) });

    /// <summary>
    /// The table in HorsePieces does not list saddle_gold for t_horse_20. That is no error here:
    /// Make only asks whether a piece exists, not whether it suits the coat or its rarity.
    /// </summary>
    public HorseStyleData Penny => Make("penny", new("t_horse_20", "saddle_gold", "tp_40", "t_horse_50", "acc_horn", "acc_ribbon")
    {
        Rim = (0xFFE9A0, 0.35f), Noise = ("tn_02", 0xFFFFFF, 0.9f), Effect = "vfx_sparkles",
    });

    public HorseStyleData Bramble => Make("bramble", new("t_horse_22", "saddle_brown", "tp_31", "t_horse_12", "acc_bells"));

    public HorseStyleData Star => Make("star", new("t_horse_40", "saddle_white", "tp_50", "t_horse_30", "acc_flower") { Rim = (0x7FB4FF, 0.3f) });

    public HorseStyleData Pepper => Make("pepper", new("t_horse_30", "saddle_red", "tp_30", "t_horse_12", "acc_ribbon"));

    public HorseStyleData Clover =>
        Make("clover", new("t_horse_13", "saddle_brown", "tp_11", "t_horse_30", "acc_flower", "acc_bells") { Noise = ("tn_01", 0xFFFFFF, 0.8f) });

    public HorseStyleData Comet => Make("comet", new("t_horse_32", "saddle_blue", "tp_50", "t_horse_31", "acc_feather") { Rim = (0xCFE6FF, 0.3f) });

    public HorseStyleData Biscuit => Make("biscuit", new("t_horse_20", "saddle_red", "tp_20", "t_horse_30"));

    /// <summary>Whoever the story may bring along, but for Clover, whom the stable knows.</summary>
    public HorseStyleData[] OfFamily => [Mary, Storm, Penny, Bramble, Star, Pepper];

    /// <summary>So many that no two in a full yard look the same: each coat comes with each marking, and never twice with the same saddle.</summary>
    public HorseStylesData Visitors => Many("visitor",
    [
        .. from marking in Enumerable.Range(0, Markings.Length)
           from coat in Enumerable.Range(0, VisitorCoats.Length)
           select new Look(VisitorCoats[coat], VisitorSaddles[(coat + marking) % VisitorSaddles.Length], Markings[marking]),
    ]);

    public HorseStylesData VipVisitors => Many("vip",
        new("t_horse_41", "saddle_white", "tp_50", "t_horse_30", "acc_ribbon", "acc_flower") { Rim = (0xFFD0DC, 0.3f) },
        new("t_horse_12", "saddle_gold", "tp_40", "t_horse_50", "acc_horn") { Rim = (0xFFC060, 0.35f) },
        new("t_horse_50", "saddle_white", Accessories: ["acc_wings", "acc_crown"])
        {
            Rim = (0xFFF0B0, 0.5f),
            Noise = ("tn_02", 0xFFFFFF, 1),
            Effect = "vfx_sparkles",
        });

    /// <summary>
    /// Ids count from 1 in the order of the list, so a look put in the middle shifts the ids after
    /// it. The visitors run through all coats for one marking before the next: visitor_10 is
    /// t_horse_10 again, now with tp_11.
    /// </summary>
    private HorseStylesData Many(string name, params Look[] looks) => new() { Styles = [.. looks.Select((look, i) => Make($"{name}_{i + 1}", look))] };

    private HorseStyleData Make(string id, Look look)
    {
        // Both coats get this same rim; a look cannot give them different ones.
        var (colour, power) = look.Rim;
        var rim = new HorseTextureProperty { RimColor = Color.Hex(colour), RimPower = power };
        // A look chooses only the first of the four noises; the other three take the pool's
        // default.
        var noise = pieces.Textures.NoiseTexturePool;
        return new()
        {
            UniqueID = id,
            MaterialDefinition = new()
            {
                PatternTextureAsset = Known(pieces.Textures.PatternTexturePool, look.Pattern),
                Texture_01Asset = Known(pieces.Textures.TexturePool, look.Coat),
                Texture_01Property = rim,
                Texture_02Asset = Known(pieces.Textures.TexturePool, look.Second),
                Texture_02Property = rim,
                NoiseTexture_01Asset = Known(noise, look.Noise.Id),
                NoiseTexture_01Property = new() { NoiseColor = Color.Hex(look.Noise.Color), NoisePower = look.Noise.Power },
                NoiseTexture_02Asset = noise.DefaultAsset,
                NoiseSubTexture_01Asset = noise.DefaultAsset,
                NoiseSubTexture_02Asset = noise.DefaultAsset,
            },
            MeshDefinition = new() { MeshReference = new() { SaddleAsset = Known(pieces.Meshes.SaddlePool, look.Saddle) } },
            AccessoryDefinition = new() { AccessoryReferences = [.. look.Accessories.Select(Hang)] },
            VFXDefinition = new() { VFXReferences = look.Effect == null ? [] : [new(Known(pieces.Effects, look.Effect), "Chest")] },
        };
    }

    /// <summary>
    /// The first preset says where the piece hangs. HorsePieces gives each accessory exactly one.
    /// </summary>
    private HorseAccessoryReference Hang(string id)
    {
        var asset = Known(pieces.HungPieces, id);
        var (bone, position, rotation) = asset.AttachmentPresets[0];
        return new(asset, bone, position, rotation);
    }

    /// <summary>
    /// Turns a missing asset into an error that names the id, so that no style is made with a null
    /// in it.
    /// </summary>
    private static T Known<T>(HorseAssetPool<T> pool, string id) where T : class, IHorseAsset =>
        pool.GetAsset(id) ?? throw new FormatException($"{nameof(HorsePieces)}.cs has no \"{id}\" that a horse could wear");
}
