namespace GameCore.UI;

/// <summary>What a horse earns in an hour.</summary>
public sealed class PassiveIncomeLabelUI : Component
{
    public string IncomeTextFormat { get; init; } = "{0}";
    public required Text IncomeText { get; init; }

    public void SetIncome(float hourlyIncome) =>
        IncomeText.Value = string.Format(IncomeTextFormat, WholeNumber.Of(hourlyIncome));
}
