namespace GameCore.Gameplay.Advertisement;

/// <summary>Shows offers one after the other, each when the one before has been answered. One that no window takes is passed over.</summary>
public sealed class RvOfferPopupQueue(IMessagingClient messagingClient)
{
    private Queue<RvOfferPopupEntry>? _waiting;

    public bool IsShowing => _waiting != null;

    /// <param name="onFired">Hears of each one that was answered.</param>
    public void Show(IReadOnlyList<RvOfferPopupEntry> entries, Action<RvOfferPopupEntry> onFired)
    {
        if (!IsShowing) ShowNext(_waiting = new(entries), onFired);
    }

    /// <summary>The answer that it waits for will never come.</summary>
    public void Clear() => _waiting = null;

    private void ShowNext(Queue<RvOfferPopupEntry> waiting, Action<RvOfferPopupEntry> onFired)
    {
        if (waiting != _waiting) return;
        while (waiting.TryDequeue(out var entry))
        {
            var request = RvOfferPopupEntry.BuildContainer();
            request.Callback = _ =>
            {
                onFired(entry);
                ShowNext(waiting, onFired);
            };
            messagingClient.Publish(new ShowRvOfferMessage(entry.WindowType, request));
            if (request.IsAccepted) return;
        }
        Clear();
    }
}
