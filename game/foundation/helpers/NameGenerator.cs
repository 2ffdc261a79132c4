/*
 * Draws names from a preset, with chance supplied by the caller.
 */
namespace GameModules.NameGeneratorSystem;

internal static class NameGenerator
{
    /// <summary>
    /// Picks a first name's row, then a name in it; an empty row or list gives "".
    /// </summary>
    public static string GenerateFullName(NameGeneratorPreset preset, Random chance) => preset.FullNames.GetRandom(chance)?.GetRandom(chance) ?? "";

    /// <summary>
    /// Draws first name, then last; a missing one adds nothing, but the separator stays.
    /// </summary>
    public static string GenerateFullName(NameGeneratorPreset preset, Random chance, string separator) =>
        GenerateFirstName(preset, chance) + separator + GenerateLastName(preset, chance);

    public static string? GenerateFirstName(NameGeneratorPreset preset, Random chance) => preset.FirstNames.GetRandom(chance);

    public static string? GenerateLastName(NameGeneratorPreset preset, Random chance) => preset.LastNames.GetRandom(chance);
}
