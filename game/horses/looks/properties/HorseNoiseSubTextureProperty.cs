namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>A picture that moves over an effect. Without tiling it is switched off.</summary>
[StoredAs("GameCore.Gameplay.AI.Visual.Core.HorseNoiseSubTextureProperty")]
public class HorseNoiseSubTextureProperty : IHorseProperty<HorseNoiseSubTextureProperty>
{
    public SerializableVector2 Tiling;
    public SerializableVector2 ScrollingUV;

    public void Set(HorseNoiseSubTextureProperty other)
    {
        Tiling = other.Tiling;
        ScrollingUV = other.ScrollingUV;
    }
}
