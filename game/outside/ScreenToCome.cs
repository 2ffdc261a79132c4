/// <summary>An empty screen in place of one that nobody has built yet. Buttons that would open it are not shown, so nobody looks for anything on it.</summary>
public sealed class ScreenToCome
    : UIRootElementMono, IBreedingUI, INewHorseUI, IShopUI, IUIShopPopupChainOffer
{
    public BaseButtonUI BreedButton => throw Nothing;
    public IHorseCollection HorseCollection => throw Nothing;
    public IBundleReward SelectedBundle => throw Nothing;

    private NotSupportedException Nothing => new($"The screen {Object.Name} is still to come.");

    public IUIShopUnit? FindUnit(string unitId) => null;

    public void OpenToUnit(IUIShopUnit unit, float topOffset, Action? onCompleted) => throw Nothing;
}
