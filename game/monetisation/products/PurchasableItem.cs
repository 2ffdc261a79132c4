/*
 * Holds an item's id and typed properties for the concrete kinds, which supply Purchase and may
 * override CreateContainerData.
 */
namespace GameModules.AppPurchaseSystem;

/// <summary>What all kinds of item share.</summary>
public abstract class PurchasableItem<TProperties>(string uniqueId, TProperties properties) : IPurchasableItem where TProperties : struct
{
    public string UniqueId => uniqueId;

    public TProperties Properties => properties;

    object IPurchasableItem.Properties => properties;

    public bool TryCreateContainerData([NotNullWhen(true)] out PurchasableItemContainerData? container) => (container = CreateContainerData()) != null;

    public abstract void Purchase();

    /// <summary>
    /// Null means that there is nothing to show, and makes TryCreateContainerData return false.
    /// </summary>
    protected virtual PurchasableItemContainerData? CreateContainerData() => null;
}
