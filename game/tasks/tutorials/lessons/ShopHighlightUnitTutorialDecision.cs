namespace GameCore.Gameplay.Tasks;

/// <summary>The light comes when the shop has scrolled there. Who is faster needs none.</summary>
public sealed class ShopHighlightUnitTutorialDecision(ShopHighlightUnitTutorialScenario scenario, IUnmaskUIService unmaskService, IShopUI shop)
    : HighlightTutorialDecision(scenario, unmaskService, shop)
{
    private IUIShopUnit? _unit;

    protected override void Teach()
    {
        _unit = shop.FindUnit(scenario.UnitID);
        if (_unit == null)
        {
            Complete(); // it is no longer sold
            return;
        }
        _unit.OnClicked += Choose;
        shop.OpenToUnit(_unit, scenario.TopOffset, () => Highlight(_unit.Object));
    }

    protected override void LetGo() => _unit?.OnClicked -= Choose;

    private void Choose(IUIShopUnit unit) => Complete();
}
