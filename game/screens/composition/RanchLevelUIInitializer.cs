namespace GameCore.UI;

internal sealed class RanchLevelUIInitializer(
    IHud hud,
    ISettingsUiService settingsUi,
    ILevelUpUI levelUpUI,
    IAssistantSelectionUI assistantSelectionUI,
    IHorseSelectionUI horseSelectionUI,
    IStablesUI stablesUI,
    IBreedingUI breedingUI,
    SimpleInput simpleInput,
    IWorldUIService worldUIService,
    IUIParticleService uiParticleService,
    IRvOfferUIClient rvOfferUIClient,
    INewHorseUI newHorseUI,
    IUIShopPopupChainOffer uiShopPopupChainOffer,
    IShopUI shopUI,
    IGlobalMapUI globalMapUI,
    UIRoot uiRoot) : LevelUIComposer(uiRoot)
{
    protected override (IUIRootElement Element, bool IsShown)[] Elements =>
    [
        (hud, true),
        (settingsUi, false),
        (levelUpUI, false),
        (assistantSelectionUI, false),
        (horseSelectionUI, false),
        (stablesUI, false),
        (breedingUI, false),
        (simpleInput, true),
        (worldUIService, true),
        (uiParticleService, true),
        (rvOfferUIClient, true),
        (newHorseUI, false),
        (uiShopPopupChainOffer, false),
        (shopUI, false),
        (globalMapUI, false),
    ];
}
