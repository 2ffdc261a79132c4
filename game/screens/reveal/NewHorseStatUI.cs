/*
 * Shows one stat as a whole number with its gain or loss beside it, and hides what would say
 * nothing.
 */
namespace GameCore.UI;

public sealed class NewHorseStatUI : Component
{
    public required StatType StatType { get; init; }
    public required Text StatText { get; init; }
    public required Text AddStatText { get; init; }
    public Color GainColor { get; init; } = Color.White;
    public Color LossColor { get; init; } = Color.White;

    /// <summary>No chance at all is not worth a line.</summary>
    public void Setup(NewHorseStatViewData data)
    {
        var value = WholeNumber.Of(data.Value);
        // If the value reads 12 and the value without its gain reads 10, this gives +2, whatever
        // the exact fractions differ by.
        var added = value - WholeNumber.Of(data.Value - data.AddValue); // between what is read before and after
        var isPercent = data.ValueType == StatValueType.Percent;
        var unit = isPercent ? "%" : "";
        // A percentage that fell from 5 to 0 still shows its -5%, and a plain stat of 0 keeps its
        // row.
        Object.Active = !isPercent || value != 0 || added != 0;
        StatText.Value = value.ToString() + unit;
        AddStatText.Object.Active = added != 0;
        AddStatText.Value = added == 0 ? "" : added.ToString("+0;-0") + unit;
        AddStatText.Color = added > 0 ? GainColor : LossColor;
    }
}
