/*
 * Pairs each rarity with the name and text colour shown for it, as shared entries that other
 * tables refer to.
 */
namespace Content.Horses;

/// <summary>What each rarity is called, and its colour.</summary>
public static class HorseRarities
{
    public static readonly HorseRarityData
        Common = Make(Rarity.Common, "Common", 0x7C6F64),
        Uncommon = Make(Rarity.Uncommon, "Uncommon", 0x4E8630),
        Rare = Make(Rarity.Rare, "Rare", 0x2C72AB),
        Epic = Make(Rarity.Epic, "Epic", 0x7C48A6),
        Legendary = Make(Rarity.Legendary, "Legendary", 0xB5660C);

    /// <summary>
    /// Has to stay below the five entries: static fields are set from top to bottom, and above them
    /// it would gather unset values.
    /// </summary>
    public static readonly HorseRarityData[] All = [Common, Uncommon, Rare, Epic, Legendary];

    private static HorseRarityData Make(Rarity rarity, string name, uint colour) => new() { Rarity = rarity, ShortName = name, TextColor = Color.Hex(colour) };
}
