/*
 * Works out damage and looks from the player's level, a possible override and the bonuses added by
 * others. GetLevel is the level shown and may be -1, while GetEffectiveLevel is the one used for
 * damage. Initialize has to run before level-ups are passed on through OnToolChanged.
 */
namespace GameModules.BreakableSystem;

internal sealed class ToolService(World world, IPlayerLevelService levels, DemolitionToolConfig config, DemolitionToolVisualConfig visuals) : IToolService
{
    private readonly List<float> _damageMultipliers = [];
    private int? _overrideLevel;

    public event Action<int>? OnToolChanged;

    public void Initialize() => levels.OnLevelUp += LevelChanged;

    public BreakableToolDamageType TryGetDamage(out int damage)
    {
        var level = GetEffectiveLevel();
        // The roll lies from 0 to just below 100, so a chance of 100 is always enough.
        var isCritical = CriticalChance(level) >= world.Chance.NextSingle() * 100;
        var multiplier = 1f;
        // Bonuses add up and do not multiply: 0.5 and 0.25 give 1.75, which turns a damage of 14
        // into 24.5, rounded to 24.
        foreach (var bonus in _damageMultipliers) multiplier += bonus;
        damage = Nearest(multiplier * (isCritical ? CriticalDamage(level) : GetClearDamage(level)));
        return isCritical ? BreakableToolDamageType.Critical : BreakableToolDamageType.Base;
    }

    /// <summary>
    /// With a base of 10 and a factor of 2, level 3 does 10 + 2 * 2 = 14.
    /// </summary>
    public int GetClearDamage(int level) => Nearest(config.BaseDamage + config.ScaleFactor * (level - 1));

    public void AddDamageMultiplier(float value)
    {
        if (value > 0) _damageMultipliers.Add(value);
    }

    /// <summary>
    /// Takes out one entry of exactly this value, so equal bonuses from others remain; false if
    /// there is none.
    /// </summary>
    public bool RemoveDamageMultiplier(float value) => _damageMultipliers.Remove(value);

    public void Override(int level)
    {
        _overrideLevel = level;
        OnToolChanged?.Invoke(level);
    }

    public void Revert()
    {
        _overrideLevel = null;
        OnToolChanged?.Invoke(GetLevel());
    }

    public int GetLevel() => _overrideLevel ?? levels.GetLevel();

    /// <summary>
    /// An override of 0 or more counts for damage too; a negative one only changes the looks, and
    /// the player's own level decides.
    /// </summary>
    public int GetEffectiveLevel() => GetLevel() is >= 0 and var level ? level : levels.GetLevel();

    public Sprite? GetIcon() => visuals.Of(GetLevel())?.Icon;

    public Mesh? GetVisual() => visuals.Of(GetLevel())?.Mesh;

    public SpawnOffsets? GetOffsets() => visuals.Of(GetLevel())?.SpawnAttackOffsets;

    public SpawnOffsets? GetBeltOffsets() => visuals.Of(GetLevel())?.SpawnBeltOffsets;

    public IReadOnlyList<ToolVFX> GetVFXs() => visuals.Of(GetLevel())?.Vfxs ?? [];

    private void LevelChanged(int level)
    {
        // Silent during an override, as the shown tool stays the same; Revert then reports the
        // level reached meanwhile.
        if (_overrideLevel == null) OnToolChanged?.Invoke(level);
    }

    private float CriticalChance(int level) =>
        Clamp(config.BaseCriticalChance + config.CriticalChanceScaleFactor * Doublings(level), 0, config.CriticalChanceMaxLimit);

    /// <summary>
    /// At 150 percent a plain hit of 14 becomes 21.
    /// </summary>
    private int CriticalDamage(int level) =>
        Nearest(Clamp(
            config.BaseCriticalIncrease + config.CriticalIncreaseScaleFactor * Doublings(level),
            100,
            config.CriticalIncreaseMaxLimit) * GetClearDamage(level) / 100);

    /// <summary>
    /// Level 1 gives 0, level 2 gives 1 and level 8 gives 3, so each further step needs twice the
    /// level.
    /// </summary>
    private static float Doublings(int level) => (float)Math.Log2(level);

    /// <summary>
    /// Halves go to the even neighbour: 24.5 becomes 24 and 25.5 becomes 26.
    /// </summary>
    private static int Nearest(float value) => (int)MathF.Round(value);

    /// <summary>The lower bound counts, even if the upper one is below it: no critical hit is weaker than a plain one.</summary>
    private static float Clamp(float value, float least, float most) => value < least ? least : value > most ? most : value;
}
