/*
 * Keeps the levels of horses on one curve: GetTotalExperience says where a level begins, and the
 * other amounts are derived from it. AddExperience climbs that curve, hands the level and total to
 * the stable and then publishes the change. TryTeachByKindness goes the same way once a saved
 * moment for the horse allows it. A threshold of long.MaxValue marks a level that can't be
 * reached.
 */
namespace GameCore.Gameplay.Breeding;

internal sealed class ExperienceService : IExperienceService
{
    private const string KindnessKey = "kindness";

    private readonly ExperienceServiceConfig _config;
    private readonly IStableService _stable;
    private readonly IMessagingClient _messages;
    private readonly Log _log;
    private readonly Clock _clock;
    private readonly ISaveService _saves;

    public ExperienceService(ExperienceServiceConfig config, IStableService stable, IMessagingClient messages, World world, ISaveService saves)
    {
        // Written as a negation so that an exponent of NaN, which fails every comparison, is
        // refused too.
        if (!(config.BaseExperience > 0 && config.ExperienceExponent > 0))
            throw new ArgumentException("Levels need a base and an exponent above 0, or a horse would rise without end.");
        _config = config;
        _stable = stable;
        _messages = messages;
        _log = world.Log;
        _clock = world.Clock;
        _saves = saves;
    }

    public void Initialize() { }

    public void AddExperience(string horseID, long experience) => AddExperience(
        _stable.GetHorseOrDefault(horseID) ?? throw new ArgumentException("Horse with the ID does not exist"), experience);

    public void AddExperience(HorseSaveData horse, long experience)
    {
        if (experience < 0)
        {
            _log.Error($"Experience can't be negative: {experience}");
            return;
        }
        // Compared by subtraction because the sum itself could overflow; a total that would pass
        // the limit stays at long.MaxValue.
        var total = horse.Rarity.TotalExperience > long.MaxValue - experience ? long.MaxValue : horse.Rarity.TotalExperience + experience;
        var old = horse.Rarity.Level;
        // One gain may cross several levels, and the level never falls. With the default config
        // levels 2, 3 and 4 begin at 100, 237 and 394, so a total of 250 lifts a horse from level
        // 1 to 3.
        var level = horse.Rarity.Level;
        while (total >= GetTotalExperience(level + 1) && GetTotalExperience(level + 1) != long.MaxValue) level++;
        _stable.LevelUpHorse(horse.UniqueID!, level, total);
        _messages.Publish(new ExperienceChangedMessage(horse.UniqueID!, level - old, experience), MessagingRoute.SenderAndAllLocals);
    }

    public bool TryTeachByKindness(HorseSaveData horse)
    {
        var now = _clock.UtcNow;
        // With the defaults this is 5 times 12 minutes, an hour ahead. Five kindnesses at once
        // push the moment to exactly that limit and the sixth is refused; 12 minutes later there
        // is room for one more.
        var enough = now + _config.KindnessesInARow * _config.KindnessLasts;
        var record = _saves.Load<KindnessSaveData>(KindnessKey);
        var taught = record.TaughtUntil.GetValueOrDefault(horse.UniqueID);
        // A horse without an entry has the earliest possible date and so starts from now.
        if (taught < now || taught > enough) taught = now; // the latter by a clock that was ahead
        if (taught + _config.KindnessLasts > enough) return false;
        // A moment that has passed counts the same as no entry, so dropping it only keeps the
        // record small.
        foreach (var (id, moment) in record.TaughtUntil)
            if (moment < now) record.TaughtUntil.Remove(id);
        record.TaughtUntil[horse.UniqueID] = taught + _config.KindnessLasts;
        _saves.Save(KindnessKey, record);
        // Paid at the rate of the next level: by default a horse of level 1 gets (100 - 0) / 5 =
        // 20, doubled to 40.
        AddExperience(horse, GetRVPerSingleExperience(horse.Rarity.Level + 1));
        return true;
    }

    public ExperienceInfo GetExperienceInfo(int level, long totalExperience)
    {
        var (start, end) = (GetTotalExperience(level), GetTotalExperience(level + 1));
        // Progress is 0 where the level begins and 1 where the next one does; it is not clamped,
        // so the total should belong to the level.
        return new(start, totalExperience - start, end, end - start, (totalExperience - start) / (float)(end - start));
    }

    public int GetLevel(long totalExperience)
    {
        var level = 1;
        while (GetTotalExperience(level + 1) is var next && next <= totalExperience && next != long.MaxValue) level++;
        return level;
    }

    /// <summary>A level beyond all numbers is never reached.</summary>
    public long GetTotalExperience(int level) => Whole(MathF.Pow(level - 1, _config.ExperienceExponent) * _config.BaseExperience);

    /// <summary>
    /// Takes the level being worked towards, from 2 up. Whole division drops the rest: for level 3,
    /// (237 - 100) / 5 gives 27.
    /// </summary>
    public long GetPerSingleExperience(int level) => _config.ExperiencePressesForLevel == 0 ? 0
        : (GetTotalExperience(level) - GetTotalExperience(level - 1)) / _config.ExperiencePressesForLevel;

    public long GetRVPerSingleExperience(int level) => Whole(_config.ExperienceRVMultiplier * GetPerSingleExperience(level));

    /// <summary>
    /// Cuts off the fraction, and caps what a long can't hold.
    /// </summary>
    private static long Whole(float value) => value >= long.MaxValue ? long.MaxValue : (long)value;
}
