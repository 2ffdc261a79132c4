namespace Content.Horses;

/// <summary>What each rarity is called, and its colour.</summary>
public static class HorseRarities
{
    public static readonly HorseRarityData Common = Make(Rarity.Common, "Common", 0x9C8F83), Uncommon = Make(Rarity.Uncommon, "Uncommon", 0x6FA64B),
        Rare = Make(Rarity.Rare, "Rare", 0x4A93C9), Epic = Make(Rarity.Epic, "Epic", 0x9A69BE), Legendary = Make(Rarity.Legendary, "Legendary", 0xE39A2B);

    public static readonly HorseRarityData[] All = [Common, Uncommon, Rare, Epic, Legendary];

    private static HorseRarityData Make(Rarity rarity, string name, uint colour) => new() { Rarity = rarity, ShortName = name, TextColor = Color.Hex(colour) };
}
