namespace GameCore.Gameplay.Advertisement;

/// <summary>Which offers come up by themselves, and at which occasions. Triggers keep their state, so each game needs its own.</summary>
public sealed class RvOfferPopupSchedulerConfig
{
    public IReadOnlyList<RvOfferPopupEntry> Entries { get; init; } = [];
    public IReadOnlyList<RvOfferTrigger> Triggers { get; init; } = [];

    /// <summary>What is left of an offer's weight each time that it is picked.</summary>
    public float WeightDecayFactor { get; init; } = 0.7f;
}
