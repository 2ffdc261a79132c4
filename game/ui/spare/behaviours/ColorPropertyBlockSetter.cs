/*
 * Supplies a colour as the value that the base's SetProperty writes.
 */
namespace GameCore.Helpers;

internal sealed class ColorPropertyBlockSetter : PropertyBlockSetter
{
    public Color Value { get; init; }

    protected override Vector4 Value4 => Value;
}
