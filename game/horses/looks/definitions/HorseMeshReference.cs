/*
 * Holds the live saddle, or null, that HorseMeshDefinition reads and replaces.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseMeshReference
{
    public SaddleAsset? SaddleAsset { get; set; }
}
