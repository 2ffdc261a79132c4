namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>The colours of a coat, with mane, hooves, muzzle and eyes.</summary>
public sealed class HorseTextureAsset : BaseHorseTextureAsset;
