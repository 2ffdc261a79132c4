/*
 * Pairs an effect template with spawn offsets, which may be null.
 */
namespace GameModules.BreakableSystem;

public sealed record ToolVFX(Template VFXPrefab, SpawnOffsets? Offset = null);
