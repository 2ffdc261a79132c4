/*
 * Sorts the base pool's assets by supported rarity once, at construction, so that a random draw
 * takes one lookup and one roll.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Pieces that suit some rarities and not others.</summary>
public class RarityHorseAssetPool<T> : HorseAssetPool<T> where T : class, IRarityHorseAsset
{
    private readonly Dictionary<Rarity, List<T>> _assetsByRarity = [];

    public RarityHorseAssetPool(T? defaultAsset, params IEnumerable<T> assets) : base(defaultAsset, assets)
    {
        foreach (var asset in Assets)
            foreach (var rarity in asset.SupportedRarities)
            {
                // A list is made only when an asset goes into it, so a draw never meets an empty
                // one.
                if (!_assetsByRarity.TryGetValue(rarity, out var alike)) _assetsByRarity[rarity] = alike = [];
                // An asset that names a rarity twice would otherwise be drawn twice as often.
                if (!alike.Contains(asset)) alike.Add(asset);
            }
    }

    /// <summary>The default where nothing suits.</summary>
    public T? GetRandomAssetByRarity(Rarity rarity, Random chance) =>
        _assetsByRarity.TryGetValue(rarity, out var alike) ? alike[chance.Next(alike.Count)] : DefaultAsset;
}
