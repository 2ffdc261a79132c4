namespace GameCore.UI;

/// <param name="Value">What the horse would have.</param>
/// <param name="AddValue">How much more that is than it was born with.</param>
/// <param name="ValueType">Whether both are percentages.</param>
public readonly record struct NewHorseStatViewData(float Value, float AddValue, StatValueType ValueType);
