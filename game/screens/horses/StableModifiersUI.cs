namespace GameCore.UI;

/// <summary>The traits of one horse, the least rare first.</summary>
public sealed class StableModifiersUI : Component
{
    private readonly List<ModifierUI> _modifiers = [];
    private IPoolService _poolService = null!;
    private IStatService _statService = null!;

    public required SceneObject Container { get; init; }
    public required Template ModifierUITemplate { get; init; }

    /// <summary>The rarities that bring a trait.</summary>
    public HorseRarityData[] Placeholders { get; init; } = [];

    public IReadOnlyList<ModifierUI> Modifiers => _modifiers;

    /// <summary>For a horse that is not born yet: a locked line for each trait that it may get.</summary>
    public void CreateModifiers()
    {
        DestroyModifiers();
        foreach (var rarity in Placeholders.OrderBy(rarity => rarity.Rarity)) AddRow().Setup(rarity, "", isLocked: true);
    }

    /// <summary>Traits that the game does not know get no line.</summary>
    public void CreateModifiers(Rarity rarity, IEnumerable<string> ids)
    {
        DestroyModifiers();
        var known = ids.Select(_statService.GetModifierOrDefault).OfType<StatModifierData>();
        foreach (var modifier in known.OrderBy(modifier => modifier.Rarity.Rarity)) AddRow().Setup(modifier, isLocked: rarity < modifier.Rarity.Rarity);
    }

    public void DestroyModifiers()
    {
        foreach (var row in _modifiers)
            if (row.IsAlive()) _poolService.Despawn(row);
        _modifiers.Clear();
    }

    [Inject]
    private void Construct(IPoolService poolService, IStatService statService)
    {
        _poolService = poolService;
        _statService = statService;
    }

    private ModifierUI AddRow()
    {
        _modifiers.Add(_poolService.Spawn<ModifierUI>(ModifierUITemplate, Container));
        return _modifiers[^1];
    }
}
