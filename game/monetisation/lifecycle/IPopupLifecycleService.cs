namespace GameCore.Gameplay.Advertisement.PopupLifecycle;

/// <summary>Lets offers be open for a while from their first showing, and then stay away for a while. Time counts while the game is closed, too.</summary>
public interface IPopupLifecycleService
{
    void Initialize();

    bool HasLifecycle(RvOfferWindowType windowType);

    /// <summary>An offer without a lifecycle is always active.</summary>
    PopupLifecycleState GetState(RvOfferWindowType windowType);

    /// <summary>Whether an offer of this product runs, which buying it ends.</summary>
    bool IsOnOffer(string productId);

    /// <summary>The timer that ends the present state.</summary>
    bool TryGetActiveTimer(RvOfferWindowType windowType, [NotNullWhen(true)] out SavableTimer? timer);

    /// <summary>Its window has taken a request.</summary>
    void Activate(RvOfferWindowType windowType);

    void ForceSetState(RvOfferWindowType windowType, PopupLifecycleState state, PopupLifecycleReason reason);
}
