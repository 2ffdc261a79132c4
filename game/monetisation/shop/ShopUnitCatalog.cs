namespace GameCore.UI.Shop;

/// <summary>The templates of all units and headers, by their keys.</summary>
public sealed class ShopUnitCatalog(IReadOnlyDictionary<string, Template> units)
{
    public IEnumerable<string> Keys => units.Keys;

    public Template Get(string key)
    {
        if (string.IsNullOrEmpty(key)) throw new InvalidOperationException("Unit key is null or empty.");
        return units.GetValueOrDefault(key) ?? throw new InvalidOperationException($"Unit key not found in catalog: {key}");
    }
}
