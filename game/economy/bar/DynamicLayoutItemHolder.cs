namespace UI.UIElements.Layouts;

/// <summary>A place in a row, as large as what it holds.</summary>
internal sealed class DynamicLayoutItemHolder : Component
{
    /// <summary>Which place it is.</summary>
    public int Index { get; set; }

    public ResourcePanelUI? PlacedElement { get; set; }

    public bool IsFree => PlacedElement == null;

    /// <summary>The panel glides here.</summary>
    public void PlaceElement(ResourcePanelUI panel, bool keepWorldPosition)
    {
        ChangeElement(panel, keepWorldPosition);
        AdjustElementToHolder();
    }

    /// <summary>The panel is here at once.</summary>
    public void LoadElement(ResourcePanelUI panel, bool keepWorldPosition)
    {
        ChangeElement(panel, keepWorldPosition);
        panel.LoadPlaceholder(Index);
    }

    public void AdjustElementToHolder() => PlacedElement?.SetPlaceholder(Index);

    public void RemovePlacedElement() => PlacedElement = null;

    public void Disable()
    {
        RemovePlacedElement();
        Object.Active = false;
    }

    public void Enable() => Object.Active = true;

    private void ChangeElement(ResourcePanelUI panel, bool keepWorldPosition)
    {
        PlacedElement = panel;
        panel.Object.SetParent(Object, keepWorldPosition);
    }
}
