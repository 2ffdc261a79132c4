/*
 * Gives an offer window its default manners, which subclasses alter through IsFree, ContainerType,
 * SetupContainer and ConfigureButtons. Bind must come first, since it brings the window and its
 * save data. Take stores the request, and ShowButtons builds the buttons from it, so they must run
 * in that order.
 */
namespace GameCore;

/// <summary>How a window behaves that was placed by hand and has no config: free the first time, if the request allows it.</summary>
public class RvOfferWindowHandler : Component, IOfferManner
{
    private RvOfferWindow.SaveData _saveData = null!;

    protected RvOfferWindow Offer { get; private set; } = null!;

    protected ShowRvOfferContainer Container { get; private set; } = null!;

    protected virtual bool IsFree => _saveData.GetFreeOffer && Container.IsFreeFirstUse;

    /// <summary>The kind of request that it can answer.</summary>
    protected virtual Type ContainerType => typeof(ShowRvOfferContainer);

    public void Bind(RvOfferWindow window, RvOfferWindow.SaveData saveData)
    {
        Offer = window;
        _saveData = saveData;
    }

    public bool Accepts(ShowRvOfferContainer container)
    {
        // Requests of a derived type are accepted too.
        if (ContainerType.IsInstanceOfType(container)) return true;
        World.Log.Warning($"[{GetType().Name}] {Offer.PlacementName} takes a {ContainerType.Name}, not a {container.GetType().Name}.");
        return false;
    }

    void IOfferManner.Take(ShowRvOfferContainer request) => SetupContainer(request);

    void IOfferManner.ShowButtons(ShowRvOfferContainer request) => SetupHandler();

    /// <summary>
    /// There is nothing to wait for here, so the window goes on at once.
    /// </summary>
    void IOfferManner.Celebrate(ButtonType type, Action goOn) => goOn();

    void IOfferManner.End(ButtonType type, ShowRvOfferContainer request) => OnApplyButtonPressed(type);

    public virtual void SetupContainer(ShowRvOfferContainer container) => Container = container;

    public void SetupHandler() => ConfigureButtons(Offer.ButtonsController.SetupButtons(IsFree, Container.RewardButtonActive, Container.PlacementName));

    public void OnApplyButtonPressed(ButtonType type)
    {
        // Get spends the free offer and then still ends as a success below. Continue only closes
        // the window.
        if (type == ButtonType.Get) Offer.UseUpFreeOffer();
        if (type == ButtonType.Continue) Offer.CloseButtonCallback();
        else Offer.OfferSuccess();
    }

    protected virtual void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons) { }
}
