namespace GameCore.Gameplay.Offers.DailyHorse;

/// <param name="UIPrefab">Shows the horse in a cell or a window.</param>
/// <param name="IsActive">It can be bought now.</param>
public sealed record DailyHorseOfferContainer(BriskoPurchasableProductData Product, Template? UIPrefab, bool IsActive) : BaseOfferContainer;

/// <param name="offer">The horse of every day. Without one, all that would show it stays away.</param>
public sealed class DailyHorseOfferConfig(DailyHorseOfferContainer? offer = null)
    : SerializedOfferConfig<DailyHorseOfferProvider, DailyHorseOfferContainer?>(offer)
{
    public override OfferType OfferType => OfferType.DailyHorse;
}

public sealed class DailyHorseOfferProvider(DailyHorseOfferConfig config) : IOfferProvider
{
    public void Initialize() { }

    public BaseOfferContainer? GetContainer() => config.Settings;

    public void Dispose() { }
}
