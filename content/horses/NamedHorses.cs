/*
 * Puts together the data of each horse that the story knows by name: its look, rarity, traits,
 * figures and portrait. The properties hold only what sets one horse apart, and Make turns that
 * into a HorseData with help from the tables in HorseStats. Nothing is kept: whoever reads a
 * property twice gets two separate objects, and the portrait is asked for again. Find reaches the
 * later horses by name, but throws for the three in First.
 */
namespace Content.Horses;

/// <summary>The horses that the story brings along.</summary>
public sealed class NamedHorses(HorseStyles styles, IHorseIconService portraits)
{
    /// <summary>
    /// Make looks up each id in HorseStats.Traits. One that is missing there throws when a horse
    /// with it is first read, not at the start of the game.
    /// </summary>
    private static readonly string[] Lucky = ["mod_luck_1", "mod_luck_2", "mod_speed_3"], Fast = ["mod_speed_1", "mod_speed_2", "mod_luck_3"];

    /// <summary>The first choice: free, for a video, for gems. Each earns what its card says, and none outruns Storm.</summary>
    public HorseData[] First => [Mary, Storm, Penny];

    public HorseData Mary => Make("Mary", styles.Mary, HorseRarities.Common, Lucky, income: 70, "Gentle. Finds every four-leaf clover.");
    public HorseData Storm => Make("Storm", styles.Storm, HorseRarities.Rare, Fast, income: 190, "Wild. Races with the wind, and wins.", speed: 95);
    public HorseData Penny => Make("Penny", styles.Penny, HorseRarities.Epic, Lucky, income: 330, "Thrifty. Saves coins under the hay.");

    /// <summary>
    /// These promise no income or speed and have no words for a card. So Star has the plain figures
    /// of a Rare horse, where Storm, just as Rare, has 190 and 95 of its own.
    /// </summary>
    public HorseData Bramble => Make("Bramble", styles.Bramble, HorseRarities.Uncommon, Fast);
    public HorseData Star => Make("Star", styles.Star, HorseRarities.Rare, Lucky);
    public HorseData Pepper => Make("Pepper", styles.Pepper, HorseRarities.Rare, Fast);
    public HorseData Clover => Make("Clover", styles.Clover, HorseRarities.Epic, Lucky);

    /// <summary>The one that the store has.</summary>
    public HorseData Comet => Make("Comet", styles.Comet, HorseRarities.Rare, Fast, isFamily: false);

    /// <summary>One that the story brings along.</summary>
    public HorseData Find(string name) => name switch
    {
        nameof(Bramble) => Bramble,
        nameof(Star) => Star,
        nameof(Pepper) => Pepper,
        nameof(Clover) => Clover,
        nameof(Comet) => Comet,
        _ => throw new ArgumentException($"No horse is called {name}."),
    };

    private HorseData Make(
        string name, HorseStyleData style, HorseRarityData rarity, string[] traits,
        float? income = null, string character = "", float? speed = null, bool isFamily = true)
    {
        // A copy of the first set for this rarity. Without ToDictionary the lines below would
        // write into the table that all horses of the rarity share.
        var stats = HorseStats.Sets.StatsByRarity[rarity.Rarity][0].Stats.ToDictionary();
        // Null leaves the figure of the table. A promised one takes its place, or is added if the
        // set has none.
        if (income is { } promised) stats[StatType.PassiveIncome] = StatValue.Fixed(promised);
        if (speed is { } famous) stats[StatType.Speed] = StatValue.Fixed(famous);
        return new()
        {
            Name = name,
            Character = character,
            IsFamily = isFamily,
            Icon = portraits.GetHorseIcon(name, style),
            StyleData = style,
            RarityData = rarity,
            StatData = new() { Stats = stats },
            StatModifiers = [.. traits.Select(id => HorseStats.Traits.GetModifierOrDefault(id) ?? throw new ArgumentException($"There is no trait {id}."))],
        };
    }
}
