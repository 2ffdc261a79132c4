/*
 * Shows a button for an offer that was closed without being taken, and hides it after 90 seconds
 * or once the offer is completed. Messages about other offers are ignored.
 */
namespace GameCore.UI.Buttons;

/// <summary>Whoever has closed an offer too soon finds it here for a little while.</summary>
public sealed class OfferAgain(RvOfferWindowType offer, SceneObject button) : Component
{
    private const float Stays = 90; // seconds

    private IMessagingClient _messages = null!;
    private Routine _leaving;

    protected override void OnCreated()
    {
        // Needs the messaging client, so Construct has to run before this.
        _messages.Subscribe<RvOfferWindowClosedMessage>(Come, SubscriptionType.Disposable);
        _messages.Subscribe<RvOfferWindowCompletedMessage>(Go, SubscriptionType.Disposable);
    }

    protected override void OnDestroyed()
    {
        _messages.Unsubscribe<RvOfferWindowClosedMessage>(Come);
        _messages.Unsubscribe<RvOfferWindowCompletedMessage>(Go);
    }

    [Inject]
    private void Construct(IMessagingClient messages) => _messages = messages;

    private void Come(RvOfferWindowClosedMessage closed)
    {
        if (closed.WindowType != offer) return;
        button.Active = true;
        // Closing the offer again replaces the countdown: closed at 0 and at 60 seconds, the
        // button goes at 150.
        World.Routines.Replace(ref _leaving, Leave());
    }

    private void Go(RvOfferWindowCompletedMessage taken)
    {
        if (taken.WindowType == offer) button.Active = false;
    }

    private IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(Stays);
        button.Active = false;
    }
}
