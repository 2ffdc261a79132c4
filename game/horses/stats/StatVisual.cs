/*
 * Pairs the name of a stat with an icon that may be missing.
 */
namespace GameCore.Gameplay.Breeding;

public sealed record StatVisual(Sprite? Icon, string Name = "");
