namespace KestrumTemplates.RvPlacements;

/// <summary>One stat, and what an offer does to it.</summary>
public sealed class StatBonusCellView : Component
{
    public required Image Icon { get; init; }
    public required Text StatNameText { get; init; }
    public required Text BonusText { get; init; }

    public void Setup(Sprite? icon, string statName, string bonusText)
    {
        Icon.Sprite = icon;
        StatNameText.Value = statName;
        BonusText.Value = bonusText;
    }
}
