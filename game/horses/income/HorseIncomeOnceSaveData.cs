/*
 * Remembers that the welcome gift was given; a new record says no.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseIncomeOnceSaveData")]
public sealed class HorseIncomeOnceSaveData : RootSaveData
{
    public bool IsIncomeApplied;
}
