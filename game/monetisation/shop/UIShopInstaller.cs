namespace GameCore.UI.Shop;

/// <summary>The shop of a scene, with the popup of its gifts. Its activities end with the scene, since nobody takes his own back then.</summary>
public sealed class UIShopInstaller(Template shop, Template chainOffer, SceneObject root) : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<IShopActivitiesRegistry, ShopActivitiesRegistry>();
        container.BindCopy<IUIShopPopupChainOffer>(chainOffer, root);
        container.BindCopy<IShopUI>(shop, root);
        container.BindMade(static level => ((Component)level.Get<IShopUI>()).Object.Get<UIShopResourcesAnimator>());
    }
}
