namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>What the player's horses have been given to wear. They keep it on from scene to scene, until the game ends.</summary>
public sealed class Wardrobe(IStableService stable)
{
    private readonly Dictionary<string, List<Finery>> _given = [];

    /// <summary>Dresses the horse that the player rides now.</summary>
    public void Dress(HorseVisualController look)
    {
        if (stable.TryGetDefaultHorse(out var horse) && _given.TryGetValue(horse.UniqueID!, out var finery))
            foreach (var (template, bone, position, rotation) in finery) look.AttachObject(template, bone, position, rotation);
    }

    /// <summary>It takes the place of what that horse wore on the same bone.</summary>
    public void Remember(Finery given)
    {
        if (!stable.TryGetDefaultHorse(out var horse)) return;
        if (!_given.TryGetValue(horse.UniqueID!, out var finery)) _given[horse.UniqueID!] = finery = [];
        var worn = finery.FindIndex(given.Bone, static (one, bone) => one.Bone == bone);
        if (worn < 0) finery.Add(given);
        else finery[worn] = given;
    }
}
