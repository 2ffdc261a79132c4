/*
 * Stores an alpha and the colour and power of a rim, which Set copies from another record.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

[StoredAs("GameCore.Gameplay.AI.Visual.Core.HorseTextureProperty")]
public class HorseTextureProperty : IHorseProperty<HorseTextureProperty>
{
    public float Alpha = 1;
    public SerializableColor RimColor = new() { r = 1, g = 1, b = 1, a = 1 };
    /// <summary>
    /// Starts at 0, whereas alpha and the colour start at 1.
    /// </summary>
    public float RimPower;

    public void Set(HorseTextureProperty other)
    {
        Alpha = other.Alpha;
        RimColor = other.RimColor;
        RimPower = other.RimPower;
    }
}
