namespace GameModules.BreakableSystem;

/// <summary>What the player's tool looks like and how hard it hits. It grows with the player's level.</summary>
public interface IToolService
{
    /// <summary>With the new tool level.</summary>
    event Action<int>? OnToolChanged;

    void Initialize();

    /// <summary>The damage of one swing, which chance may make a critical one.</summary>
    BreakableToolDamageType TryGetDamage(out int damage);

    /// <summary>What a plain hit of that level does.</summary>
    int GetClearDamage(int level);

    /// <summary>0.5 is half as much again. Several add up.</summary>
    void AddDamageMultiplier(float value);

    bool RemoveDamageMultiplier(float value);

    /// <summary>Shows the tool of another level. -1 is the boosted one.</summary>
    void Override(int level);

    void Revert();

    int GetLevel();

    /// <summary>The level that counts for damage and for what can be broken.</summary>
    int GetEffectiveLevel();

    Sprite? GetIcon();

    Mesh? GetVisual();

    /// <summary>How the tool lies in the hand; nothing when it just hangs there.</summary>
    SpawnOffsets? GetOffsets();

    /// <summary>How it is carried between the swings.</summary>
    SpawnOffsets? GetBeltOffsets();

    IReadOnlyList<ToolVFX> GetVFXs();
}
