/*
 * Shows a stat in the inherited format and keeps the unrounded number, which StablesStatsUI
 * compares to find a change.
 */
namespace GameCore.UI;

/// <summary>One stat as it is now.</summary>
public sealed class StableStatUI : BaseStatUI
{
    public required Text StatText { get; init; }

    public StatType Type { get; set; }

    public float Value { get; private set; }

    public void SetValue(float value, StatValueType type)
    {
        Value = value;
        SetStatText(StatText, value, type);
    }
}
