namespace GameCore.Gameplay.Breeding;

/// <summary>
/// Makes the pens and the stable agree when one of their records was lost or is older than the other. Afterwards no pen is
/// blocked for good, and no horse is busy or young unless a pen names it.
/// </summary>
internal static class BreedingMender
{
    /// <summary>Whether the record of the pens has changed.</summary>
    public static bool Mend(BreedingSaveData data, IStableService stable, Log log)
    {
        data.BreedingSpots ??= new();
        var hasChanged = false;
        foreach (var id in data.BreedingSpots.Keys.ToArray())
        {
            var spot = data.BreedingSpots[id] ??= new();
            spot.UniqueID = id;
            if (!Mend(spot, stable)) continue;
            log.Warning($"The breeding spot {id} named horses that do not belong there any more.");
            hasChanged = true;
        }
        foreach (var horse in stable.GetAllHorses()) Mend(horse, data.BreedingSpots.Values, stable);
        return hasChanged;
    }

    private static bool Mend(BreedingSpotSaveData spot, IStableService stable)
    {
        var before = (spot.FirstParentHorseID, spot.SecondParentHorseID, spot.ChildHorseID);
        var stage = stable.GetHorseOrDefault(spot.ChildHorseID)?.Personal.GrownStage;
        var areBothThere = stable.ContainsHorse(spot.FirstParentHorseID) && stable.ContainsHorse(spot.SecondParentHorseID);
        var areNeeded = spot.ChildHorseID == null || stage <= GrownStage.Child;
        if (!areBothThere || !areNeeded) spot.FirstParentHorseID = spot.SecondParentHorseID = null;
        if (stage is null or >= GrownStage.Adult) spot.ChildHorseID = null;
        return before != (spot.FirstParentHorseID, spot.SecondParentHorseID, spot.ChildHorseID);
    }

    private static void Mend(HorseSaveData horse, IEnumerable<BreedingSpotSaveData> spots, IStableService stable)
    {
        var id = horse.UniqueID;
        if (horse.Personal.ActivityStatus == ActivityStatus.Breeding && !spots.Any(spot => spot.HasParent(id)))
            stable.ChangeHorseActivity(id, ActivityStatus.Stable);
        if (horse.Personal.GrownStage < GrownStage.Adult && spots.All(spot => spot.ChildHorseID != id))
            stable.GrowUpHorse(id, GrownStage.Adult);
    }
}
