/*
 * Offers an amount of one currency and, when the offer is taken, drops it as a burst from its own
 * object. Initialize starts from the default income, and UpdateAmount raises that from the dearest
 * price, then and whenever an EnabledSpendAreaMessage arrives. The label, the offer's text and the
 * drop all read Amount.
 */
namespace KestrumTemplates.RvPlacements;

/// <summary>Holds a little more than the dearest price that was paid so far. The amount never falls while it stands.</summary>
public sealed class RvMoneyCase : RvPlacement
{
    private const float CostMultiplier = 1.3f;

    private IResourceSpendingService _resourceSpendingService = null!;
    private IResourceDropperService _resourceDropperService = null!;

    public required CurrencyData CurrencyData { get; init; }
    public required Text MoneyAmountText { get; init; }

    /// <summary>How many pieces jump out of it; always fewer than the second.</summary>
    public (int Min, int Max) MinMaxIncomeItemsCount { get; init; } = (5, 8);

    public float EmissionDelay { get; init; }
    public int DefaultIncome { get; init; } = 100;
    public bool UseAlwaysDefaultIncome { get; init; }

    public PlaceValueNumberInt Amount { get; private set; }

    [Inject]
    private void Construct(IResourceSpendingService resourceSpendingService, IResourceDropperService resourceDropperService)
    {
        _resourceSpendingService = resourceSpendingService;
        _resourceDropperService = resourceDropperService;
    }

    public override void Initialize()
    {
        // Has to come before the update, which only ever raises the amount; otherwise the sum of
        // an earlier life would stay.
        Amount = DefaultIncome;
        UpdateAmount();
        base.Initialize();
    }

    protected override ShowRvOfferContainer CreateContainer() =>
        new TextOverrideRvOfferContainer { WindowName = WindowTitle, ZoneTexts = [new(PopupZoneSlot.DownArea, $"{Amount:short}")] };

    protected override void SuccessfulInteraction()
    {
        // A currency without this burst throws before anything is dropped.
        var burst = CurrencyData.RvResourceParticle ?? throw new InvalidOperationException($"{CurrencyData} has no burst for rewards.");
        _resourceDropperService.DropResource(CurrencyData, burst, Amount, MinMaxIncomeItemsCount.GetRandom(World.Chance), Object, EmissionDelay);
    }

    protected override void OnCreated()
    {
        // The base hooks up the area and the timer, so it must be called. The subscription lasts
        // from creation to destruction, not for one life, so Initialize need not renew it.
        base.OnCreated();
        MessagingClient.Subscribe<EnabledSpendAreaMessage>(UpdateAmount, SubscriptionType.Disposable);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        MessagingClient.Unsubscribe<EnabledSpendAreaMessage>(UpdateAmount);
    }

    /// <summary>
    /// The message is not read; its default lets Initialize call the handler directly.
    /// </summary>
    private void UpdateAmount(EnabledSpendAreaMessage message = default)
    {
        var dearest = _resourceSpendingService.GetMostResourceAmount(CurrencyData.CurrencyType, DefaultIncome);
        // A dearest price of 250 raises 100 to 325, while an amount of 400 would stay. With
        // UseAlwaysDefaultIncome the default stands and only the label is written.
        if (!UseAlwaysDefaultIncome) Amount = MathPV.Max(Amount, MathPV.Round(dearest * CostMultiplier));
        MoneyAmountText.Write($"{Amount:short}");
    }
}
