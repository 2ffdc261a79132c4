namespace KestrumTemplates.RvPlacements;

/// <summary>How a window that is built from a config behaves. It is called in the order in which it is written here.</summary>
public interface IPopupHandlerStrategy
{
    /// <summary>Once, when the window gets its config.</summary>
    void Initialize(Container container);

    /// <summary>Once, when the window is dressed.</summary>
    void OnZonesBuilt(RvOfferWindow window);

    /// <summary>Whether there is anything to be had now. A window without it never opens.</summary>
    bool HasSomething { get; }

    /// <summary>For each request that the window takes.</summary>
    void SetupContainer(ShowRvOfferContainer container);

    /// <summary>At each show, like the next two. A window that was covered is shown again.</summary>
    void SetupHandler(RvOfferWindow window, RvOfferPopupConfig config);

    IReadOnlyList<RewardButtonUI> SetupButtons(RvOfferButtonsController controller, RvOfferWindow.SaveData saveData, ShowRvOfferContainer container);

    void ConfigureButtons(IReadOnlyList<RewardButtonUI> buttons);

    /// <summary>A press has been paid for. This has to end the window.</summary>
    void OnApplyButtonPressed(ButtonType type, RvOfferWindow window, RvOfferWindow.SaveData saveData, ShowRvOfferContainer container);
}
