/*
 * Bundles the material template and the asset pools with which HorseStyleGeneratorService turns
 * stored ids into pieces of a look, while Wardrobe takes its finery from a separate pool.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseStyleGeneratorConfig
{
    public HorseMaterialTemplateData MaterialTemplate { get; init; } = new();
    public required HorseTexturePoolContainer TexturePoolContainer { get; init; }
    public required HorseMeshPoolContainer MeshPoolContainer { get; init; }
    public required HorseAccessoryPool HorseAccessoriesPool { get; init; }
    public required HorseVFXPool VFXsPool { get; init; }

    /// <summary>What places give horses to wear.</summary>
    public HorseAccessoryPool FineryPool { get; init; } = new(null);
}
