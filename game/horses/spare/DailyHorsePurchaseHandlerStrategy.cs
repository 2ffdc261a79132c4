/*
 * Fills the offer window for the daily horse. Initialize must come first, because the offer and
 * the purchase service are both fetched from the container it keeps. SetupHandler then places the
 * offer's prefab and writes name and income into the lower zone of the window.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Sells the horse of the day, with its picture, its name and what it earns.</summary>
public sealed class DailyHorsePurchaseHandlerStrategy : PurchaseHandlerStrategy
{
    private Container _container = null!;
    private SceneObject? _spawnedHorseUI;

    /// <summary>
    /// Asked for anew at each use, so no old offer is kept; null when there is none.
    /// </summary>
    private DailyHorseOfferContainer? Offer => _container.Get<IOfferService>().GetOffer<DailyHorseOfferContainer>(OfferType.DailyHorse);

    public override void Initialize(Container container)
    {
        base.Initialize(container);
        _container = container;
    }

    public override void SetupHandler(RvOfferWindow window, RvOfferPopupConfig config)
    {
        if (Offer is not { } offer) return;
        if (offer.UIPrefab != null && window.ContentSpawnArea != null)
        {
            // Without this, a second setup would put another horse on top of the first.
            _spawnedHorseUI?.Destroy();
            _spawnedHorseUI = offer.UIPrefab.Copy(_container, window.ContentSpawnArea);
        }
        WriteHorseInfo(window, offer.Product);
    }

    protected override BriskoPurchasableProductData? ResolveProduct() => Offer?.Product;

    private void WriteHorseInfo(RvOfferWindow window, PurchasableProductData product)
    {
        if (window.GetZone<HorseInfoDownAreaZone>(PopupZoneSlot.DownArea) is not { } zone)
        {
            // The text asks to check that the preset's ContainerPrefab holds the zone and that the
            // preset is in DownAreaPresetsConfig.
            window.World.Log.Warning("[DailyHorsePurchaseHandlerStrategy] HorseInfoDownAreaZone не знайдено. Перевірте що ContainerPrefab у HorseInfoPreset "
                + "містить HorseInfoDownAreaZone і що HorseInfoPreset доданий до DownAreaPresetsConfig.");
            return;
        }
        var item = _container.Get<IPurchaseService>().GetPurchasableItems(product).OfType<PurchasableItemHorse>().FirstOrDefault();
        // Only the first horse of the product is shown; without one the zone stays as it was.
        if (item?.Properties.HorseData is not { } horse) return;
        var stats = horse.StatData.ToHorseStats(isCeil: false, window.World.Chance);
        zone.Setup(horse.Name, stats.TryGetValue(StatType.PassiveIncome, out var income) ? income.Value : 0);
    }
}
