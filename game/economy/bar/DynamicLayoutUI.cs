/*
 * Manages a row of holders, each a place for at most one panel. Holders are only added, at the
 * end, and reused when free, so a holder's Index equals its position in the list. Adding puts a
 * panel in place at once, while inserting and moving let panels glide. Removing only marks a place
 * as free; the gap stays until a panel takes it or RefreshOnLayoutChanged closes it.
 */
namespace UI.UIElements.Layouts;

/// <summary>Keeps panels in the first places of a row: gaps close, and what moves glides to its new place.</summary>
public sealed class DynamicLayoutUI : Component
{
    private static readonly Template Holder = new("Place", static one => one.With(new Rectangle(), new DynamicLayoutItemHolder()));

    private readonly List<DynamicLayoutItemHolder> _holders = [];

    public Template LayoutItemHolderTemplate { get; init; } = Holder;

    /// <summary>Lays out the places. Its own object, unless another is given.</summary>
    public SceneObject? ItemsHolder { get; init; }

    public int InitialItemsCount { get; init; }
    public DynamicLayoutAnimations Animations { get; init; } = new();

    /// <summary>The panel in this place, free places not counted.</summary>
    public ResourcePanelUI this[int index] => _holders.Where(holder => !holder.IsFree).ElementAt(index).PlacedElement!;

    public void Initialize()
    {
        // Places made ahead start free and disabled, and later panels take them before new ones
        // are made.
        for (var i = 0; i < InitialItemsCount; i++) MakeHolder().Disable();
    }

    public void AddElement(ResourcePanelUI panel)
    {
        // The first free place may be a gap between panels, so the new panel does not have to come
        // last.
        var holder = _holders.Find(holder => holder.IsFree) ?? MakeHolder();
        holder.LoadElement(panel, keepWorldPosition: false);
        holder.Enable();
    }

    public void AddElements(IReadOnlyList<ResourcePanelUI> panels)
    {
        foreach (var panel in panels) AddElement(panel);
        RefreshOnLayoutChanged();
    }

    /// <summary>Those from there on move one place further.</summary>
    public void InsertElement(int index, ResourcePanelUI panel)
    {
        var free = (_holders.Find(holder => holder.IsFree) ?? MakeHolder()).Index;
        // Clamped only after a free place is sure to exist, since an empty list would give an
        // upper bound of -1 and throw. With two full places, index 9 makes place 2 and lands
        // there.
        index = Math.Clamp(index, 0, _holders.Count - 1);
        // Runs from the back, so each target is free when it is filled. Inserting X at 1 into A B
        // C with place 3 free moves C to 3 and B to 2, and X takes 1.
        for (; free > index; free--) Move(_holders[free - 1], _holders[free]);
        _holders[index].PlaceElement(panel, keepWorldPosition: false);
        _holders[index].Enable();
        Animations.ShowElement(panel);
    }

    /// <summary>
    /// Throws if the panel is in no place. The panel's object is neither destroyed nor moved to
    /// another parent here.
    /// </summary>
    public void RemoveElement(ResourcePanelUI panel) => _holders.First(holder => holder.PlacedElement == panel).RemovePlacedElement();

    /// <summary>
    /// Counts only occupied places, as the indexer does.
    /// </summary>
    public void RemoveElement(int index) => RemoveElement(this[index]);

    public bool ContainsElement(ResourcePanelUI panel)
    {
        foreach (var holder in _holders) // asked with every coin: without a closure
            if (holder.PlacedElement == panel) return true;
        return false;
    }

    /// <summary>Those between move one place towards where it was.</summary>
    public void MoveToIndex(ResourcePanelUI panel, int to)
    {
        // Here a position counts free places too, unlike in the indexer. A panel that is not in
        // the row is ignored.
        var from = _holders.FindIndex(holder => holder.PlacedElement == panel);
        if (from < 0 || from == to) return;
        _holders[from].RemovePlacedElement();
        // Leads from the target back to the old place. Moving D in A B C D from 3 to 1 gives step
        // 1: D takes 1, B takes 2, C takes 3, and the row is A D B C.
        var step = Math.Sign(from - to);
        var carried = panel;
        for (var i = to; ; i += step)
        {
            var next = _holders[i].PlacedElement;
            _holders[i].PlaceElement(carried, keepWorldPosition: true);
            // Ends at the old place, or earlier at a gap, which takes the carried panel so that
            // nothing further has to move.
            if (i == from || next == null) return;
            carried = next;
        }
    }

    public void RefreshLayout()
    {
        foreach (var holder in _holders) holder.AdjustElementToHolder();
    }

    /// <summary>Closes the gaps. The row itself settles before the next picture.</summary>
    public void RefreshOnLayoutChanged()
    {
        // Find gives the lowest free place, and the comparison keeps panels from moving backwards.
        // With A in 0, B in 2 and C in 4, B goes to 1 and then C to 2.
        foreach (var holder in _holders)
            if (!holder.IsFree && _holders.Find(one => one.IsFree) is { } free && free.Index < holder.Index) Move(holder, free);
        // Only after the moves are the free places those at the end, and they are switched off.
        foreach (var holder in _holders)
            if (holder.IsFree) holder.Disable();
    }

    /// <summary>
    /// The panels are let go, not destroyed; only their places are disabled.
    /// </summary>
    public void Clear() => _holders.ForEach(holder => holder.Disable());

    private DynamicLayoutItemHolder MakeHolder()
    {
        var holder = LayoutItemHolderTemplate.Copy(Object.Container, ItemsHolder ?? Object).Get<DynamicLayoutItemHolder>();
        // Taken before the holder is added, so it equals its position; InsertElement uses it to
        // address the list.
        holder.Index = _holders.Count;
        _holders.Add(holder);
        return holder;
    }

    private static void Move(DynamicLayoutItemHolder from, DynamicLayoutItemHolder to)
    {
        if (from.PlacedElement is not { } panel) return;
        from.RemovePlacedElement();
        // A free place may be disabled and has to be switched on. The emptied one stays active
        // until RefreshOnLayoutChanged or a new panel.
        to.Enable();
        to.PlaceElement(panel, keepWorldPosition: true);
    }
}
