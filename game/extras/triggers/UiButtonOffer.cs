namespace GameCore.Gameplay.Advertisement;

/// <summary>Opens its offer at the press of a button.</summary>
public class UiButtonOffer : OfferTrigger
{
    public required BaseButtonUI Button { get; init; }

    /// <summary>Otherwise a press is only told of.</summary>
    public bool IsActive { get; set; } = true;

    public event Action? OnUseInactiveButton;

    protected override void OnEnabled() => Button.OnClicked += Press;

    protected override void OnDisabled() => Button.OnClicked -= Press;

    private void Press()
    {
        if (IsActive) StartOffer();
        else if (!Offer.IsRunning) OnUseInactiveButton?.Invoke();
    }
}
