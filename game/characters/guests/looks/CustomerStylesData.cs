namespace GameCore.Gameplay.AI;

/// <summary>How guests may be coloured. Each body wears all presets in turn, so that two of a kind are never dressed alike.</summary>
public sealed class CustomerStylesData(params IReadOnlyList<CustomerStyleData> presets)
{
    private readonly Dictionary<Mesh, int> _worn = [];

    public CustomerStyleData? GetRandomPreset(Mesh body, Random chance)
    {
        if (presets.Count == 0) return null;
        var next = _worn.TryGetValue(body, out var last) ? (last + 1) % presets.Count : chance.Next(presets.Count);
        return presets[_worn[body] = next];
    }
}
