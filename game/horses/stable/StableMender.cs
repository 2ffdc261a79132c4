namespace GameCore.Gameplay.Breeding;

/// <summary>
/// Brings an old or damaged stable into order when it is loaded, so that everyone else may take it for whole. Whatever can
/// be kept is kept.
/// </summary>
internal static class StableMender
{
    /// <returns>Whether the record should be stored, or the same would be told at every start.</returns>
    public static bool Mend(StableSaveData stable, Log log)
    {
        stable.Horses ??= new();
        stable.StablesSpots ??= new();
        foreach (var (id, horse) in stable.Horses.ToArray())
        {
            if (horse == null) stable.Horses.Remove(id);
            else Mend(id, horse);
        }
        var ridden = stable.DefaultHorseUniqueID;
        var isRiddenGone = !string.IsNullOrWhiteSpace(ridden) && !stable.Horses.ContainsKey(ridden);
        if (isRiddenGone)
        {
            log.Warning($"The horse {ridden} that was ridden last is not in the stable any more.");
            stable.DefaultHorseUniqueID = ridden = null;
        }
        foreach (var (id, horse) in stable.Horses)
        {
            if (id == ridden) horse.Personal.ActivityStatus = ActivityStatus.Riding;
            else if (horse.Personal.ActivityStatus == ActivityStatus.Riding) horse.Personal.ActivityStatus = ActivityStatus.Stable;
        }
        return isRiddenGone;
    }

    private static void Mend(string id, HorseSaveData horse)
    {
        horse.UniqueID = id;
        (horse.Personal ??= new()).Name ??= "";
        horse.Rarity ??= new();
        horse.Stat ??= new();
        horse.Stat.Stats ??= new();
        horse.Stat.Modifiers ??= [];
        horse.Mesh ??= new();
        (horse.Accessory ??= new()).Accessories ??= [];
        (horse.VFX ??= new()).VFXs ??= [];
        horse.Time ??= new();
        var coat = horse.Material ??= new();
        coat.Texture_01Property ??= new();
        coat.Texture_02Property ??= new();
        coat.NoiseTexture_01Property ??= new();
        coat.NoiseTexture_02Property ??= new();
        coat.NoiseSubTexture_01Property ??= new();
        coat.NoiseSubTexture_02Property ??= new();
    }
}
