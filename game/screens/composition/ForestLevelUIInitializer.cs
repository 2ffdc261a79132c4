namespace GameCore.UI;

internal sealed class ForestLevelUIInitializer(
    IHud hud,
    ISettingsUiService settingsUi,
    SimpleInput simpleInput,
    ILevelUpUI levelUpUI,
    IStablesUI stablesUI,
    IWorldUIService worldUIService,
    IUIParticleService uiParticleService,
    IRvOfferUIClient rvOfferUIClient,
    UIRoot uiRoot,
    IBreedingUI breedingUI,
    IUIShopPopupChainOffer uiShopPopupChainOffer,
    IShopUI shopUI,
    IGlobalMapUI globalMapUI) : LevelUIComposer(uiRoot)
{
    protected override (IUIRootElement Element, bool IsShown)[] Elements =>
    [
        (hud, true),
        (settingsUi, false),
        (simpleInput, true),
        (levelUpUI, false),
        (stablesUI, false),
        (worldUIService, true),
        (uiParticleService, true),
        (rvOfferUIClient, true),
        (breedingUI, false),
        (uiShopPopupChainOffer, false),
        (shopUI, false),
        (globalMapUI, false),
    ];
}
