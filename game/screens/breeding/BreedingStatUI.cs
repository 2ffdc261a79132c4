namespace GameCore.UI;

/// <summary>The least and the most that a foal may be born with.</summary>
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
