/*
 * Stores what a horse earns in, its stats by type and the ids of its modifiers.
 */
namespace GameCore.Gameplay.Breeding;

[StoredAs("GameCore.Gameplay.Breeding.HorseStatSaveData")]
public class HorseStatSaveData
{
    public CurrencyType CurrencyType = CurrencyType.Money;
    public SerializableDictionary<StatType, HorseStat> Stats = new();
    public List<string> Modifiers = new();
}
