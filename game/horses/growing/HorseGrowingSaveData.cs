namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseGrowingSaveData")]
public class HorseGrowingSaveData
{
    public string? HorseUniqueID;
    public string? GrowRuleUniqueID;
}
