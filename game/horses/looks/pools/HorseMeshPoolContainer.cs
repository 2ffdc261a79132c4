/*
 * Hands HorseMeshDefinition the pool that turns stored ids into saddles.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed record HorseMeshPoolContainer(SaddlePool SaddlePool);
