using Kestrum.Features.RatePopup;

/// <summary>There is no store to write a review in, and a browser that opens unasked would be no thanks for five stars.</summary>
public sealed class LocalReview(Log log) : IRatePopupProvider
{
    public void ShowRatePopup() => log.Info("[Rating] Five stars. A store would now ask for a review.");
}
