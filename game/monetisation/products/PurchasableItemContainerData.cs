namespace GameModules.AppPurchaseSystem;

public enum PurchasableItemContainerSize { Small = 0, Normal = 1, Big = 2 }

/// <summary>How an item is shown in a cell.</summary>
public record PurchasableItemContainerData(Sprite? Sprite, string Description, PurchasableItemContainerSize Size);

/// <summary>How an amount of a currency is shown in a cell.</summary>
public sealed record PurchasableItemResourceContainerData(Sprite? Sprite, string Description, PurchasableItemContainerSize Size, CurrencyType CurrencyType)
    : PurchasableItemContainerData(Sprite, Description, Size);
