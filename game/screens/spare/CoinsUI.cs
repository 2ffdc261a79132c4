/*
 * Keeps a text equal to the count of one currency. Init writes it once and subscribes to later
 * changes, and each update reads the count afresh from the service instead of taking it from the
 * message.
 */
namespace Kestrum.UI;

/// <summary>Writes the balance of one currency.</summary>
internal sealed class CoinsUI(Text coinsText, CurrencyType resource, IGameResourcesService gameResourcesService, IMessagingClient messagingClient)
{
    public void Init()
    {
        SetCoinsText(gameResourcesService.GetCount(resource).ToString());
        messagingClient.Subscribe<ResourceUpdateMessage>(OnResourceChange, SubscriptionType.Disposable);
        messagingClient.Subscribe<AllResourcesUpdateMessage>(OnAllResourcesChanged, SubscriptionType.Disposable);
    }

    public void SetCoinsText(string text) => coinsText.Value = text;

    private void OnResourceChange(ResourceUpdateMessage message)
    {
        // Changes of other currencies leave the text alone.
        if (message.ResourceType == resource) SetCoinsText(gameResourcesService.GetCount(resource).ToString());
    }

    /// <summary>
    /// This message names no single currency to compare, so the text is written each time.
    /// </summary>
    private void OnAllResourcesChanged(AllResourcesUpdateMessage message) => SetCoinsText(gameResourcesService.GetCount(resource).ToString());
}
