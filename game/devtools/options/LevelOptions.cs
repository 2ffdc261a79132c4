/*
 * Shows the player's level and stars straight from the level service, and changes them by the two
 * numbers typed below.
 */
namespace Kestrum.DeveloperUtilities;

internal sealed class LevelOptions(IPlayerLevelService playerLevel)
{
    private const string Page = "Level";

    [Option(Page, 1, "Current Level")] public int CurrentLevel => playerLevel.GetLevel();
    [Option(Page, 2, "Current Stars")] public int CurrentStars => playerLevel.GetStars();
    [Option(Page, 3, "Stars to the next level")] public int NeedStars => playerLevel.GetStarsToNextLevel();
    [Option(Page, 4, "Stars")] public int Stars { get; set; } = 1;
    [Option(Page, 5, "Level")] public int Level { get; set; } = 1;

    [Option(Page, 6, "Add Stars")]
    public void AddStars()
    {
        // Zero and negative numbers are ignored, so stars can only be added here.
        if (Stars > 0) playerLevel.AddStars(Stars);
    }

    [Option(Page, 7, "Apply Level")]
    public void ApplyLevel()
    {
        // Setting the level that the player already has is skipped, so the service is not called
        // for no change.
        if (Level > 0 && Level != playerLevel.GetLevel()) playerLevel.SetLevel(Level);
    }
}
