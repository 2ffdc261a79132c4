namespace Engine;

/// <summary>
/// What a material holds. Two coats are mixed by a pattern, each with light along its edge; two noises lie over them, each
/// with a second picture that can drift across it. The last value says how often all of them repeat across the mesh, and
/// where they begin. By name, each has a leading underscore.
/// </summary>
public enum MaterialValue
{
    PatternTex, Coat1Tex, Coat1Alpha, Coat1RimColor, Coat1RimPower, Coat2Tex, Coat2Alpha, Coat2RimColor, Coat2RimPower,
    Noise1Tex, Noise1Color, Noise1Power, Noise2Tex, Noise2Color, Noise2Power,
    Noise1SubTex, Noise1SubTiling, Noise1SubScroll, Noise2SubTex, Noise2SubTiling, Noise2SubScroll, MainTex_ST,
}
