/// <summary>
/// Checks how a stored horse becomes a visible style, how the shop text is formatted, and how a
/// foal's look is drawn from its parents. The assets are static and compared by identity, while the
/// pools are built from them for the test at hand. A saved look goes through
/// HorseStyleGeneratorService, which resolves IDs against those pools; FoalLook goes the other way
/// and draws new IDs from the same pools. The random draws use a fixed seed, so a failure can be
/// repeated.
/// </summary>
public sealed class LookTests
{
    private static readonly Template Nothing = new("Nothing", _ => { });
    private static readonly HorseTextureAsset Bay = new()
    {
        AssetID = "bay",
        SupportedRarities = [Rarity.Common],
    }, Gold = new() { AssetID = "gold", SupportedRarities = [Rarity.Epic, Rarity.Epic] };
    private static readonly HorsePatternTextureAsset Plain = new() { AssetID = "plain" }, Pied = new() { AssetID = "pied", IsPied = true }, Stars = new()
    {
        AssetID = "stars",
        SupportedRarities = [Rarity.Epic],
        MainTexture = TextureName.Texture_1,
    };
    private static readonly SaddleAsset Brown = new() { AssetID = "brown" }, White = new() { AssetID = "white" };

    private readonly Log _log = new();
    /// <summary>
    /// Plain and Bay are listed twice and Gold repeats its rarity, so a pool that refuses
    /// duplicates would fail here before any assertion runs.
    /// </summary>
    private readonly HorseTexturePoolContainer _textures = new(new(Plain, Plain, Pied, Stars), new(Bay, Bay, Gold), new(null));
    private readonly HorseAccessoryPool _accessories = new(null, Piece("bow"), Piece("horn"), new HorseAccessoryAsset
    {
        AssetID = "crown", AccessoryTemplate = Nothing, SupportedRarities = [Rarity.Epic], AttachmentPresets = [new("Head", new(0, 1, 0))],
    });

    [Fact]
    public void A_look_survives_the_stable_and_what_is_gone_is_not_worn()
    {
        var service = new HorseStyleGeneratorService(new()
        {
            TexturePoolContainer = _textures,
            MeshPoolContainer = Saddles,
            HorseAccessoriesPool = _accessories,
            VFXsPool = new(null),
        });
        var authored = new HorseMaterialDefinition { Texture_01Asset = Gold, Texture_01Property = new() { Alpha = 0.5f, RimPower = 2 } };
        var stored = new HorseSaveData
        {
            Mesh = { SaddleMeshID = "white" },
            Accessory = { Accessories = [new() { AccessoryID = "bow", Bone = "Head" }, new() { AccessoryID = "lost" }] },
        };
        HorseMaterialDefinition.Transfer(authored, stored.Material);
        // An ID that no texture in the pool has must not keep the rest of the style from being
        // built.
        stored.Material.Texture_02UniqueID = "a coat of long ago";
        var style = service.GenerateStyleFrom(stored);
        Assert.Equal((0.5f, 2), (style.BodyMaterial!["_Coat1Alpha"].X, style.BodyMaterial["_Coat1RimPower"].X));
        Assert.Equal((White, "bow"), (style.MeshReference.SaddleAsset, style.AccessoryReferences[0].AccessoryAsset!.AssetID));
        // The unknown accessory keeps its place in the list with a null asset, so the indexes
        // still match those in the save.
        Assert.Null(style.AccessoryReferences[1].AccessoryAsset);

        // Held from before the change to show that the style and its material are altered in
        // place: an empty save puts the alpha back from 0.5 to 1 on the same object.
        var material = style.BodyMaterial;
        Assert.Same(style, service.ChangeVisualStyle(style, new HorseSaveData()));
        Assert.Same(material, style.BodyMaterial);
        Assert.Equal(1, material["_Coat1Alpha"].X);
        Assert.Same(Brown, style.MeshReference.SaddleAsset); // nothing stored stands for the usual one
    }

    [Fact]
    public void The_shop_words_a_horse_in_its_colour_and_with_the_authors_line_breaks() => Assert.Equal(
        "<color=#FF8000>Swift\nMary\n</color>",
        new PurchasableItemDescriptionFormatData { BaseFormat = @"Swift\r\n{0}\r", BaseColor = new(1, 0.5f, 0) }.Format("Mary"));

    [Fact]
    public void A_foal_takes_after_its_parents_and_its_rarity()
    {
        var rule = new AccessoryBreedingRule
        {
            RarityRules = new Dictionary<Rarity, AccessoryRarityRule>
            {
                [Rarity.Common] = new(0, 100, 1),
                [Rarity.Epic] = new(2, 100, 1),
            }
        };
        var draw = new FoalLook(_textures, Saddles, _accessories, rule, 1, new Random(3));
        HorseMaterialSaveData parent = new() { Texture_01UniqueID = "bay", Texture_02UniqueID = "bay" };
        HashSet<string?> second = [];
        for (var i = 0; i < 100; i++)
        {
            var foal = draw.DrawMaterial(parent, parent, Rarity.Epic);
            Assert.Equal(("bay", "stars"), (foal.Texture_01UniqueID, foal.PatternTextureID));
            // The saddle follows the second coat through TextureSaddles: gold leads to white, bay
            // to brown.
            Assert.Equal(foal.Texture_02UniqueID == "gold" ? "white" : "brown", draw.DrawMesh(foal).SaddleMeshID);
            second.Add(foal.Texture_02UniqueID);
        }
        Assert.Equal(2, second.Count);

        HorseAccessorySaveData bow = new() { Accessories = [new() { AccessoryID = "bow", Bone = "Head" }] }, sameBow = new()
        {
            Accessories = [new() { AccessoryID = "bow", Bone = "Head", PositionOffset = new(1e-6f, 0, 0) }],
        };
        // An offset of a millionth must not turn the parents' common bow into two. The second
        // place goes to the crown, the one accessory in the pool that supports Epic.
        Assert.Equal(["bow", "crown"], draw.DrawAccessories(bow, sameBow, Rarity.Epic).Accessories.Select(one => one.AccessoryID));
        Assert.Empty(draw.DrawAccessories(bow, bow, Rarity.Common).Accessories);
        // Rare has no entry in the rules, and that must give an empty list, not an exception.
        Assert.Empty(draw.DrawAccessories(bow, bow, Rarity.Rare).Accessories);
    }

    [Theory]
    [InlineData("plain", "bay")]
    [InlineData("pied", "bay", "gold")]
    public void A_foal_has_a_colour_that_one_sees_on_a_parent(string pattern, params string[] colours)
    {
        var draw = new FoalLook(_textures, Saddles, _accessories, new(), 0, new Random(3));
        HorseMaterialSaveData parent = new() { Texture_01UniqueID = "bay", Texture_02UniqueID = "gold", PatternTextureID = pattern };
        // Both parents carry bay and gold, but only the pied pattern lets the second colour
        // through. Sorting the distinct results keeps the order of the draws out of the
        // comparison.
        Assert.Equal(colours, Enumerable.Range(0, 50).Select(_ => draw.DrawMaterial(parent, parent, Rarity.Common).Texture_01UniqueID).Distinct().Order());
    }

    /// <summary>
    /// Builds a new container at each access. Tests can still compare saddles by identity because
    /// the assets inside are static.
    /// </summary>
    private HorseMeshPoolContainer Saddles =>
        new(new(_log, Brown, Brown, White) { TextureSaddles = new Dictionary<HorseTextureAsset, SaddleAsset[]> { [Bay] = [Brown], [Gold] = [White] } });

    private static HorseAccessoryAsset Piece(string id) => new() { AssetID = id, AccessoryTemplate = Nothing };
}
