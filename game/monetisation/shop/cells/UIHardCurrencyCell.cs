/*
 * Fills a cell with an amount of currency, from a product or from the manual fields, and sets its
 * button to sell that product or placement. Both modes pass through Resolve, so Initialize works
 * on one shape of data. A reward reported by the button leads to Celebrate, which plays the
 * pictures, the sound and the tweens and then puts the button on sale again.
 */
namespace GameCore;

public enum SourceMode { ProductData = 0, Manual = 1 }

/// <summary>An amount of a currency with its button. It grants nothing: the store does, or whoever else listens to the button.</summary>
public sealed class UIHardCurrencyCell : Component, IInitializable
{
    private UIShopResourcesAnimator _shopResourcesAnimator = null!;
    private IUIResourceCellsContainersExtractor _extractor = null!;
    private IAudioService _audioService = null!;
    private CurrencyType _currencyType;

    public SourceMode SourceMode { get; init; }
    public BriskoPurchasableProductData? ProductData { get; init; }
    public CurrencyType ManualCurrencyType { get; init; }
    public PlaceValueNumberInt ManualAmount { get; init; }
    public string ManualPlacementName { get; init; } = "";

    public string CountFormat { get; init; } = "{0}";
    public Text? AmountText { get; init; }

    /// <summary>Shows half of the amount: what a pack that is called doubled would have been.</summary>
    public Text? AmountMultiplyText { get; init; }

    /// <summary>The ribbon of the best offer, and whether this is it.</summary>
    public SceneObject? BestLine { get; init; }
    public bool IsBestLine { get; init; }

    public required RewardButtonUI RewardButton { get; init; }
    public required CurveTweensMediator TweensMediator { get; init; }
    public AudioData? PurchaseAudioData { get; init; }

    private bool IsManualMode => SourceMode == SourceMode.Manual;

    public void Initialize()
    {
        // Without a text or a container nothing is set up: the button gets no handler and the
        // object stays as active as it was.
        if (AmountText == null || Resolve() is not { } shown) return;
        _currencyType = shown.CurrencyType;
        // Taken off first, so that a second Initialize does not make one reward celebrate twice.
        RewardButton.OnRewardClicked -= Celebrate;
        RewardButton.OnRewardClicked += Celebrate;
        RewardButton.Sell(IsManualMode ? ManualPlacementName : ProductData!.Id);
        RewardButton.Initialize();

        // A product's amount is read out of its description. One that cannot be parsed gives 0,
        // and the description is then shown as it stands.
        var amount = IsManualMode ? (int)(float)ManualAmount : AmountIn(shown.Description);
        AmountText.Value = string.Format(CountFormat, amount > 0 ? AsBigNumber(amount) : shown.Description);
        // Whole-number division: 1000 shows 500, and 5 shows 2.
        AmountMultiplyText?.Value = AsBigNumber(amount / 2);
        BestLine?.Active = IsBestLine;
        Object.Active = true;
    }

    private static int AmountIn(string text) => PlaceValueNumberInt.TryParseFromBigNumber(text, out var amount) ? (int)(float)amount : 0;

    private static string AsBigNumber(PlaceValueNumberInt amount) => $"{amount:short}";

    [Inject]
    private void Construct(UIShopResourcesAnimator shopResourcesAnimator, IUIResourceCellsContainersExtractor extractor, IAudioService audioService)
    {
        _shopResourcesAnimator = shopResourcesAnimator;
        _extractor = extractor;
        _audioService = audioService;
    }

    /// <summary>
    /// The manual container carries the plain number as its description, which is seen only when
    /// the amount is not above 0. Of a product's containers only the first is used.
    /// </summary>
    private PurchasableItemResourceContainerData? Resolve() => IsManualMode
        ? new(null, $"{(int)(float)ManualAmount}", PurchasableItemContainerSize.Normal, ManualCurrencyType)
        : _extractor.CollectContainers(ProductData).FirstOrDefault();

    private void Celebrate(ButtonType type)
    {
        _shopResourcesAnimator.PlayMoneyAnimation(_currencyType, Object.Rectangle);
        if (PurchaseAudioData != null) _audioService.Play(PurchaseAudioData);
        TweensMediator.PlayAll();
        RewardButton.SellAgain();
    }
}
