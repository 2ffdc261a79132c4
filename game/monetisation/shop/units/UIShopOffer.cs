/*
 * Runs a shop card from filling to purchase. Setup hands the product's contents to the cells,
 * NeedSpawn decides whether the card appears, and Initialize wires the button and the messages.
 * After a purchase the card celebrates, stops counting as active while it is still seen, and
 * raises its events; UpdateVisibilityAfterPurchase then settles whether it stays. Subclasses
 * change what is sold, and when, through SetupButton and IsAvailable.
 */
namespace GameCore.UI.Shop;

/// <summary>A card that sells one product. The store has granted it before the card hears of the purchase.</summary>
public class UIShopOffer : UIShopUnit
{
    private ICompletedTasks _tasks = null!;
    private IUIResourceCellsContainersExtractor _extractor = null!;
    private IAudioService _audioService = null!;
    private IPopupLifecycleService? _lifecycleService;

    public BriskoPurchasableProductData? ProductData { get; init; }
    public required RewardButtonUI RewardButton { get; init; }

    /// <summary>What the product brings, in the order of its items.</summary>
    public IReadOnlyList<UIShopResourceCell> ResourceCells { get; init; } = [];

    public IReadOnlyList<IInitializable> InitializableCells { get; init; } = [];
    public CurveRotateTween? RotateTween { get; init; }
    public required CurveTweensMediator PurchaseTween { get; init; }
    public AudioData? PurchaseAudioData { get; init; }

    /// <summary>With one, the card is seen only once that mission is done.</summary>
    public string? TaskID { get; init; }

    /// <summary>With one, the card is seen only while that window's offer runs.</summary>
    public RvOfferWindowType? LifecycleWindowType { get; init; }

    protected IMessagingClient MessagingClient { get; private set; } = null!;

    protected bool IsTaskComplete => TaskID == null || _tasks.ContainsTask(TaskID);

    /// <summary>
    /// Read at spawning and again at each later refresh, so an override must give the present state
    /// and not a remembered one.
    /// </summary>
    protected virtual bool IsAvailable => ProductData != null && IsTaskComplete && IsLifecycleActive;

    /// <summary>
    /// A card without a window passes, and so does any card when no lifecycle service was injected.
    /// </summary>
    private bool IsLifecycleActive =>
        LifecycleWindowType is not { } window || _lifecycleService == null || _lifecycleService.GetState(window) == PopupLifecycleState.Active;

    public override void Setup(string unitId)
    {
        base.Setup(unitId);
        // Zip stops at the shorter list: with three cells and two containers, the third cell gets
        // no Setup.
        foreach (var (cell, container) in ResourceCells.Zip(_extractor.CollectContainers(ProductData))) cell.Setup(container);
    }

    public override bool NeedSpawn(UnitConfig unitConfig) => unitConfig.NeedSpawn && IsAvailable;

    public override void Initialize()
    {
        RewardButton.Initialize();
        foreach (var cell in InitializableCells) cell.Initialize();
        RewardButton.OnClicked += Celebrate;
        if (LifecycleWindowType != null) MessagingClient.Subscribe<PopupLifecycleStateChangedMessage>(FollowLifecycle, SubscriptionType.Disposable);
        SetupButton();
    }

    public override void PlayShowAnimation()
    {
        // A purchase tween can leave its object scaled or inactive, so both are put back before
        // the card is shown.
        PurchaseTween.Object.LocalScale = Vector3.One;
        PurchaseTween.Object.Active = true;
        RotateTween?.PlayAnimation();
    }

    /// <summary>
    /// Raises OnActivated whenever the card is available, even if it was shown already.
    /// </summary>
    public void UpdateVisibilityAfterPurchase() => SetShown(IsAvailable);

    protected virtual void SetupButton()
    {
        if (ProductData != null) RewardButton.Sell(ProductData.Id);
    }

    protected override void OnDestroyed() => MessagingClient.Unsubscribe<PopupLifecycleStateChangedMessage>(FollowLifecycle);

    [Inject]
    private void Construct(
        ICompletedTasks tasks,
        IUIResourceCellsContainersExtractor extractor,
        IAudioService audioService,
        IMessagingClient messagingClient,
        IPopupLifecycleService? lifecycleService = null)
    {
        _tasks = tasks;
        _extractor = extractor;
        _audioService = audioService;
        MessagingClient = messagingClient;
        _lifecycleService = lifecycleService;
    }

    private void Celebrate()
    {
        // The pictures take their starting points from the cells, so they leave before the
        // purchase tween begins to change the card.
        foreach (var cell in ResourceCells) cell.OnPay();
        if (PurchaseAudioData != null) _audioService.Play(PurchaseAudioData);
        PurchaseTween.PlayAll();
        RewardButton.SellAgain();
        ActiveStateChanged(false); // until the shop has asked whether it is still on sale
        // The events come after the state is cleared: a listener may show the card again at once,
        // and clearing it later would undo that.
        InvokeOnClicked();
        InvokeOnPurchased();
    }

    private void FollowLifecycle(PopupLifecycleStateChangedMessage message)
    {
        if (message.WindowType == LifecycleWindowType) UpdateVisibilityAfterPurchase();
    }
}
