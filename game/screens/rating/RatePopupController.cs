namespace Kestrum.Features.RatePopup;

/// <summary>Asks the player what he thinks of the game, once on this computer. Who quits without an answer has been asked, too.</summary>
internal sealed class RatePopupController(Preferences preferences, IRatePopupProvider provider, Log log)
{
    private const string ShownKey = "RatePopupShown", Yes = "1";

    public bool IsRatePopupShown => preferences[ShownKey] == Yes;

    public event Action? OnRatePopupShown;

    public void ShowRatePopup()
    {
        if (IsRatePopupShown) return;
        log.Info("RatePopup: Showing Rate Popup window...");
        provider.ShowRatePopup();
        preferences[ShownKey] = Yes;
        OnRatePopupShown?.Invoke();
    }
}
