/*
 * Plays the shake, sounds, effects, modules and floating UI of a breakable item. A blow comes in
 * through TakeBlow; the damage that follows it then shows the health bar and the number, and an
 * item that breaks hides its UI and shuts its modules down. The UI is taken from the pool when
 * first needed, shared by later blows, and given back once it reports that it is hidden.
 */
namespace GameModules.BreakableSystem;

// What a blow looks and sounds like.
public sealed partial class BreakableItem
{
    private const float EffectSeconds = 2, RestoreSeconds = 0.45f;

    private readonly List<IModule> _activeModules = [];
    private Tween _shake;
    private BreakableItemUI? _ui;
    private int _nextHitSound;

    public HighlightPlayer? Highlighter { get; init; }

    /// <summary>What trembles and grows: the part that holds the meshes.</summary>
    public required SceneObject ShakePivot { get; init; }

    public float ShakeDuration { get; init; } = 1;

    /// <summary>Degrees about each axis.</summary>
    public Vector3 ShakeStrength { get; init; } = new(3);

    public int ShakeVibrato { get; init; } = 5;
    public float ShakeRandomness { get; init; } = 35;

    /// <summary>How far its meshes move upward when it falls; below zero they sink.</summary>
    public float FallOffsetY { get; init; } = -1;

    public float FallDelay { get; init; }
    public float FallDuration { get; init; } = 0.5f;
    public Easing FallEase { get; init; } = Ease.InQuad;

    /// <summary>Parts of its look that come and go with its health.</summary>
    public IReadOnlyList<ComponentModule> Modules { get; init; } = [];

    /// <summary>An object with a <see cref="BreakableItemUI"/>, taken from the pool while there is something to tell.</summary>
    public Template? UITemplate { get; init; }

    public Template? DamageTextTemplate { get; init; }
    public Template? CriticalDamageTextTemplate { get; init; }

    /// <summary>How high above its origin words and numbers appear: the rider's hat is not to hide them.</summary>
    public float UIHeight { get; init; } = 2.1f;

    public void PlayShake(float duration, Vector3 strength, int vibrato, float randomness)
    {
        _shake.Finish(); // from rest each time, or it would lean more and more
        _shake = ShakePivot.ShakeTurn(strength, duration, vibrato, randomness);
    }

    /// <summary>
    /// Moves only the pivot, relative to where it is, so the item's own position stays. The
    /// callback comes after delay and duration together, 0.5 seconds by default.
    /// </summary>
    public void PlayFallAnimation(Action? onComplete = null)
    {
        var fall = ShakePivot.MoveTo(Vector3.UnitY * FallOffsetY, FallDuration).Relative().After(FallDelay).With(FallEase);
        if (onComplete != null) fall.OnComplete(onComplete);
    }

    /// <summary>
    /// Takes the first module of that type, and does nothing if there is none or it is already
    /// active, so Active is not called twice in a row.
    /// </summary>
    public void ActiveModule<T>() where T : IModule
    {
        if (Modules.OfType<T>().FirstOrDefault() is not { } module || _activeModules.Contains(module)) return;
        module.Active();
        _activeModules.Add(module);
    }

    public void InactiveModule<T>() where T : IModule
    {
        if (Modules.OfType<T>().FirstOrDefault() is not { } module) return;
        module.Inactive();
        _activeModules.Remove(module);
    }

    private void ActivateModules() => ActiveModule<BreakableItemDecalModule>();

    private void InactiveAllModules()
    {
        foreach (var module in _activeModules) module.Inactive();
        // If the list kept them, ActiveModule would take them for active and skip them when the
        // item is restored.
        _activeModules.Clear();
    }

    /// <summary>
    /// Only shows the blow and leaves health alone. Listeners of OnHit are told last, also of a
    /// blow that was too weak.
    /// </summary>
    private void TakeBlow(bool isSuccessful)
    {
        if (IsDestroyed) return;
        if (!isSuccessful) UI()?.ShowNeedLevel(Data.Level);
        if ((isSuccessful ? NextHitSound() : Data.FailHitSounds.GetRandom(World.LookChance)) is { } sound) _audioService.Play(sound, Object.Position, Object);
        SpawnVFX(Data.HitVFX);
        PlayShake(ShakeDuration, ShakeStrength, ShakeVibrato, ShakeRandomness);
        if (isSuccessful) Highlighter?.PlayHit();
        else Highlighter?.PlayFailHit();
        OnHit?.Invoke(this, isSuccessful);
    }

    private AudioData? NextHitSound()
    {
        // Has to come first, as an empty list has no sound to index and would make the remainder
        // below divide by zero.
        if (Data.HitSounds.Count == 0) return null;
        var sound = Data.HitSounds[_nextHitSound];
        // Wraps round: three sounds play as 0, 1, 2, 0.
        _nextHitSound = (_nextHitSound + 1) % Data.HitSounds.Count;
        return sound;
    }

    private void SpawnVFX(Template? effect)
    {
        if (effect != null) _poolService.SpawnAndDespawnInTime(effect, EffectSeconds, Center.Position, Quaternion.Identity);
    }

    /// <summary>
    /// The present scale is read as the goal before the start is set to zero, so it grows back to
    /// the size it had.
    /// </summary>
    private void PlayRestoreFeel() => ShakePivot.ScaleTo(ShakePivot.LocalScale, RestoreSeconds).With(Ease.OutBack).From(Vector3.Zero);

    /// <summary>
    /// Call it after the health is set: a blow of 30 on 100 runs the bar from 1 to 0.7.
    /// </summary>
    private void ShowProgressBar(float shareBefore) => UI()?.ShowHealth(shareBefore, CurrentHealthClamped);

    private void SpawnDamageText(int damage, BreakableToolDamageType damageType)
    {
        // A missing template means no number; a critical blow does not fall back on the plain one.
        var template = damageType == BreakableToolDamageType.Critical ? CriticalDamageTextTemplate : DamageTextTemplate;
        if (template != null) DamageText.Create(_poolService, damage, template, UIPoint).Play(_poolService);
    }

    private Vector3 UIPoint => Object.Position + Vector3.UnitY * UIHeight;

    private BreakableItemUI? UI()
    {
        // Without a template this stays null, which callers must allow for.
        if (_ui != null || UITemplate == null) return _ui;
        _ui = _poolService.Spawn<BreakableItemUI>(UITemplate, UIPoint, Quaternion.Identity);
        _ui.OnHidden += GiveUIBack;
        return _ui;
    }

    /// <summary>
    /// Only asks it to hide; GiveUIBack does the rest when OnHidden comes.
    /// </summary>
    private void HideUI() => _ui?.Hide();

    private void GiveUIBack()
    {
        if (_ui is not { } ui) return;
        // Must be undone before the pool takes it back, or a later user hiding the same object
        // would call this item too.
        ui.OnHidden -= GiveUIBack;
        _ui = null;
        _poolService.Despawn(ui);
    }
}
