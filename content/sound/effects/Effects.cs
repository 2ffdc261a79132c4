/*
 * Joins the recipes of each group into one list; SoundBank adds them by name, so a name used twice
 * throws.
 */
namespace Content.Sounds;

/// <summary>All effects of the game.</summary>
public static class Effects
{
    public static readonly Recipe[] All =
        [.. Steps.All, .. Horses.All, .. Tools.All, .. Rewards.All, .. Interface.All, .. Yard.All, .. Nature.All, .. Garden.All, .. GardenVoices.All];
}
