namespace GameCore.Gameplay.Breeding;

/// <summary>What a horse was born with, before its levels add to it.</summary>
[StoredAs("GameCore.Gameplay.Breeding.HorseStat")]
public class HorseStat
{
    public StatType StatType;
    public StatValueType ValueType;
    public float Value;
}
