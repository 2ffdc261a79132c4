namespace UI.UIElements.Layouts;

/// <summary>A place in a row that takes the size of what it holds.</summary>
public sealed class DynamicLayoutItemHolder : Component
{
    public ResourcePanelUI? PlacedElement { get; set; }

    public bool IsFree => PlacedElement == null;

    public void ChangeElement(ResourcePanelUI panel, bool keepWorldPosition)
    {
        (Object.Rectangle.Width, Object.Rectangle.Height) = (panel.Object.Rectangle.Size.X, panel.Object.Rectangle.Size.Y);
        PlacedElement = panel;
        panel.Object.SetParent(Object, keepWorldPosition);
    }

    public void RemovePlacedElement() => PlacedElement = null;

    public void Disable()
    {
        RemovePlacedElement();
        Object.Active = false;
    }

    public void Enable() => Object.Active = true;
}
