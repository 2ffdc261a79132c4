/// <summary>An empty screen in place of one that nobody has built yet. Buttons that would open it are not shown.</summary>
public sealed class ScreenToCome : UIRootElementMono, IStablesUI, IBreedingUI, IHorseSelectionUI, INewHorseUI, IAssistantSelectionUI, IRvOfferUIClient, IShopUI, IUIShopPopupChainOffer;
