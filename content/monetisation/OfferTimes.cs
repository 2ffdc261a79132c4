using Content.Missions;
using Content.Tables;

namespace Content.Monetisation;

/// <summary>When offers come and go by themselves.</summary>
internal static class OfferTimes
{
    /// <summary>What the offer that comes by itself sells.</summary>
    public const PurchasingObjects Sold = PurchasingObjects.SkipRvPack1;

    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    private const int Pause = 20 * 60; // seconds

    /// <summary>Offers are guests, not salesmen: one, late in the story, and then at most every twenty minutes, or when the last token is gone.</summary>
    public static RvOfferPopupSchedulerConfig Schedule(Container game)
    {
        const RvOfferWindowType Tokens = RvOfferWindowType.NoAdsPack;
        var gate = game.Get<Story>()[MissionTable.Giving(GiftKind.Offer, $"{Tokens}").Id];
        return new()
        {
            Entries = [new() { WindowType = Tokens, TaskGate = gate, TaskFireDelay = 2 }],
            Triggers =
            [
                new TaskRvOfferTrigger(),
                new PeriodicRvOfferTrigger { IntervalSeconds = Pause },
                new NoResourcesTrigger { WatchedCurrencies = [CurrencyType.SkipRv], CooldownSeconds = Pause },
            ],
        };
    }

    public static PopupLifecycleConfig Lifecycles(Container game) => new()
    {
        Entries = [new(RvOfferWindowType.NoAdsPack, PopupLifecycleState.Ready, ActiveDuration: Day, InactiveDuration: Day)],
        ExternalPurchaseEntries = [new(RvOfferWindowType.NoAdsPack, game.Get<PurchaseServiceConfig>()[Sold])],
    };
}
