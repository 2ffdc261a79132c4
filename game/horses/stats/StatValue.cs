/*
 * Holds a constant or a range, and Mode decides which of the two is read. Fixed and Between fill
 * one and leave the other at zero.
 */
namespace GameCore.Gameplay.Breeding;

/// <summary>A stat as authored: one value, or a range from which each horse draws its own.</summary>
public readonly record struct StatValue(ValueMode Mode, StatValueType ValueType, float Constant, Vector2 ConstantsRange)
{
    public static StatValue Fixed(float value, StatValueType type = StatValueType.Flat) => new(ValueMode.Constant, type, value, default);

    public static StatValue Between(float low, float high, StatValueType type = StatValueType.Flat) =>
        new(ValueMode.ConstantsRange, type, 0, new(low, high));

    public bool IsConstantMode => Mode == ValueMode.Constant;

    /// <summary>
    /// The ends may stand in either order: (8, 3) gives 3 here and 8 as Highest.
    /// </summary>
    public float Lowest => IsConstantMode ? Constant : MathF.Min(ConstantsRange.X, ConstantsRange.Y);

    public float Highest => IsConstantMode ? Constant : MathF.Max(ConstantsRange.X, ConstantsRange.Y);

    /// <summary>
    /// A range from 2 to 6 gives 3 when the random number is 0.25.
    /// </summary>
    public float Draw(Random chance) => IsConstantMode ? Constant : float.Lerp(ConstantsRange.X, ConstantsRange.Y, chance.NextSingle());
}
