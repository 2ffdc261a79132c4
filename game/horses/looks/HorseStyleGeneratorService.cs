/*
 * Builds looks that a horse can wear, or rewrites existing ones, from authored data, saved data or
 * ready parts. The overloads narrow down to the ones that take a template and
 * HorseStyleGenerationParams: PartsOf brings either source into that form, config.MaterialTemplate
 * stands in where no template is passed, and Dress copies everything but the material. Generating
 * makes a new material, while changing writes into the one that the style already has.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseStyleGeneratorService(HorseStyleGeneratorConfig config) : IHorseStyleGeneratorService
{
    public HorseVisualStyle GenerateStyleFrom(HorseStyleData look) => GenerateStyleFrom(config.MaterialTemplate, look);

    public HorseVisualStyle GenerateStyleFrom(HorseMaterialTemplateData template, HorseStyleData look) => GenerateStyleFrom(template, PartsOf(look));

    public HorseVisualStyle GenerateStyleFrom(HorseSaveData horse) => GenerateStyleFrom(config.MaterialTemplate, horse);

    public HorseVisualStyle GenerateStyleFrom(HorseMaterialTemplateData template, HorseSaveData horse) => GenerateStyleFrom(template, PartsOf(horse));

    public HorseVisualStyle GenerateStyleFrom(HorseStyleGenerationParams look) => GenerateStyleFrom(config.MaterialTemplate, look);

    public HorseVisualStyle GenerateStyleFrom(HorseMaterialTemplateData template, HorseStyleGenerationParams look) =>
        Dress(new HorseVisualStyle { BodyMaterial = GenerateMaterial(template, look.MaterialDefinition) }, look);

    public Material GenerateMaterial(HorseMaterialDefinition coat) => GenerateMaterial(config.MaterialTemplate, coat);

    public Material GenerateMaterial(HorseMaterialTemplateData template, HorseMaterialDefinition coat)
    {
        // Each call makes a material of its own, so repainting one horse later through
        // ChangeVisualStyle leaves other horses with the same coat as they are.
        var material = new Material(template.MaterialGeneratorTemplate, template.MaterialInstanceName);
        SetMaterialProperties(material, template.MaterialProperties, coat);
        return material;
    }

    public HorseVisualStyle ChangeVisualStyle(HorseVisualStyle style, HorseStyleData look) => ChangeVisualStyle(config.MaterialTemplate, style, look);

    public HorseVisualStyle ChangeVisualStyle(HorseMaterialTemplateData template, HorseVisualStyle style, HorseStyleData look) =>
        ChangeVisualStyle(template, style, PartsOf(look));

    public HorseVisualStyle ChangeVisualStyle(HorseVisualStyle style, HorseSaveData horse) => ChangeVisualStyle(config.MaterialTemplate, style, horse);

    public HorseVisualStyle ChangeVisualStyle(HorseMaterialTemplateData template, HorseVisualStyle style, HorseSaveData horse) =>
        ChangeVisualStyle(template, style, PartsOf(horse));

    public HorseVisualStyle ChangeVisualStyle(HorseVisualStyle style, HorseStyleGenerationParams look) =>
        ChangeVisualStyle(config.MaterialTemplate, style, look);

    public HorseVisualStyle ChangeVisualStyle(HorseMaterialTemplateData template, HorseVisualStyle style, HorseStyleGenerationParams look)
    {
        // A style without a material stays without one, and only its other parts change. Otherwise
        // the same Material object is repainted, so whatever already shows it changes too.
        if (style.BodyMaterial != null) SetMaterialProperties(style.BodyMaterial, template.MaterialProperties, look.MaterialDefinition);
        return Dress(style, look);
    }

    public void SetMaterialProperties(Material material, string[] names, HorseMaterialDefinition coat) =>
        HorseMaterialDefinition.Transfer(coat, material, names);

    /// <summary>
    /// Overwrites the style that it is given and returns that same object, so callers hold no
    /// second copy.
    /// </summary>
    private static HorseVisualStyle Dress(HorseVisualStyle style, HorseStyleGenerationParams look)
    {
        style.Character = look.MaterialDefinition.Character;
        style.MeshReference = look.MeshDefinition.MeshReference;
        // The style takes over the list itself, not a copy of it: adding or clearing in one place
        // shows in the other.
        style.AccessoryReferences = look.AccessoryDefinition.AccessoryReferences;
        style.VFXReferences = look.VFXDefinition.VFXReferences;
        return style;
    }

    private static HorseStyleGenerationParams PartsOf(HorseStyleData look) =>
        new(look.MaterialDefinition, look.MeshDefinition, look.AccessoryDefinition, look.VFXDefinition);

    /// <summary>
    /// Starts from empty definitions because the transfers fill their target in place, looking ids
    /// up in the config's pools. New ones on each call keep the lists of an earlier style from
    /// being cleared by the next horse.
    /// </summary>
    private HorseStyleGenerationParams PartsOf(HorseSaveData horse)
    {
        var look = new HorseStyleGenerationParams(new(), new(), new(), new());
        HorseMaterialDefinition.Transfer(horse.Material, look.MaterialDefinition, config.TexturePoolContainer);
        HorseMeshDefinition.Transfer(horse.Mesh, look.MeshDefinition, config.MeshPoolContainer);
        HorseAccessoryDefinition.Transfer(horse.Accessory, look.AccessoryDefinition, config.HorseAccessoriesPool);
        HorseVFXDefinition.Transfer(horse.VFX, look.VFXDefinition, config.VFXsPool);
        return look;
    }
}
