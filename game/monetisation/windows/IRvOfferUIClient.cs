namespace GameCore.UI;

/// <summary>Offers that come up by themselves.</summary>
public interface IRvOfferUIClient : IUIRootElement;
