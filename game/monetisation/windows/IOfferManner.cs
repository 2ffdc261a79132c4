namespace KestrumTemplates.RvPlacements;

/// <summary>How a window behaves: as the strategy of its config says, or a handler that was placed on it by hand.</summary>
public interface IOfferManner
{
    void Bind(RvOfferWindow window, RvOfferWindow.SaveData saveData);

    /// <summary>Whether it can answer a request of this kind.</summary>
    bool Accepts(ShowRvOfferContainer request);

    void Take(ShowRvOfferContainer request);

    /// <summary>At each show. A window that was covered is shown again.</summary>
    void ShowButtons(ShowRvOfferContainer request);

    /// <summary>A press has been paid for: tells whom it concerns, and goes on at once or after an animation.</summary>
    void Celebrate(ButtonType type, Action goOn);

    /// <summary>This has to end the window.</summary>
    void End(ButtonType type, ShowRvOfferContainer request);
}
