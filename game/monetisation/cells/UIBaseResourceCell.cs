namespace GameCore;

/// <summary>Shows one item of a product: its picture, and its amount or its name.</summary>
public abstract class UIBaseResourceCell : Component
{
    public Image? ResourceImage { get; init; }
    public Text? ResourceTextCount { get; init; }
    public string CountFormat { get; init; } = "{0}";

    protected PurchasableItemContainerData? Container { get; private set; }

    public void Setup(PurchasableItemContainerData container)
    {
        Container = container;
        if (ResourceImage != null)
        {
            ResourceImage.Sprite = container.Sprite;
            ResourceImage.Enabled = container.Sprite != null;
        }
        ResourceTextCount?.SetTagged(container.Description == "" ? "" : string.Format(CountFormat, container.Description));
    }

    /// <summary>Its product has been bought.</summary>
    public virtual void OnPay() { }
}
