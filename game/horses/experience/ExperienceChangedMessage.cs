/*
 * Published after experience is added; AddedLevel is 0 when no level was crossed.
 */
namespace GameCore.Gameplay.Breeding;

internal readonly record struct ExperienceChangedMessage(string HorseID, int AddedLevel, long AddedExperience);
