namespace GameModules.BreakableSystem;

/// <summary>The tool that a boost lends, as its offer describes it. What the rider holds comes from the table of looks.</summary>
public sealed record OtherWeaponInfo
{
    public int Level { get; init; }
    public Mesh? Mesh { get; init; }
    public Sprite? Sprite { get; init; }
    public bool UseDamageMyLevel { get; init; }
    public SpawnOffsets SpawnOffset { get; init; } = new();

    /// <summary>A boost runs.</summary>
    public bool Activate { get; init; }
}
