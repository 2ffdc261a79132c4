namespace Kestrum.UI;

/// <summary>What lies around the world while playing, as missions and lessons see it.</summary>
public interface IHud : IUIRootElement
{
    ITaskUI TaskUI { get; }

    /// <summary>Where icons of a currency fly to.</summary>
    Rectangle GetResourceTransform(CurrencyType currency);

    BaseButtonUI DismountButton { get; }
    BaseButtonUI ForestButton { get; }
    BaseButtonUI GlobalMapButton { get; }
    BaseButtonUI StablesCollectionButton { get; }
    BaseButtonUI ShopButton { get; }

    void AddElement(IHudElement element);

    void RemoveElement(IHudElement element);
}
