namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>What every coat starts from, and how its material calls the values that a look writes.</summary>
public sealed class HorseMaterialTemplateData
{
    public Material MaterialGeneratorTemplate { get; init; } = new("Horse");

    /// <summary>21 names, in the order in which <see cref="HorseMaterialDefinition"/> writes them.</summary>
    public string[] MaterialProperties { get; init; } =
    [
        "_PatternTex",
        "_Coat1Tex",
        "_Coat1Alpha",
        "_Coat1RimColor",
        "_Coat1RimPower",
        "_Coat2Tex",
        "_Coat2Alpha",
        "_Coat2RimColor",
        "_Coat2RimPower",
        "_Noise1Tex",
        "_Noise1Color",
        "_Noise1Power",
        "_Noise2Tex",
        "_Noise2Color",
        "_Noise2Power",
        "_Noise1SubTex",
        "_Noise1SubTiling",
        "_Noise1SubScroll",
        "_Noise2SubTex",
        "_Noise2SubTiling",
        "_Noise2SubScroll",
    ];

    public string MaterialInstanceName { get; init; } = "Horse Material Instance";
}
