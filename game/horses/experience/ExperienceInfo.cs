namespace GameCore.Gameplay.Breeding;

/// <summary>How far a horse is on its way to the next level.</summary>
public readonly record struct ExperienceInfo(
    long LastLevelExperience, long CurrentLevelExperience, long NextLevelExperience, long NeedLevelExperience, float Progress);
