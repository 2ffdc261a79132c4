namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>A look made by an author.</summary>
public sealed class HorseStyleData
{
    public string UniqueID { get; init; } = "";
    public HorseMaterialDefinition MaterialDefinition { get; init; } = new();
    public HorseMeshDefinition MeshDefinition { get; init; } = new();
    public HorseAccessoryDefinition AccessoryDefinition { get; init; } = new();
    public HorseVFXDefinition VFXDefinition { get; init; } = new();
}
