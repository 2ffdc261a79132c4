/*
 * Builds a pooled panel for each gift of a chain and leads the player through them in order. Setup
 * reads the claims, derives the index of the gift whose turn it is, and from that the state of
 * each panel; the show animation then reveals them and scrolls to that gift. A claim arrives as a
 * panel's event, is stored and passed on, and moves the index to the next panel. Empty gives the
 * panels back before a new Setup and after a final hide. Construct has to run before Setup, which
 * uses the services.
 */
using GameCore.UI.Shop.Popups.BundleRewardFSM;

namespace GameCore.UI.Shop.Popups;

/// <summary>The gifts of a chain, one below the other. A claim is stored in the frame in which its gift is granted, and opens the next.</summary>
public sealed class UIShopPopupChainOffer : UIRootElementMono, IUIShopPopupChainOffer
{
    private readonly List<BundleReward> _bundles = [];
    private IChainOfferService _chainOfferService = null!;
    private IPoolService _poolService = null!;
    private IPurchaseService _purchaseService = null!;
    private IPurchasableItemFactory _purchasableItemFactory = null!;
    private ChainBundleData _bundle = null!;
    /// <summary>
    /// Equals the number of panels once all gifts are claimed.
    /// </summary>
    private int _selectedBundleIndex;
    private Tween _showAnimationSequence;

    public required Scroll ScrollView { get; init; }
    public required SceneObject Content { get; init; }
    public required RawImageUvRectMover PatternMover { get; init; }
    public required SimpleButtonUI CloseButton { get; init; }
    public required ChainOfferEntrance Entrance { get; init; }
    public required ChainOfferZoom Zoom { get; init; }

    /// <summary>The room that stays above a gift that is scrolled to.</summary>
    public float ScrollTopOffset { get; init; }

    public float ScrollSpeed { get; init; } = 2500;
    public float UnlockScrollSpeedMultiplier { get; init; } = 1;
    public Easing UnlockScrollEase { get; init; } = Ease.InOutQuad;

    /// <summary>
    /// With 4 gifts all claimed the index is 4, and the last panel, 3, is returned. Without panels,
    /// before Setup or after Empty, this throws.
    /// </summary>
    public IBundleReward SelectedBundle => _bundles[Math.Min(_selectedBundleIndex, _bundles.Count - 1)];

    public event Action<IBundleReward>? OnRewardClaimed;

    public override IProgressOperation Initialize()
    {
        PatternMover.Initialize();
        CloseButton.OnClicked += () => Hide();
        return base.Initialize();
    }

    public void Setup(ChainBundleData bundle)
    {
        Empty(); // it may be opened again while it still fades
        _bundle = bundle;
        _selectedBundleIndex = 0;
        // The last claimed gift decides: if 0 and 2 of 4 are claimed, the index becomes 3, and
        // gift 1 is shown as claimed too.
        foreach (var (i, node) in bundle.Nodes.Index())
            if (_chainOfferService.ContainsBundleNode(bundle.UniqueID, node.UniqueID)) _selectedBundleIndex = i + 1;
        // The count is read before the panel is added, so it is the index of the panel being made.
        // The selected index must be final by now.
        foreach (var node in bundle.Nodes) _bundles.Add(CreatePanel(node, StateAt(_bundles.Count)));
        // Nothing follows the last gift. A chain without gifts throws here.
        _bundles[^1].DisableArrow();
        Zoom.Watch(_bundles);
    }

    protected override void PlayShowAnimation()
    {
        _showAnimationSequence.Stop();
        // The panels stay hidden until the entrance calls ShowPanels.
        foreach (var panel in _bundles) panel.HideImmediately();
        base.PlayShowAnimation();
        _showAnimationSequence = Entrance.Play(ShowPanels, () => ScrollToSelected(ScrollSpeed), CloseButton.Object);
    }

    protected override void PlayHideAnimation()
    {
        _showAnimationSequence.Stop();
        base.PlayHideAnimation();
    }

    protected override void OnEndHide()
    {
        base.OnEndHide();
        if (!IsAskedFor) Empty(); // otherwise another screen covers it for a while
    }

    protected override void OnDestroyed() => _showAnimationSequence.Stop();

    [Inject]
    private void Construct(IChainOfferService chainOfferService, IPoolService poolService, IPurchaseService purchaseService, IPurchasableItemFactory items)
    {
        _chainOfferService = chainOfferService;
        _poolService = poolService;
        _purchaseService = purchaseService;
        _purchasableItemFactory = items;
    }

    private BundleRewardState StateAt(int index) =>
        index < _selectedBundleIndex ? BundleRewardState.Claimed
        : index == _selectedBundleIndex ? BundleRewardState.Available
        : BundleRewardState.Locked;

    /// <summary>
    /// Reads the prefabs from _bundle, so Setup sets that first.
    /// </summary>
    private BundleReward CreatePanel(BundleNode node, BundleRewardState state)
    {
        var panel = _poolService.Spawn<BundleReward>(node.IsFree ? _bundle.BundleRewardFreePrefab : _bundle.BundleRewardPaidPrefab, Content);
        panel.Object.Name = node.UniqueID;
        panel.Initialize(node);
        // A paid gift shows only the first item of its product, and a product without items throws
        // here.
        var item = node.IsFree
            ? MakeItem(node.IdentifiedPurchasableItemData!)
            : _purchaseService.GetPurchasableItems(node.BriskoPurchasableProductData!).First();
        if (!item.TryCreateContainerData(out var shown)) throw new InvalidOperationException($"The gift {node.UniqueID} has nothing to show.");
        // A free gift is claimed under the id of its item, a paid one under that of its product.
        // Only the free one hands its item to the panel.
        panel.SetClaimButton(node.IsFree ? item.UniqueId : node.BriskoPurchasableProductData!.Id);
        panel.SetReward(shown.Sprite, shown.Description, node.IsFree ? item : null);
        panel.SetState(state);
        panel.OnRewardClaimed += Claim;
        return panel;
    }

    private IPurchasableItem MakeItem(IdentifiedPurchasableItemData item) =>
        _purchasableItemFactory.Create(item.PurchasableItemData.RuntimeType, item.Id, item.PurchasableItemData.Properties);

    private void ShowPanels()
    {
        ScrollView.At = Vector2.Zero;
        foreach (var panel in _bundles) panel.Show();
    }

    private Tween ScrollToSelected(float speed)
    {
        ScrollView.Halt();
        return ScrollView.ScrollVertical(SelectedBundle.Object.Rectangle, ScrollTopOffset, speed);
    }

    /// <summary>
    /// The claim is stored before the event goes out, so listeners already find it in the service,
    /// while SelectedBundle is still the claimed gift. The index goes up by one whichever panel was
    /// claimed, so this relies on the claimed one being the selected one.
    /// </summary>
    private void Claim(IBundleReward claimed)
    {
        var panel = (BundleReward)claimed;
        panel.SetState(BundleRewardState.Claimed);
        _chainOfferService.CompleteBundleNode(_bundle.UniqueID, panel.Node.UniqueID);
        OnRewardClaimed?.Invoke(panel);
        // After the last of 3 gifts the index is 3, and there is nothing to unlock or to scroll
        // to.
        if (++_selectedBundleIndex >= _bundles.Count) return;
        _bundles[_selectedBundleIndex].SetState(BundleRewardState.Available);
        ScrollToSelected(ScrollSpeed * UnlockScrollSpeedMultiplier).With(UnlockScrollEase);
    }

    /// <summary>
    /// A second call finds an empty list and does nothing more. The zoom stops first, or its loop
    /// would go on scaling panels that are back in the pool.
    /// </summary>
    private void Empty()
    {
        Zoom.Stop();
        foreach (var panel in _bundles)
        {
            // A pooled panel can be spawned again and would then report each claim twice.
            panel.OnRewardClaimed -= Claim;
            panel.Dispose();
            _poolService.Despawn(panel);
        }
        _bundles.Clear();
    }
}
