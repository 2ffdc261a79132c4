namespace GameCore.Gameplay.Breeding;

/// <summary>All that makes a new horse. The stable keeps these very objects.</summary>
public sealed record HorseParams(
    HorsePersonalSaveData Personal,
    HorseRaritySaveData Rarity,
    HorseStatSaveData Stat,
    HorseMaterialSaveData Material,
    HorseMeshSaveData Mesh,
    HorseAccessorySaveData Accessory,
    HorseVFXSaveData VFX,
    HorseTimeSaveData Time);
