/*
 * Puts a horse's name and its passive income into two texts, each through a format in which {0}
 * stands for the value.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>The name of a horse on offer, and what it earns.</summary>
public sealed class HorseInfoDownAreaZone : DownAreaZone
{
    public required Text HorseNameText { get; init; }
    public required Text PassiveIncomeText { get; init; }
    public string NameFormat { get; init; } = "{0}";
    public string PassiveIncomeFormat { get; init; } = "{0}";

    /// <summary>
    /// A format without {0} hides the value, and a malformed one throws.
    /// </summary>
    public void Setup(string horseName, float passiveIncome)
    {
        HorseNameText.Value = string.Format(NameFormat, horseName);
        PassiveIncomeText.Value = string.Format(PassiveIncomeFormat, passiveIncome);
    }
}
