namespace GameModules.ResourceSpending;

/// <summary>A place on a pile on which an item can lie.</summary>
public sealed class IncomeSlot : Component
{
    /// <summary>From the moment in which it sets out for this place.</summary>
    public IResourceItem? Item { get; private set; }

    public bool IsReserved => Item != null;

    public event Action<IResourceItem>? OnReserved, OnAdded, OnRemoved, OnUnreserved;

    private IResourceItem Held => Item ?? throw new InvalidOperationException("Item is null! Use Reserve first.");

    public void Reserve(IResourceItem item)
    {
        if (IsReserved) throw new ArgumentException("This slot is already reserved.");
        Item = item;
        OnReserved?.Invoke(item);
    }

    /// <summary>What lies here is worth that item more.</summary>
    public void Add(IResourceItem item)
    {
        Held.Value += item.Value;
        OnAdded?.Invoke(Held);
    }

    public void Remove(IResourceItem item)
    {
        Held.Value -= item.Value;
        OnRemoved?.Invoke(Held);
    }

    public void Unreserve()
    {
        if (Item is not { } item) return;
        Item = null;
        OnUnreserved?.Invoke(item);
    }
}
