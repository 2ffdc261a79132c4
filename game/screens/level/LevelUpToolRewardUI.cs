namespace GameCore.UI;

public sealed class LevelUpToolRewardUI : Component
{
    public required Image IconIMG { get; init; }
    public required Text RewardTMP { get; init; }
    public required string RewardTMPFormat { get; init; }

    public void SetValues(params object[] values) => RewardTMP.Value = string.Format(RewardTMPFormat, values);
}
