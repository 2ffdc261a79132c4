/*
 * Collects level, rarity, stars and looks in editable rows, and builds a horse from them when Add
 * Horse is pressed. Changing a row touches nothing in the stable; the values are read at the
 * press, and a further press adds one more horse.
 */
namespace Kestrum.DeveloperUtilities;

/// <summary>Puts a grown horse of any looks into the stable.</summary>
internal sealed class BreedingOptions(World world, IStableService stable)
{
    private const string Breeding = "Breeding";

    /// <summary>
    /// The number rows set no range, so whatever whole number is typed reaches the stable as it is.
    /// </summary>
    [Option(Breeding, 1, "Horse Level")] public int HorseLevel { get; set; } = 1;
    [Option(Breeding, 2, "Horse Rarity")] public Rarity HorseRarity { get; set; }
    [Option(Breeding, 3, "Horse Stars")] public int HorseStars { get; set; } = 1;
    /// <summary>
    /// The texture and mesh IDs are plain texts that are handed on without a check here.
    /// </summary>
    [Option(Breeding, 4, "Horse Texture 1")] public string HorseTexture_01ID { get; set; } = "t_horse_10";
    [Option(Breeding, 5, "Horse Texture 2")] public string HorseTexture_02ID { get; set; } = "t_horse_10";
    [Option(Breeding, 6, "Pattern Texture")] public string HorsePatternTextureID { get; set; } = "tp_10";
    [Option(Breeding, 7, "Saddle Mesh")] public string HorseSaddleMeshID { get; set; } = "saddle_white";

    /// <summary>
    /// The stats do not follow the rows: each horse gets 5 percent luck, 50 flat speed and 100 flat
    /// passive income. LastIncomeTime is the clock's present moment, so the new horse carries no
    /// earlier time from which income could be owed.
    /// </summary>
    [Option(Breeding, 8, "Add Horse")]
    public void AddHorse() => stable.AddHorse(new HorseParams(
        new() { GrownStage = GrownStage.Adult, ActivityStatus = ActivityStatus.Stable },
        new() { Level = HorseLevel, Rarity = HorseRarity, Stars = HorseStars },
        new()
        {
            Stats = new()
            {
                [StatType.Luck] = new() { StatType = StatType.Luck, ValueType = StatValueType.Percent, Value = 5 },
                [StatType.Speed] = new() { StatType = StatType.Speed, ValueType = StatValueType.Flat, Value = 50 },
                [StatType.PassiveIncome] = new() { StatType = StatType.PassiveIncome, ValueType = StatValueType.Flat, Value = 100 },
            },
        },
        new() { Texture_01UniqueID = HorseTexture_01ID, Texture_02UniqueID = HorseTexture_02ID, PatternTextureID = HorsePatternTextureID },
        new() { SaddleMeshID = HorseSaddleMeshID }, new(), new(), new() { LastIncomeTime = world.Clock.UtcNow }));
}
