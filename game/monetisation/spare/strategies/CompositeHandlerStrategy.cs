/*
 * Lets one window follow a list of strategies. Most calls go to each of them in list order, so a
 * later one can write over what an earlier one set. SetupButtons and OnApplyButtonPressed go to
 * Primary alone, since a window has one set of buttons and should end once.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Several strategies at once. Buttons and the end are left to the first one that is more than the default.</summary>
public sealed class CompositeHandlerStrategy(params List<IPopupHandlerStrategy> strategies) : IPopupHandlerStrategy
{
    /// <summary>
    /// Compares the exact type, so a subclass of DefaultHandlerStrategy counts as more than the
    /// default. Of a default and a TimerPurchaseHandlerStrategy the second is taken; if all are
    /// plain defaults, the first; from an empty list, null.
    /// </summary>
    private IPopupHandlerStrategy? Primary => strategies.Find(static one => one.GetType() != typeof(DefaultHandlerStrategy)) ?? strategies.FirstOrDefault();

    /// <summary>
    /// One strategy with nothing to give is enough to make this false.
    /// </summary>
    public bool HasSomething => strategies.TrueForAll(static one => one.HasSomething);

    public void Initialize(Container container) => strategies.ForEach(one => one.Initialize(container));

    public void OnZonesBuilt(RvOfferWindow window) => strategies.ForEach(one => one.OnZonesBuilt(window));

    public void SetupContainer(ShowRvOfferContainer container) => strategies.ForEach(one => one.SetupContainer(container));

    public void SetupHandler(RvOfferWindow window, RvOfferPopupConfig config) => strategies.ForEach(one => one.SetupHandler(window, config));

    public IReadOnlyList<RewardButtonUI> SetupButtons(RvOfferButtonsController controller, RvOfferWindow.SaveData saveData, ShowRvOfferContainer container) =>
        Primary?.SetupButtons(controller, saveData, container) ?? [];

    /// <summary>
    /// Reaches each strategy, so one that isn't Primary can still change the buttons that Primary
    /// set up.
    /// </summary>
    public void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons) => strategies.ForEach(one => one.ConfigureButtons(buttons));

    public void OnApplyButtonPressed(ButtonType type, RvOfferWindow window, RvOfferWindow.SaveData saveData, ShowRvOfferContainer container) =>
        Primary?.OnApplyButtonPressed(type, window, saveData, container);
}
