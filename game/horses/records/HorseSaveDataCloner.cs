/*
 * Builds a second HorseSaveData from a first. Plain values are assigned one by one, stats are made
 * anew, and coat, mesh, accessories and effects go through the Transfer method of their
 * definitions. A field added to the personal, rarity, stat or time record must be added here too,
 * or the copy keeps its default.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>Copies a horse, down to its last number, so that a change can be shown before it is made.</summary>
internal static class HorseSaveDataCloner
{
    [return: NotNullIfNotNull(nameof(horse))]
    public static HorseSaveData? Clone(HorseSaveData? horse)
    {
        if (horse == null) return null;
        // The nested braces create no parts: they fill those that the new HorseSaveData has
        // already made.
        var copy = new HorseSaveData
        {
            UniqueID = horse.UniqueID,
            Personal =
            {
                Name = horse.Personal.Name,
                HorseType = horse.Personal.HorseType,
                GrownStage = horse.Personal.GrownStage,
                ActivityStatus = horse.Personal.ActivityStatus,
            },
            Rarity =
            {
                Level = horse.Rarity.Level,
                TotalExperience = horse.Rarity.TotalExperience,
                Rarity = horse.Rarity.Rarity,
                Stars = horse.Rarity.Stars,
            },
            Stat = { CurrencyType = horse.Stat.CurrencyType },
            Time = { LastIncomeTime = horse.Time.LastIncomeTime },
        };
        // HorseStat is a class, so sharing it would let a change to the copy reach the real horse.
        foreach (var (type, stat) in horse.Stat.Stats)
            copy.Stat.Stats.Add(type, new HorseStat { StatType = stat.StatType, ValueType = stat.ValueType, Value = stat.Value });
        // Strings cannot change, so a new list of the same ids is enough.
        copy.Stat.Modifiers.AddRange(horse.Stat.Modifiers);
        HorseMaterialDefinition.Transfer(horse.Material, copy.Material);
        HorseMeshDefinition.Transfer(horse.Mesh, copy.Mesh);
        HorseAccessoryDefinition.Transfer(horse.Accessory, copy.Accessory);
        HorseVFXDefinition.Transfer(horse.VFX, copy.VFX);
        return copy;
    }
}
