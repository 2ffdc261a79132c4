namespace GameCore.Gameplay.Advertisement.PopupLifecycle;

/// <summary>Which offers come and go, and for how long.</summary>
public sealed class PopupLifecycleConfig
{
    public IReadOnlyList<PopupLifecycleEntry> Entries { get; init; } = [];
    public IReadOnlyList<PopupLifecycleExternalPurchaseEntry> ExternalPurchaseEntries { get; init; } = [];
}

/// <summary>A state without a duration lasts until something else ends it.</summary>
public sealed record PopupLifecycleEntry(RvOfferWindowType WindowType, PopupLifecycleState InitialState, TimeSpan ActiveDuration, TimeSpan InactiveDuration)
{
    public int ActiveDurationSeconds => (int)ActiveDuration.TotalSeconds;
    public int InactiveDurationSeconds => (int)InactiveDuration.TotalSeconds;

    public int SecondsOf(PopupLifecycleState state) => state switch
    {
        PopupLifecycleState.Active => ActiveDurationSeconds,
        PopupLifecycleState.Inactive => InactiveDurationSeconds,
        _ => 0,
    };
}

/// <summary>Buying the product, wherever that is, withdraws the offer.</summary>
public sealed record PopupLifecycleExternalPurchaseEntry(RvOfferWindowType WindowType, PurchasableProductData Product);
