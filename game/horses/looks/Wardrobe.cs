namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>What the player's horses have been given to wear. They keep it on until they are given something else for the same bones.</summary>
/// <remarks>The pieces are asked for only when one is worn: the start does not wait for their art.</remarks>
public sealed class Wardrobe(IStableService stable, ISaveService saves, Lazy<HorseStyleGeneratorConfig> looks)
{
    private const string SaveKey = "wardrobe";

    /// <summary>A horse, by its id, wears something new.</summary>
    public event Action<string>? OnGiven;

    private WardrobeSaveData Data => field ??= saves.Load<WardrobeSaveData>(SaveKey);

    public bool Has(string horseID) => Data.Given.ContainsKey(horseID);

    /// <summary>Dresses the figure of one of them, wherever it is shown.</summary>
    public void Dress(HorseVisualController look, string horseID)
    {
        if (Has(horseID)) look.Wear(WornBy(horseID));
    }

    /// <summary>The horse that the player rides now has it on, in place of what it wore on the same bones.</summary>
    public void Remember(IReadOnlyList<Finery> given)
    {
        if (!stable.TryGetDefaultHorse(out var horse)) return;
        var worn = WornBy(horse.UniqueID);
        if (IsWorn(worn, given)) return;
        worn.RemoveAll(old => IsFor(old.Bone, given));
        foreach (var sold in Data.Given.Keys.Where(id => !stable.ContainsHorse(id)).ToArray()) Data.Given.Remove(sold);
        Data.Given[horse.UniqueID] = new() { Accessories = [.. worn.Concat(given).Select(static one => one.ToProperty())] };
        saves.Save(SaveKey, Data);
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

    /// <summary>Without the pieces that the game does not have any more.</summary>
    private List<Finery> WornBy(string horseID)
    {
        List<Finery> worn = [];
        if (!Data.Given.TryGetValue(horseID, out var given)) return worn;
        foreach (var one in given.Accessories)
            if (one.Bone is { } bone && looks.Value.FineryPool.GetAsset(one.AccessoryID) is { } piece)
                worn.Add(new(piece.AccessoryTemplate, bone, one.PositionOffset, one.RotationOffset));
        return worn;
    }
}
