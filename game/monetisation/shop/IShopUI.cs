namespace GameCore.UI.Shop;

/// <param name="OnCompleted">Runs when the shop is open there, also if it has no such unit.</param>
public readonly record struct OnShopOpenStruct(string UnitId, Action? OnCompleted = null);

public interface IShopUI : IUIRootElement
{
    IUIShopUnit? FindUnit(string unitId);

    void OpenToUnit(OnShopOpenStruct openStruct);

    /// <summary>Shows the shop and scrolls until the unit is so far below its top.</summary>
    void OpenToUnit(IUIShopUnit? unit, float topOffset, Action? onCompleted);

    /// <summary>Where what was bought flies to.</summary>
    Rectangle GetResourceTransform(CurrencyType type);
}
