namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Where the second coat shows through the first.</summary>
public sealed class HorsePatternTextureAsset : BaseHorseTextureAsset
{
    /// <summary>The coat that covers more of the horse, which its saddle has to suit.</summary>
    public TextureName MainTexture { get; init; }

    /// <summary>The other one covers a good part of it, too. Otherwise it only shows in a few markings, or not at all.</summary>
    public bool IsPied { get; init; }
}
