namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>
/// A look that can be put on a horse. The material is its own; everything else belongs to whoever authored or stored the
/// look and is only read.
/// </summary>
public sealed class HorseVisualStyle
{
    public Material? BodyMaterial { get; set; }

    /// <summary>What else sets the horse apart, from 0 to 1: its build and its ways.</summary>
    public float Character { get; set; }
    public HorseMeshReference MeshReference { get; set; } = new();
    public List<HorseAccessoryReference> AccessoryReferences { get; set; } = [];
    public List<HorseVFXReference> VFXReferences { get; set; } = [];
}
