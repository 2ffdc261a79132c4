/// <summary>When offers come and go by themselves.</summary>
internal static class OfferTimes
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    public static PopupLifecycleConfig Lifecycles(Container game) => new()
    {
        Entries = [new(RvOfferWindowType.NoAdsPack, PopupLifecycleState.Ready, ActiveDuration: Day, InactiveDuration: Day)],
        ExternalPurchaseEntries = [new(RvOfferWindowType.NoAdsPack, game.Get<PurchaseServiceConfig>()[PurchasingObjects.SkipRvPack1])],
    };
}
