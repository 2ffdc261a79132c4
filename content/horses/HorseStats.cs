/*
 * Holds the number tables for horses: the ranges of their stats by rarity, the gain of each stat
 * per upgrade, and the traits, which are words only. All are static and built once, through small
 * factories that keep the rows short and alike.
 */
using Content.Interface;
using static GameCore.Gameplay.Breeding.StatValue;

namespace Content.Horses;

/// <summary>What horses are born with, what each level adds, and their traits.</summary>
public static class HorseStats
{
    /// <summary>
    /// Luck and speed overlap between neighbouring rarities, income only touches: a Common horse
    /// may have speed 55 and an Uncommon one 50, but a Common income ends at 60, where the Uncommon
    /// begins. Keep this in mind when moving one bound.
    /// </summary>
    public static readonly StatsData Sets = new()
    {
        VisualData = new()
        {
            Visuals = new Dictionary<StatType, StatVisual>
            {
                [StatType.Luck] = new(Icon.Luck.Sprite, "Luck"),
                [StatType.Speed] = new(Icon.Speed.Sprite, "Speed"),
                [StatType.PassiveIncome] = new(Icon.Income.Sprite, "Income"),
            },
        },
        StatsByRarity = new Dictionary<Rarity, StatData[]>
        {
            [Rarity.Common] = [Set(luck: (3, 6), speed: (40, 55), income: (20, 60))],
            [Rarity.Uncommon] = [Set(luck: (5, 9), speed: (50, 65), income: (60, 120))],
            [Rarity.Rare] = [Set(luck: (8, 13), speed: (60, 80), income: (120, 220))],
            [Rarity.Epic] = [Set(luck: (12, 18), speed: (75, 95), income: (220, 380))],
            [Rarity.Legendary] = [Set(luck: (17, 25), speed: (90, 120), income: (380, 660))],
        },
    };

    /// <summary>
    /// Weigh these against the ranges above: a single income gain of 100 is more than the 60 that a
    /// Common horse has at most.
    /// </summary>
    public static readonly UpgradesData Gains = new()
    {
        Upgrades = new Dictionary<StatType, StatUpgrade> { [StatType.Luck] = new(0.5f), [StatType.Speed] = new(2), [StatType.PassiveIncome] = new(100) },
    };

    /// <summary>They say what a horse is like, and promise no more than that: nothing is reckoned with them.</summary>
    public static readonly ModifiersData Traits = new(
        Trait("mod_income_1", HorseRarities.Rare, "Charms the guests"),
        Trait("mod_speed_1", HorseRarities.Rare, "Loves a gallop"),
        Trait("mod_luck_1", HorseRarities.Rare, "Finds lost hats"),
        Trait("mod_income_2", HorseRarities.Epic, "Poses for pictures"),
        Trait("mod_speed_2", HorseRarities.Epic, "First at the gate"),
        Trait("mod_luck_2", HorseRarities.Epic, "Skips every puddle"),
        Trait("mod_income_3", HorseRarities.Legendary, "Known far and wide"),
        Trait("mod_speed_3", HorseRarities.Legendary, "Outruns the rain"),
        Trait("mod_luck_3", HorseRarities.Legendary, "Born under a rainbow"));

    /// <summary>
    /// Only luck is marked as Percent; the others leave the type to the default of Between. All
    /// three parameters have the same tuple type, so name them in calls, or a swap goes unnoticed.
    /// </summary>
    private static StatData Set((float Least, float Most) luck, (float Least, float Most) speed, (float Least, float Most) income) => new()
    {
        Stats = new Dictionary<StatType, StatValue>
        {
            [StatType.Luck] = Between(luck.Least, luck.Most, StatValueType.Percent),
            [StatType.Speed] = Between(speed.Least, speed.Most),
            [StatType.PassiveIncome] = Between(income.Least, income.Most),
        },
    };

    /// <summary>
    /// Takes the whole entry of HorseRarities, not the bare Rarity, so name and colour come with
    /// it.
    /// </summary>
    private static StatModifierData Trait(string id, HorseRarityData rarity, string words) => new() { UniqueID = id, Rarity = rarity, Description = words };
}
