/*
 * Passes the three texture pools around together as one value.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed record HorseTexturePoolContainer(
    HorsePatternTexturePool PatternTexturePool, HorseTexturePool TexturePool, HorseNoiseTexturePool NoiseTexturePool);
