namespace UI.UIElements.Layouts;

/// <summary>Keeps panels in the first places of a row: gaps close, and what moves glides to its new place.</summary>
public sealed class DynamicLayoutUI : Component
{
    private readonly List<DynamicLayoutItemHolder> _holders = [];

    public required Template LayoutItemHolderTemplate { get; init; }
    public required SceneObject ItemsHolder { get; init; }
    public int InitialItemsCount { get; init; }
    public float SettleDuration { get; init; } = 0.3f;
    public DynamicLayoutAnimations Animations { get; init; } = new();

    /// <summary>The panel in this place, free places not counted.</summary>
    public ResourcePanelUI this[int index] => _holders.Where(holder => !holder.IsFree).ElementAt(index).PlacedElement!;

    public void Initialize()
    {
        for (var i = 0; i < InitialItemsCount; i++) MakeHolder().Disable();
    }

    public void AddElement(ResourcePanelUI panel)
    {
        var holder = _holders.Find(holder => holder.IsFree) ?? MakeHolder();
        holder.ChangeElement(panel, keepWorldPosition: false);
        panel.Object.Rectangle.Position = default;
        holder.Enable();
    }

    public void AddElements(IReadOnlyList<ResourcePanelUI> panels)
    {
        foreach (var panel in panels) AddElement(panel);
        CloseGaps();
    }

    /// <summary>Those from there on move one place further.</summary>
    public void InsertElement(int index, ResourcePanelUI panel)
    {
        var free = _holders.FindIndex(holder => holder.IsFree);
        if (free < 0)
        {
            MakeHolder();
            free = _holders.Count - 1;
        }
        index = Math.Clamp(index, 0, _holders.Count - 1);
        for (; free > index; free--) Move(_holders[free - 1], _holders[free]);
        _holders[index].ChangeElement(panel, keepWorldPosition: false);
        _holders[index].Enable();
        Animations.ShowElement(panel);
    }

    public void RemoveElement(ResourcePanelUI panel) => HolderOf(panel).RemovePlacedElement();

    public void RemoveElement(int index) => RemoveElement(this[index]);

    public bool ContainsElement(ResourcePanelUI panel) => _holders.Exists(holder => holder.PlacedElement == panel);

    /// <summary>Those between move one place towards where it was.</summary>
    public void MoveToIndex(ResourcePanelUI panel, int to)
    {
        var from = _holders.FindIndex(holder => holder.PlacedElement == panel);
        if (from < 0 || from == to) return;
        _holders[from].RemovePlacedElement();
        var (step, carried) = (Math.Sign(from - to), panel);
        for (var i = to; ; i += step)
        {
            var next = _holders[i].PlacedElement;
            Settle(_holders[i], carried);
            if (i == from || next == null) return;
            carried = next;
        }
    }

    public void RefreshOnLayoutChanged()
    {
        CloseGaps();
        ItemsHolder.Rectangle.Rebuild();
    }

    public void Clear() => _holders.ForEach(holder => holder.Disable());

    private DynamicLayoutItemHolder HolderOf(ResourcePanelUI panel) => _holders.First(holder => holder.PlacedElement == panel);

    private DynamicLayoutItemHolder MakeHolder()
    {
        var holder = LayoutItemHolderTemplate.Copy(Object.Container, ItemsHolder).Get<DynamicLayoutItemHolder>();
        _holders.Add(holder);
        return holder;
    }

    private void CloseGaps()
    {
        for (var i = 0; i < _holders.Count; i++)
            if (!_holders[i].IsFree && _holders.FindIndex(holder => holder.IsFree) is >= 0 and var free && free < i) Move(_holders[i], _holders[free]);
        foreach (var holder in _holders)
            if (holder.IsFree) holder.Disable();
    }

    private void Move(DynamicLayoutItemHolder from, DynamicLayoutItemHolder to)
    {
        if (from.PlacedElement is not { } panel) return;
        from.RemovePlacedElement();
        to.Enable();
        Settle(to, panel);
    }

    private void Settle(DynamicLayoutItemHolder holder, ResourcePanelUI panel)
    {
        holder.ChangeElement(panel, keepWorldPosition: true);
        panel.Object.Rectangle.PositionTo(default, SettleDuration);
    }
}
