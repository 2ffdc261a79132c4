/*
 * Ties one growing horse to the rule that times its stages.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseGrowingSaveData")]
internal class HorseGrowingSaveData
{
    public string? HorseUniqueID;
    public string? GrowRuleUniqueID;
}
