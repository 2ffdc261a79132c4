/*
 * Approves a click within the same call, after reporting it to analytics as "Free".
 */
namespace GameCore.Gameplay.Advertisement;

internal sealed class FreeRewardButtonClickLogic(RewardButtonUI view, AnalyticsEvents analyticsEvents) : IRewardButtonClickLogic
{
    public void HandleClick(Action<bool> complete)
    {
        analyticsEvents.SendRVPopupEvent(view.PlacementName, "Free");
        complete(true);
    }
}
