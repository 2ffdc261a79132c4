namespace GameModules.AppPurchaseSystem;

/// <summary>One of the things that a product brings. It is made before wallet and stable have started, and asks them nothing until it is used.</summary>
public interface IPurchasableItem
{
    string UniqueId { get; }

    object Properties { get; }

    /// <summary>Not everything has a picture.</summary>
    bool TryCreateContainerData([NotNullWhen(true)] out PurchasableItemContainerData? container);

    /// <summary>Grants it.</summary>
    void Purchase();
}
