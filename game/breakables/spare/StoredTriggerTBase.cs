/*
 * Keeps a list of the T components inside the object's trigger and tells listeners when one comes
 * or goes. Begin and end events of the trigger lead to OnObjectEnter and OnObjectExit, which
 * change the list first and raise the event afterwards. Disabling the object empties the list, so
 * nothing stays in it from before.
 */
namespace GameModules.BreakableSystem;

/// <summary>Knows all things of a kind that are inside its trigger, in the order in which they came.</summary>
internal abstract class StoredTriggerTBase<T> : Component where T : class
{
    private readonly List<T> _ignoreItems = [], _enteredItems = [];

    public event Action<T>? ItemEntered, ItemExited;

    public event Action<StoredTriggerTBase<T>>? LogicBecameEnabled, LogicBecameDisabled;

    public int EnteredItemsCount => _enteredItems.Count;

    public bool HasEnteredItemsInside => _enteredItems.Count > 0;

    public bool HasOnlyOneEnteredItem => _enteredItems.Count == 1;

    /// <summary>There has to be one.</summary>
    public T FirstEnteredItem => _enteredItems[0];

    public T GetEnteredItem(int index) => _enteredItems[index];

    /// <summary>
    /// Counts only for later entries: an item already inside stays listed until it leaves.
    /// </summary>
    public void AddItemToIgnore(T item) => _ignoreItems.Add(item);

    public void EnableLogic()
    {
        Object.Active = true;
        LogicBecameEnabled?.Invoke(this);
    }

    /// <summary>Whatever is inside has left by that.</summary>
    public void DisableLogic()
    {
        Object.Active = false;
        LogicBecameDisabled?.Invoke(this);
    }

    protected virtual void OnObjectEnter(Trigger other)
    {
        // An item listed already is not added again, so it is reported once and one exit removes
        // it.
        if (!other.Object.Has(out T? item) || _ignoreItems.Contains(item) || _enteredItems.Contains(item)) return;
        _enteredItems.Add(item);
        InvokeItemEnter(item);
    }

    protected virtual void OnObjectExit(Trigger other)
    {
        // Remove is false for ignored or unknown items, so an exit is only reported after an
        // entry.
        if (other.Object.Has(out T? item) && _enteredItems.Remove(item)) InvokeItemExited(item);
    }

    protected virtual void InvokeItemEnter(T item) => ItemEntered?.Invoke(item);

    protected virtual void InvokeItemExited(T item) => ItemExited?.Invoke(item);

    protected override void OnCreated()
    {
        var trigger = Object.Get<Trigger>();
        trigger.Begun += OnObjectEnter;
        trigger.Ended += OnObjectExit;
    }

    protected override void OnDisabled()
    {
        // The list is cleared after the loop, so listeners still see the full count here, unlike
        // at a normal exit. They must not change the list, as that breaks the enumeration.
        foreach (var item in _enteredItems) InvokeItemExited(item);
        _enteredItems.Clear();
    }
}
