/*
 * Supplies one number, repeated in all four components, for the base's SetProperty.
 */
namespace GameCore.Helpers;

internal sealed class FloatPropertyBlockSetter : PropertyBlockSetter
{
    public float Value { get; init; }

    protected override Vector4 Value4 => new(Value);
}
