namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Where the second coat shows through the first.</summary>
public sealed class HorsePatternTextureAsset : BaseHorseTextureAsset
{
    /// <summary>The coat that covers more of the horse, which its saddle has to suit.</summary>
    public TextureName MainTexture { get; init; }
}
