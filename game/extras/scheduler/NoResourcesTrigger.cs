/*
 * Listens to resource messages: when a watched currency reaches zero, it picks by priority, hands
 * the picked offers to the queue and starts its cooldown.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>When the last of a currency is spent, and then not again for a while.</summary>
public sealed class NoResourcesTrigger : RvOfferTrigger
{
    public IReadOnlyList<CurrencyType> WatchedCurrencies { get; init; } = [];
    public int CooldownSeconds { get; init; } = 60;

    public override void Initialize(RvOfferTriggerContext context)
    {
        base.Initialize(context);
        context.MessagingClient.Subscribe<ResourceUpdateMessage>(OnResourceUpdate, SubscriptionType.Permanent);
    }

    public override void Dispose()
    {
        Context.MessagingClient.Unsubscribe<ResourceUpdateMessage>(OnResourceUpdate);
        base.Dispose();
    }

    private void OnResourceUpdate(ResourceUpdateMessage message)
    {
        // These tests come before Pick because picking lowers weights even if nothing is then
        // shown.
        if (IsWaiting || message.TotalAfterChange != 0 || !WatchedCurrencies.Contains(message.ResourceType) || Context.Queue.IsShowing) return;
        // With nothing to pick no cooldown starts, so the next such message tries again.
        if (Pick(Priority) is not [_, ..] picked) return;
        Context.ShowInTurn(picked);
        WaitFor(CooldownSeconds);
    }
}
