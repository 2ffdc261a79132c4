namespace GameCore.UI.Shop;

/// <summary>Some units below a header, which is seen for as long as one of them is.</summary>
public sealed class UIShopGroup : Component
{
    private UIShopHeader? _header;

    /// <summary>The row in which the units lie: the group's own object, unless another is named.</summary>
    public SceneObject UnitsParent { get => field ?? Object; init; }

    public IReadOnlyList<UIShopUnit> ShopUnits { get; private set; } = [];

    public bool HasActiveUnit => ShopUnits.Any(static unit => unit.IsActive);

    public void BindUnits(IReadOnlyList<UIShopUnit> units) => ShopUnits = units;

    public void BindHeader(UIShopHeader? header) => _header = header;

    public void Initialize()
    {
        foreach (var unit in ShopUnits)
        {
            unit.Initialize();
            unit.OnPurchased += UpdateHeaderVisibility;
            unit.OnActivated += Restore;
        }
    }

    public void PlayShowAnimation()
    {
        _header?.PlayShowAnimation();
        foreach (var unit in ShopUnits) unit.PlayShowAnimation();
    }

    public void UpdateHeaderVisibility()
    {
        if (!HasActiveUnit) _header?.HideHeader();
    }

    /// <summary>A unit that comes back brings its group and its header along.</summary>
    private void Restore()
    {
        Object.Active = true;
        _header?.ShowHeader();
    }
}
