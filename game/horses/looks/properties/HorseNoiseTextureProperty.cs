/*
 * Stores the colour and power of a noise, white and 1 until Set copies others.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

[StoredAs("GameCore.Gameplay.AI.Visual.Core.HorseNoiseTextureProperty")]
public class HorseNoiseTextureProperty : IHorseProperty<HorseNoiseTextureProperty>
{
    public SerializableColor NoiseColor = new() { r = 1, g = 1, b = 1, a = 1 };
    public float NoisePower = 1;

    /// <summary>
    /// A field left out here would keep its old value.
    /// </summary>
    public void Set(HorseNoiseTextureProperty other)
    {
        NoiseColor = other.NoiseColor;
        NoisePower = other.NoisePower;
    }
}
