namespace GameCore.Gameplay.Breeding;

internal interface IExperienceService
{
    void Initialize();

    /// <summary>The horse must stand in the stable.</summary>
    void AddExperience(string horseID, long experience);
    void AddExperience(HorseSaveData horse, long experience);

    /// <summary>
    /// What petting or brushing teaches. It costs nothing, so a horse has had enough after a few times, until some time has passed.
    /// False then; it enjoys it all the same.
    /// </summary>
    bool TryTeachByKindness(HorseSaveData horse);

    ExperienceInfo GetExperienceInfo(int level, long totalExperience);
    int GetLevel(long totalExperience);

    /// <summary>The experience with which a level begins.</summary>
    long GetTotalExperience(int level);

    /// <summary>What one feeding gives on the way to a level.</summary>
    long GetPerSingleExperience(int level);

    /// <summary>What one petting or brushing gives on the way to a level.</summary>
    long GetRVPerSingleExperience(int level);
}
