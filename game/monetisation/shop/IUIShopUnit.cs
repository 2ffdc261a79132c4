namespace GameCore.UI.Shop;

/// <summary>Something that the shop offers.</summary>
public interface IUIShopUnit
{
    SceneObject Object { get; }

    event Action<IUIShopUnit>? OnClicked;
}
