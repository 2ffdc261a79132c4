namespace GameCore.Gameplay.Advertisement;

public sealed class PaymentRewardButtonClickLogicData : IRewardButtonClickLogicData
{
    public Text? PriceText { get; init; }

    /// <summary>Writes in the place of the price when the store will have more of it.</summary>
    public DailyResetTimerUI? NextDay { get; init; }

    /// <summary>The higher price before the discount.</summary>
    public Text? DiscountText { get; init; }

    /// <summary>On the object that shows the discount.</summary>
    public CurveTweensMediator? CurveTweensMediator { get; init; }

    public bool IsDiscount { get; set; }
    public float DiscountMultiplier { get; init; } = 2;
}
