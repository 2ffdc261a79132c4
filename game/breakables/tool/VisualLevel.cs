namespace GameModules.BreakableSystem;

/// <summary>How the tool looks and lies in the hand at one level. Level -1 is the boosted tool.</summary>
public sealed record VisualLevel
{
    public int Level { get; init; } = 1;
    public Sprite? Icon { get; init; }
    public Mesh? Mesh { get; init; }
    public SpawnOffsets? SpawnAttackOffsets { get; init; }
    public SpawnOffsets? SpawnBeltOffsets { get; init; }
    public IReadOnlyList<ToolVFX> Vfxs { get; init; } = [];
}
