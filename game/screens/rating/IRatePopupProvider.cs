/*
 * Lets the game's card and the store's review stand in the same place.
 */
namespace Kestrum.Features.RatePopup;

public interface IRatePopupProvider
{
    void ShowRatePopup();
}
