/*
 * Gives level data and journey data separate keys for saving.
 */
namespace Kestrum.Modules.Levels;

internal static class Constants
{
    public const string SAVE_KEY = "levels_data";
    public const string JOURNEY_KEY = "levels_journey";
}
