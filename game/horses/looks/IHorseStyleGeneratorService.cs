namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Turns an authored or a stored look into one that a horse can wear. Where no template is given, the usual one counts.</summary>
public interface IHorseStyleGeneratorService
{
    HorseVisualStyle GenerateStyleFrom(HorseStyleData look);
    HorseVisualStyle GenerateStyleFrom(HorseMaterialTemplateData template, HorseStyleData look);
    HorseVisualStyle GenerateStyleFrom(HorseSaveData horse);
    HorseVisualStyle GenerateStyleFrom(HorseMaterialTemplateData template, HorseSaveData horse);
    HorseVisualStyle GenerateStyleFrom(HorseStyleGenerationParams look);
    HorseVisualStyle GenerateStyleFrom(HorseMaterialTemplateData template, HorseStyleGenerationParams look);

    Material GenerateMaterial(HorseMaterialDefinition coat);
    Material GenerateMaterial(HorseMaterialTemplateData template, HorseMaterialDefinition coat);

    /// <summary>Rewrites a look and its material, for screens that show one horse after the other.</summary>
    HorseVisualStyle ChangeVisualStyle(HorseVisualStyle style, HorseStyleData look);
    HorseVisualStyle ChangeVisualStyle(HorseMaterialTemplateData template, HorseVisualStyle style, HorseStyleData look);
    HorseVisualStyle ChangeVisualStyle(HorseVisualStyle style, HorseSaveData horse);
    HorseVisualStyle ChangeVisualStyle(HorseMaterialTemplateData template, HorseVisualStyle style, HorseSaveData horse);
    HorseVisualStyle ChangeVisualStyle(HorseVisualStyle style, HorseStyleGenerationParams look);
    HorseVisualStyle ChangeVisualStyle(HorseMaterialTemplateData template, HorseVisualStyle style, HorseStyleGenerationParams look);

    void SetMaterialProperties(Material material, string[] names, HorseMaterialDefinition coat);
}
