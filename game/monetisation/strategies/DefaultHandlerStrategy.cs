/*
 * Is the plain behaviour of an offer window, and the base on which other strategies override
 * single steps. Most steps do nothing here. Only the buttons and the end of the window have work
 * of their own: the saved free offer decides how the buttons are set up, and a press uses it up.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Free the first time, if the request allows it.</summary>
public class DefaultHandlerStrategy : IPopupHandlerStrategy
{
    public virtual bool HasSomething => true;

    public virtual void Initialize(Container container) { }

    public virtual void OnZonesBuilt(RvOfferWindow window) { }

    public virtual void SetupContainer(ShowRvOfferContainer container) { }

    public virtual void SetupHandler(RvOfferWindow window, RvOfferPopupConfig config) { }

    /// <summary>
    /// Free needs both: the save still has the free offer, and the request allows it.
    /// </summary>
    public virtual IReadOnlyList<RewardButtonUI> SetupButtons(
        RvOfferButtonsController controller,
        RvOfferWindow.SaveData saveData,
        ShowRvOfferContainer container) =>
        controller.SetupButtons(saveData.GetFreeOffer && container.IsFreeFirstUse, container.RewardButtonActive, container.PlacementName);

    public virtual void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons) { }

    public virtual void OnApplyButtonPressed(ButtonType type, RvOfferWindow window, RvOfferWindow.SaveData saveData, ShowRvOfferContainer container)
    {
        // Comes before the window ends. Other types, such as Continue, leave the free offer for
        // another time.
        if (type is ButtonType.Get or ButtonType.Payment) window.UseUpFreeOffer();
        // Continue only closes the window; every other type counts as an offer taken.
        if (type == ButtonType.Continue) window.CloseButtonCallback();
        else window.OfferSuccess();
    }
}
