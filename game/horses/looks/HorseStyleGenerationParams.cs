namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>All that one look consists of.</summary>
public readonly record struct HorseStyleGenerationParams(
    HorseMaterialDefinition MaterialDefinition,
    HorseMeshDefinition MeshDefinition,
    HorseAccessoryDefinition AccessoryDefinition,
    HorseVFXDefinition VFXDefinition);
