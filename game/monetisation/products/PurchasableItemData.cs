using System.Text.Json;

namespace GameModules.AppPurchaseSystem;

/// <summary>One of the things that a product brings, as its author made it.</summary>
public abstract class PurchasableItemData
{
    /// <summary>The <see cref="IPurchasableItem"/> that grants it.</summary>
    public abstract Type RuntimeType { get; }

    public abstract object Properties { get; }

    public abstract string GetJsonProperties();

    /// <summary>What the text leaves out has its default value, not the authored one.</summary>
    public abstract object GetPropertyObjectFromJson(string json);
}

public abstract class SerializedPurchasableItemData<TItem, TProperties>(TProperties properties) : PurchasableItemData
    where TItem : IPurchasableItem
    where TProperties : struct
{
    public override Type RuntimeType => typeof(TItem);

    public override object Properties => properties;

    public override string GetJsonProperties() => JsonSerializer.Serialize(properties);

    public override object GetPropertyObjectFromJson(string json) => JsonSerializer.Deserialize<TProperties>(json);
}
