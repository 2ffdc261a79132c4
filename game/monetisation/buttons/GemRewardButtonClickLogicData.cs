namespace GameCore.Gameplay.Advertisement;

public sealed class GemRewardButtonClickLogicData : IRewardButtonClickLogicData
{
    public int GemPrice { get; set; }
    public Text? GemPriceText { get; init; }

    /// <summary>Usually the price, followed by the gem as a character.</summary>
    public string GemPriceFormat { get; init; } = "{0}";
}
