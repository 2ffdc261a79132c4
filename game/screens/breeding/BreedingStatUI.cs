namespace GameCore.UI;

/// <summary>What a parent was born with, and the most that any horse is.</summary>
public sealed class BreedingStatUI : BaseStatUI
{
    public required Text CurrentStatText { get; init; }
    public required Text MaxStatText { get; init; }

    public void SetValue(float current, float max, StatValueType type)
    {
        SetStatText(CurrentStatText, current, type);
        SetStatText(MaxStatText, max, type);
    }
}
