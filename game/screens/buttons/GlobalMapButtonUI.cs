/*
 * Asks for the map by publishing a message, so the button needs only the messaging client and no
 * reference to the map screen.
 */
namespace GameCore.UI;

/// <summary>Opens the map.</summary>
public sealed class GlobalMapButtonUI : ActionButtonUI
{
    private IMessagingClient _messagingClient = null!;

    [Inject]
    private void Construct(IMessagingClient messagingClient) => _messagingClient = messagingClient;

    protected override bool Act()
    {
        _messagingClient.Publish(new ShowGlobalMapUIMessage());
        return true;
    }
}
