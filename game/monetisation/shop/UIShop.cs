/*
 * Builds the list of groups once, then shows, hides and scrolls it. Initialize needs the injected
 * services; it subscribes to open messages and purchases, builds the tree and applies visibility.
 * A request to open shows the shop and leaves the scrolling to a routine one frame later. A full
 * showing applies visibility again, while a successful purchase updates the offers and headers in
 * place. The runtime tree is what all these paths share.
 */
namespace GameCore.UI.Shop;

/// <summary>The shop: a list of groups that scrolls, under a bar of its own to which purchases fly.</summary>
public sealed class UIShop : UIRootElementMono, IShopUI
{
    private IPurchaseService _purchaseService = null!;
    private IMessagingClient _messagingClient = null!;
    private ShopRuntimeTree _runtimeTree = new([]);
    private Routine _jump;
    /// <summary>
    /// Set on hiding and read on the next showing, to tell a return from a fresh opening.
    /// </summary>
    private bool _isCovered;

    public required SimpleButtonUI CloseButton { get; init; }
    public required RawImageUvRectMover PatternMover { get; init; }
    public required ResourcesUI ResourcesUI { get; init; }
    public required Group CanvasGroup { get; init; }

    /// <summary>The way in. The shop is there when it has ended.</summary>
    public required CurveScaleTween CurveScaleTween { get; init; }

    public IReadOnlyList<CurveTweenBase> CurveTweenBases { get; init; } = [];
    public required Scroll ScrollRect { get; init; }
    public required SceneObject Content { get; init; }

    /// <summary>How far below the top of the list a unit lies when a message has opened the shop at it.</summary>
    public float TopOffset { get; init; }

    public required ShopSpawnConfig SpawnConfig { get; init; }

    public override IProgressOperation Initialize()
    {
        _messagingClient.Subscribe<OnShopOpenStruct>(OpenToUnit, SubscriptionType.Disposable);
        CloseButton.OnClicked += Close;
        _purchaseService.OnProductPurchased += UpdateAfterPurchase;
        ResourcesUI.Initialize();
        PatternMover.Initialize();
        // Has to precede the visibility pass, which pairs this tree with the same configuration.
        _runtimeTree = new UIShopSpawnFactory(Object.Container, Content, SpawnConfig.ShopUnitCatalog).Build(SpawnConfig);
        ShopVisibilityApplier.Apply(SpawnConfig, _runtimeTree);
        return base.Initialize();
    }

    /// <summary>
    /// Searches from top to bottom, a header before the units of its group, and the first match
    /// wins. Headers without an id are passed over, so an empty id finds nothing and the shop opens
    /// where it stands.
    /// </summary>
    public IUIShopUnit? FindUnit(string unitId)
    {
        for (var i = 0; i < _runtimeTree.Groups.Count; i++)
        {
            var group = _runtimeTree.Groups[i];
            if (group.Header is { UnitShopId: not "" } header && header.UnitShopId == unitId) return header;
            if (group.UnitsByKey.TryGetValue(unitId, out var unit)) return unit;
        }
        return null;
    }

    public void OpenToUnit(OnShopOpenStruct openStruct) => OpenToUnit(FindUnit(openStruct.UnitId), TopOffset, openStruct.OnCompleted);

    public void OpenToUnit(IUIShopUnit? unit, float topOffset, Action? onCompleted)
    {
        // Comes before the jump, which passes over a unit that is not active; showing is what
        // brings visibility up to date.
        Show();
        _jump = World.Routines.Start(JumpToUnit(unit, topOffset, onCompleted));
    }

    public Rectangle GetResourceTransform(CurrencyType type) => ResourcesUI.GetResourceTransform(type);

    /// <summary>What another screen has covered for a while is simply there again, as it was left.</summary>
    protected override void PlayShowAnimation()
    {
        CanvasGroup.Opacity = 1;
        if (_isCovered)
        {
            PlayShowImmediately();
            return;
        }
        // What is on sale may have changed since the last showing, so it is asked again before the
        // groups animate. A return from behind another screen skips this and keeps the list as it
        // was.
        ShopVisibilityApplier.Apply(SpawnConfig, _runtimeTree);
        GetContentHolder().Active = true;
        foreach (var group in _runtimeTree.Groups) group.Group.PlayShowAnimation();
        foreach (var tween in CurveTweenBases) tween.PlayAnimation();
        CurveScaleTween.PlayAnimation(CompleteShowAnimation);
    }

    protected override void PlayHideAnimation()
    {
        // Read before the base class hides anything. The content is switched on before the way in
        // starts, so a shop that is covered halfway through it comes back complete, without a
        // second animation.
        _isCovered = IsAskedFor && GetContentHolder().Active;
        CurveScaleTween.StopAnimation();
        base.PlayHideAnimation();
    }

    protected override void OnDestroyed()
    {
        // A jump still waiting for its frame would otherwise scroll a destroyed list and run its
        // callback.
        _jump.Stop();
        _messagingClient.Unsubscribe<OnShopOpenStruct>(OpenToUnit);
        _purchaseService.OnProductPurchased -= UpdateAfterPurchase;
    }

    [Inject]
    private void Construct(IPurchaseService purchaseService, IMessagingClient messagingClient)
    {
        _purchaseService = purchaseService;
        _messagingClient = messagingClient;
    }

    private void Close() => Hide();

    private IEnumerator<Wait> JumpToUnit(IUIShopUnit? unit, float topOffset, Action? onCompleted)
    {
        yield return Wait.Frame; // what the show has switched on has its place then
        // A unit that was not found or is not shown has no place to scroll to; the list stays put,
        // and the callback below runs all the same.
        if (unit is { Object.IsActive: true })
        {
            ScrollRect.Halt();
            ScrollRect.ScrollVerticalImmediately(unit.Object.Rectangle, topOffset);
        }
        onCompleted?.Invoke();
    }

    /// <summary>
    /// Offers first, then the header: the group hides its header if none of its units is active any
    /// more, so it must see the cards as the purchase has left them.
    /// </summary>
    private void UpdateAfterPurchase(string productId, bool isSuccess)
    {
        if (!isSuccess) return;
        foreach (var group in _runtimeTree.Groups)
        {
            foreach (var card in group.UnitsByKey.Values.OfType<UIShopOffer>()) card.UpdateVisibilityAfterPurchase();
            group.Group.UpdateHeaderVisibility();
        }
    }
}
