namespace GameCore.UI;

/// <summary>Makes the better versions of a new horse that the reveal offers. They bear its id, and nothing of them is stored.</summary>
public sealed class NewHorseDataProcessor(IStatService statService, Random chance)
{
    public const int MaxStars = 3;

    /// <summary>Never below 1: nobody pays for a horse that then does worse.</summary>
    private static readonly Vector2 Spread = new(1, 1.1f);

    /// <summary>Each is missing when the horse has reached the top in that way.</summary>
    public (HorseSaveData? Star, HorseSaveData? Rarity) CreateImprovedCopies(HorseSaveData horse)
    {
        var rarer = CreateRarityHorse(horse);
        return (CreateStarHorse(horse, rarer), rarer);
    }

    private HorseSaveData? CreateRarityHorse(HorseSaveData horse)
    {
        if (horse.Rarity.Rarity >= Rarity.Legendary) return null;
        var copy = HorseSaveDataCloner.Clone(horse);
        copy.Rarity.Rarity = horse.Rarity.Rarity + 1;
        copy.Rarity.Stars = 1;
        foreach (var (type, stat) in copy.Stat.Stats) stat.Value = statService.GetStatValue(type, stat.Value, copy.Rarity.Level) * Spread.GetRandom(chance);
        return copy;
    }

    /// <summary>Its stats lie halfway to those of the rarer one.</summary>
    private static HorseSaveData? CreateStarHorse(HorseSaveData horse, HorseSaveData? rarer)
    {
        if (horse.Rarity.Stars >= MaxStars) return null;
        var copy = HorseSaveDataCloner.Clone(horse);
        copy.Rarity.Stars++;
        foreach (var (type, stat) in copy.Stat.Stats) stat.Value = (stat.Value + (rarer ?? horse).Stat.Stats[type].Value) / 2;
        return copy;
    }
}
