namespace GameCore.Gameplay.Breeding;

/// <summary>
/// The one owner of the player's horses. It hands out the live records for reading; every change goes through it, is stored
/// at once and then announced. A change of a horse that does not exist is an <see cref="ArgumentException"/>.
/// </summary>
public interface IStableService
{
    void Initialize();

    string AddHorse(HorseData horse, HorseType type = HorseType.Base);
    string AddHorse(HorseParams horse);
    void RemoveHorse(string? id);

    /// <summary>Chooses the horse that the player rides; null for none.</summary>
    void ChangeDefaultHorse(string? id);

    void ChangeHorseType(string id, HorseType type);

    /// <summary>The player has met one who was bought.</summary>
    void WelcomeHorse(string id);

    /// <summary>From now on it can never be sold.</summary>
    void WelcomeToFamily(string id);

    void ChangeHorseName(string id, string name);
    void ChangeHorseActivity(string id, ActivityStatus activity);
    void GrowUpHorse(string id, GrownStage stage);
    void LevelUpHorse(string id, int level, long totalExperience);
    void ChangeHorseRarity(string id, Rarity rarity);
    void ChangeHorseStars(string id, int stars);
    void ChangeHorseStats(string id, HorseStatSaveData? stats);

    bool TryGetHorse(string? id, [NotNullWhen(true)] out HorseSaveData? horse);
    bool TryGetDefaultHorse([NotNullWhen(true)] out HorseSaveData? horse);

    /// <summary>Who could carry the player while he rides nobody: the last one who did, or else any that is free.</summary>
    HorseSaveData? FindMount();

    bool IsCanAddNewHorse();
    HorseSaveData? GetHorseOrDefault(string? id);
    HorseSaveData[] GetAllHorses();
    int GetHorsesCount();

    /// <summary>How many horses have at least one of these types.</summary>
    int GetHorsesCount(int typeMask);

    int GetSlotsMaxCount();
    StablesSpotsSaveData GetStablesSpotsSaveData();
    void SetStablesSpotsCountSaveData(int count);
    void SetSpecialStablesSpotsStateSaveData(SpecialSpotState state);
    bool ContainsHorse(string? id);

    /// <summary>The others are out at pasture while they are at home.</summary>
    bool HasBox(HorseSaveData horse);

    bool HasDefaultHorse();

    /// <summary>Whether a foal of this ranch has ever grown up to be that.</summary>
    bool HasRaised(Rarity rarity);
    IconState? GetStatusIcons(ActivityStatus activity);
    IconState? GetStatusIcons(GrownStage stage);

    /// <summary>The sign of what a horse does or how far it has grown, or that it is on its way or has no box.</summary>
    IconState? GetStatusIcons(HorseSaveData horse);
    void SetLastIncomeTimes(IReadOnlyList<string>? ids, DateTime time);
}
