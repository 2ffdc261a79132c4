using System.Globalization;

namespace GameCore.UI;

public sealed class LevelUpToolRewardUI : Component
{
    public required Text RewardTMP { get; init; }
    public required string RewardTMPFormat { get; init; }

    public void SetValues(params object[] values) => RewardTMP.Value = string.Format(CultureInfo.InvariantCulture, RewardTMPFormat, values);
}
