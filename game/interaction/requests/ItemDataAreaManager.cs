/*
 * Maps each kind of item to the binding of its fetching spot and shows, colours or hides that spot
 * on demand. All spots are hidden at creation, so one appears only after Show. Lookups go through
 * a map built from Bindings, and a kind missing from it is silently passed over.
 */
namespace GameModules.InteractableSystem;

/// <summary>Knows where each kind of item is fetched, and shows the spot only while somebody waits for it.</summary>
public sealed class ItemDataAreaManager : Component
{
    public IReadOnlyList<ItemDataAreaBinding> Bindings { get; init; } = [];

    /// <summary>
    /// Built on the first read and then kept, so it can be asked for before OnCreated has run;
    /// bindings changed later would not show up in it.
    /// </summary>
    public IReadOnlyDictionary<ItemData, ItemDataAreaBinding> BindingsMap => field ??= BuildMap();

    public IEnumerable<ItemData> GetItems() => BindingsMap.Keys;

    public bool Contains(ItemData itemData) => BindingsMap.ContainsKey(itemData);

    public void Show(ItemData itemData, Color color)
    {
        if (!BindingsMap.TryGetValue(itemData, out var binding)) return;
        binding.Show();
        binding.SetColor(color);
    }

    public void Hide(ItemData itemData)
    {
        if (BindingsMap.TryGetValue(itemData, out var binding)) binding.Hide();
    }

    protected override void OnCreated()
    {
        // Goes through the list and not the map, so that spots left out of the map as duplicates
        // are hidden too.
        foreach (var binding in Bindings) binding.Area.HideImmediately();
    }

    private Dictionary<ItemData, ItemDataAreaBinding> BuildMap()
    {
        Dictionary<ItemData, ItemDataAreaBinding> map = [];
        foreach (var binding in Bindings)
        {
            if (binding.ItemData.UniqueID == "")
                World.Log.Warning($"[ItemDataAreaManager] {Object.Name}: binding '{binding.Object.Name}' has empty UniqueID, skipping.");
            else if (!map.TryAdd(binding.ItemData, binding))
                World.Log.Warning(
                    $"[ItemDataAreaManager] {Object.Name}: duplicate ItemData '{binding.ItemData.UniqueID}' "
                    + $"in binding '{binding.Object.Name}', skipping duplicate.");
        }
        return map;
    }
}
