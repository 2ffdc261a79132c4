namespace Kestrum.Features.RatePopup;

public abstract class BaseRatePopupCustomView : Component
{
    /// <param name="provider">Takes over from a player who is delighted.</param>
    public abstract void Initialize(IRatePopupProvider provider);

    public abstract void Show();

    public abstract void Hide();
}
