namespace Content.Horses;

/// <summary>The horses that the story brings along.</summary>
public sealed class NamedHorses(HorseStyles styles)
{
    /// <summary>The first choice: free, for a video, for gems.</summary>
    public HorseData[] First => [Mary, Storm, Penny];

    public HorseData Mary => Make("Mary", styles.Mary, HorseRarities.Common);
    public HorseData Storm => Make("Storm", styles.Storm, HorseRarities.Rare);
    public HorseData Penny => Make("Penny", styles.Penny, HorseRarities.Epic);

    public HorseData Bramble => Make("Bramble", styles.Bramble, HorseRarities.Uncommon);
    public HorseData Star => Make("Star", styles.Star, HorseRarities.Rare);
    public HorseData Pepper => Make("Pepper", styles.Pepper, HorseRarities.Rare);
    public HorseData Clover => Make("Clover", styles.Clover, HorseRarities.Epic);

    private static HorseData Make(string name, HorseStyleData style, HorseRarityData rarity) =>
        new() { Name = name, StyleData = style, RarityData = rarity, StatData = HorseStats.Sets.StatsByRarity[rarity.Rarity][0] };
}
