/*
 * Indexes the traits twice while it is constructed, by id and by rarity, and answers from these
 * two tables afterwards.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>All traits, found by id or drawn by rarity. Of several with one id the first counts.</summary>
public sealed class ModifiersData
{
    private readonly Dictionary<string, StatModifierData> _modifiersById = [];
    private readonly Dictionary<Rarity, List<StatModifierData>> _modifiersByRarity = [];

    public ModifiersData(params IEnumerable<StatModifierData> modifiers)
    {
        foreach (var modifier in modifiers)
        {
            // A repeated id stays out of the rarity table too, so it adds no further chance of
            // being drawn.
            if (!_modifiersById.TryAdd(modifier.UniqueID, modifier)) continue;
            if (!_modifiersByRarity.TryGetValue(modifier.Rarity.Rarity, out var alike)) _modifiersByRarity[modifier.Rarity.Rarity] = alike = [];
            alike.Add(modifier);
        }
    }

    public StatModifierData? GetModifierOrDefault(string? id) => id == null ? null : _modifiersById.GetValueOrDefault(id);

    /// <summary>
    /// A rarity has a list only once a trait is in it, so the count is never zero; three traits
    /// give an index from 0 to 2.
    /// </summary>
    public StatModifierData? GetRandomModifier(Rarity rarity, Random chance) =>
        _modifiersByRarity.TryGetValue(rarity, out var alike) ? alike[chance.Next(alike.Count)] : null;
}
