using Content.Screens;

namespace Content.Horses;

/// <summary>The horses that the story brings along.</summary>
public sealed class NamedHorses(HorseStyles styles)
{
    /// <summary>The first choice: free, for a video, for gems.</summary>
    public HorseData[] First => [Mary, Storm, Penny];

    public HorseData Mary => Make("Mary", styles.Mary, HorseRarities.Common, 0xA5663F, 0x3A2A2E);
    public HorseData Storm => Make("Storm", styles.Storm, HorseRarities.Rare, 0x8E9AAA, 0x3C434F);
    public HorseData Penny => Make("Penny", styles.Penny, HorseRarities.Epic, 0xF0BC5A, 0xFFF2D6);

    public HorseData Bramble => Make("Bramble", styles.Bramble, HorseRarities.Uncommon, 0xC9A27F, 0x5A4238);
    public HorseData Star => Make("Star", styles.Star, HorseRarities.Rare, 0x4A64B4, 0xBFD8F2);
    public HorseData Pepper => Make("Pepper", styles.Pepper, HorseRarities.Rare, 0xF3E8DA, 0xFFFFFF);
    public HorseData Clover => Make("Clover", styles.Clover, HorseRarities.Epic, 0xD5D6DC, 0xF6F4F2);

    /// <summary>One that the story brings along.</summary>
    public HorseData Find(string name) => name switch
    {
        nameof(Bramble) => Bramble,
        nameof(Star) => Star,
        nameof(Pepper) => Pepper,
        nameof(Clover) => Clover,
        _ => throw new ArgumentException($"No horse is called {name}."),
    };

    private static HorseData Make(string name, HorseStyleData style, HorseRarityData rarity, uint coat, uint mane) =>
        new()
        {
            Name = name,
            Icon = new(name, painter => Icons.HorseHead(painter, coat, mane)),
            StyleData = style,
            RarityData = rarity,
            StatData = HorseStats.Sets.StatsByRarity[rarity.Rarity][0],
        };
}
