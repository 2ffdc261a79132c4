/*
 * Swings the axe and keeps its look in step with the tool service. The services must be injected
 * before Initialize, which shows the present look and then follows later changes until the axe is
 * destroyed. A swing gathers what the trigger reaches, keeps what can be broken at the effective
 * level, and deals the same damage to each item kept.
 */
namespace GameModules.BreakableSystem;

/// <summary>The rider's axe. One swing hits everything within reach that it is strong enough for.</summary>
public sealed class DemolitionTool : Component, IBreakableTool
{
    private readonly List<BreakableItem> _hit = [];
    private readonly List<SceneObject> _spawnedEffects = [];
    private IToolService _toolService = null!;
    private IPoolService _poolService = null!;

    public required BreakableItemTrigger BreakableItemTrigger { get; init; }
    public required View View { get; init; }

    /// <summary>Where its effects hang.</summary>
    public required SceneObject VfxRoot { get; init; }

    /// <summary>Only seen in the saddle.</summary>
    public required SceneObject LongHandle { get; init; }

    public SceneObject Transform => Object;

    public void Initialize()
    {
        ShowLevel(_toolService.GetLevel());
        _toolService.OnToolChanged += ShowLevel;
    }

    public void Lengthen(bool isLong)
    {
        // Puts the origin of the long handle where the axe's own was: with the handle at (0, -1,
        // 0) and no rotation, the axe rises by 1.
        if (isLong) Object.LocalPosition += Vector3.Transform(-LongHandle.LocalPosition, Object.LocalRotation);
        LongHandle.Active = isLong;
    }

    public bool TryHit(BreakableItem meant)
    {
        var reach = BreakableItemTrigger.DoTrigger();
        var type = _toolService.TryGetDamage(out var damage);
        _hit.Clear();
        foreach (var item in reach)
            if (item.IsInteractable && item.Level <= _toolService.GetEffectiveLevel()) _hit.Add(item);
        if (_hit.Count == 0)
        {
            if (meant.Level > _toolService.GetEffectiveLevel()) meant.FailHit(); // or else it is only out of reach by now
            return false;
        }
        foreach (var item in _hit)
        {
            // Comes before the damage: a destroyed item ignores the blow, so the last one would
            // have no sound or shake.
            item.Hit();
            item.DamageReceive(damage, type);
        }
        return true;
    }

    protected override void OnDestroyed() => _toolService.OnToolChanged -= ShowLevel;

    [Inject]
    private void Construct(IToolService toolService, IPoolService poolService)
    {
        _toolService = toolService;
        _poolService = poolService;
    }

    private void ShowLevel(int level)
    {
        // The service is asked for the look; the level passed in is not used.
        View.Mesh = _toolService.GetVisual();
        // Old effects go back to the pool first, or they would pile up with each change.
        foreach (var effect in _spawnedEffects) _poolService.Despawn(effect);
        _spawnedEffects.Clear();
        foreach (var effect in _toolService.GetVFXs())
        {
            var spawned = _poolService.Spawn(effect.VFXPrefab);
            if (effect.Offset is { } offset) spawned.SetToParentAndOffSet(VfxRoot, offset);
            else spawned.SetToParentAndReset(VfxRoot);
            _spawnedEffects.Add(spawned);
        }
    }
}
