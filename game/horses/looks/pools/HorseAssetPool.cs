namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>All pieces of one kind, found by their ids.</summary>
public class HorseAssetPool<T> where T : class, IHorseAsset
{
    private readonly Dictionary<string, T> _assets = [];

    public HorseAssetPool(T? defaultAsset, params IEnumerable<T> assets)
    {
        DefaultAsset = defaultAsset;
        foreach (var asset in assets) _assets.Add(asset.AssetID, asset);
    }

    public T? DefaultAsset { get; }

    public IReadOnlyCollection<T> Assets => _assets.Values;

    /// <summary>No id stands for the default; an id that nothing has gives nothing.</summary>
    public T? GetAsset(string? id) => string.IsNullOrWhiteSpace(id) ? DefaultAsset : _assets.GetValueOrDefault(id);
}
