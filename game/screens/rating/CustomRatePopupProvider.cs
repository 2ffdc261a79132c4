namespace Kestrum.Features.RatePopup;

/// <summary>The game's own card comes first. Only who gives all stars is passed on to the store.</summary>
internal sealed class CustomRatePopupProvider(World world, Template card, IRatePopupProvider storeReview) : IRatePopupProvider
{
    public void ShowRatePopup() => card.Copy(world.Container, world.Lasting).Get<BaseRatePopupCustomView>().Initialize(storeReview);
}
