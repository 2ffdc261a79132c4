namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>What the player's horses have been given to wear. They keep it on from scene to scene, until the game ends.</summary>
public sealed class Wardrobe(IStableService stable)
{
    private readonly Dictionary<string, List<Finery>> _given = [];

    /// <summary>A horse, by its id, wears something new.</summary>
    public event Action<string>? OnGiven;

    public bool Has(string horseID) => _given.ContainsKey(horseID);

    /// <summary>Dresses the figure of one of them, wherever it is shown.</summary>
    public void Dress(HorseVisualController look, string horseID)
    {
        if (_given.TryGetValue(horseID, out var finery)) look.Wear(finery);
    }

    /// <summary>The horse that the player rides now has it on, in place of what it wore on the same bones.</summary>
    public void Remember(IReadOnlyList<Finery> given)
    {
        if (!stable.TryGetDefaultHorse(out var horse)) return;
        if (!_given.TryGetValue(horse.UniqueID, out var finery)) _given[horse.UniqueID] = finery = [];
        if (IsWorn(finery, given)) return;
        for (var i = finery.Count - 1; i >= 0; i--)
            if (IsFor(finery[i].Bone, given)) finery.RemoveAt(i);
        finery.AddRange(given);
        OnGiven?.Invoke(horse.UniqueID);
    }

    /// <summary>Exactly that, on those bones.</summary>
    private static bool IsWorn(List<Finery> finery, IReadOnlyList<Finery> given)
    {
        var same = 0;
        foreach (var one in finery)
            if (IsFor(one.Bone, given) && (same == given.Count || one != given[same++])) return false;
        return same == given.Count;
    }

    private static bool IsFor(string bone, IReadOnlyList<Finery> given)
    {
        for (var i = 0; i < given.Count; i++)
            if (given[i].Bone == bone) return true;
        return false;
    }
}
