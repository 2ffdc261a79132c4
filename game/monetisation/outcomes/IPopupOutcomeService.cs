namespace GameModules.PopupOutcomeSystem;

/// <summary>Rewards that belong to a kind of window itself.</summary>
internal interface IPopupOutcomeService
{
    /// <summary>Runs the outcome, then tells those who listen. Nothing happens for a window that has none.</summary>
    void ProcessSuccess(RvOfferWindowType windowType);

    void Subscribe(RvOfferWindowType windowType, Action onSuccess);

    void Unsubscribe(RvOfferWindowType windowType, Action onSuccess);
}
