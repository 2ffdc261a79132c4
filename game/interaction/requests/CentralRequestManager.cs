/*
 * Keeps the open requests by the UniqueID of the item kind and passes them on to the area manager
 * that can show where the kind is fetched. OnCreated must have filled the manager table before
 * CanRequest can say yes. Registering locks a kind and shows its spot; completing unlocks it and
 * hides the spot. Destinations are kept in a table of their own, which the locks do not touch.
 */
namespace GameModules.InteractableSystem;

/// <summary>
/// Which items the guests of a scene wait for. Only one of them can wait for each kind; whoever goes away without it closes his
/// request as well.
/// </summary>
public sealed class CentralRequestManager : Component
{
    private readonly Dictionary<string, ItemDataAreaManager> _managers = [];
    private readonly Dictionary<string, IRequestDestination> _destinations = [];
    private readonly HashSet<string> _locked = [];

    public IReadOnlyList<ItemDataAreaManager> AreaManagers { get; init; } = [];

    public event Action<ItemData>? OnRequestRegistered, OnRequestCompleted;

    public bool IsLocked(ItemData itemData) => _locked.Contains(itemData.UniqueID);

    /// <summary>
    /// A kind without an area manager cannot be requested, as nobody could be shown where to fetch
    /// it.
    /// </summary>
    public bool CanRequest(ItemData itemData) => !IsLocked(itemData) && _managers.ContainsKey(itemData.UniqueID);

    public void RegisterRequest(ItemData itemData, Color color)
    {
        // Add is both test and lock. It comes before the event, so listeners already find the kind
        // locked. RegisterRequest does not ask CanRequest: a kind without a manager is locked and
        // announced too, only no spot appears.
        if (!_locked.Add(itemData.UniqueID))
        {
            World.Log.Warning($"[CRM] Duplicate RegisterRequest for '{itemData.UniqueID}' — ignored.");
            return;
        }
        OnRequestRegistered?.Invoke(itemData);
        if (_managers.TryGetValue(itemData.UniqueID, out var manager)) manager.Show(itemData, color);
    }

    public void CompleteRequest(ItemData itemData)
    {
        // Unlocked before the event, so listeners find the kind free. A kind that was not locked
        // still raises the event.
        _locked.Remove(itemData.UniqueID);
        OnRequestCompleted?.Invoke(itemData);
        if (_managers.TryGetValue(itemData.UniqueID, out var manager)) manager.Hide(itemData);
    }

    /// <summary>
    /// The latest destination for a kind replaces the one before.
    /// </summary>
    public void RegisterDestination(ItemData itemData, IRequestDestination destination) => _destinations[itemData.UniqueID] = destination;

    public void UnregisterDestination(ItemData itemData) => _destinations.Remove(itemData.UniqueID);

    public bool TryGetDestination(ItemData itemData, [NotNullWhen(true)] out IRequestDestination? destination) =>
        _destinations.TryGetValue(itemData.UniqueID, out destination);

    protected override void OnCreated()
    {
        // When two managers offer the same kind, the one earlier in the list keeps it.
        foreach (var manager in AreaManagers)
            foreach (var kind in manager.GetItems())
                if (!_managers.TryAdd(kind.UniqueID, manager))
                    World.Log.Warning(
                        $"[CRM] Duplicate UniqueID '{kind.UniqueID}' found in manager '{manager.Object.Name}' "
                        + $"(already registered by '{_managers[kind.UniqueID].Object.Name}'). Skipping duplicate.");
        World.Log.Info($"[CRM] Area managers: {AreaManagers.Count}, mapped items: {_managers.Count}");
        if (_managers.Count == 0)
            World.Log.Warning("[CRM] mapped items == 0 — інтерактивні зони не будуть знайдені. Перевірте _areaManagers та _bindings у ItemDataAreaManager.");
    }
}
