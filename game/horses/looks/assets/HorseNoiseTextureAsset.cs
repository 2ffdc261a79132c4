namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Where an effect lies over the coat, such as dapples.</summary>
public sealed class HorseNoiseTextureAsset : BaseHorseTextureAsset;
