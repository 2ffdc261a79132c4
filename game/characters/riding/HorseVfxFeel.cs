namespace GameCore.Gameplay.Riding;

/// <summary>A new horse does not just stand there: it pops up in a cloud of sparkles.</summary>
public sealed class HorseVfxFeel : Component
{
    private IPoolService _pool = null!;

    /// <param name="Vfx">An effect.</param>
    /// <param name="Offset">Where it plays, as seen from the horse.</param>
    public readonly record struct VfxEntry(Template? Vfx, Vector3 Offset);

    public VfxEntry[] Entries { get; init; } = [];
    public float ScaleDuration { get; init; } = 0.6f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;
    public float StartScale { get; init; } = 0.4f;

    [Inject]
    private void Construct(IPoolService pool) => _pool = pool;

    public void Apply(SceneObject? target)
    {
        if (!target.IsAlive() || Entries.Length == 0) return;
        foreach (var entry in Entries) // while the horse has its full size
            if (entry.Vfx != null) Run(Play(entry.Vfx, target.ToWorld(entry.Offset), target.Rotation));
        var size = target.LocalScale;
        target.LocalScale = new(StartScale);
        target.ScaleTo(size, ScaleDuration).With(ScaleEase);
    }

    private IEnumerator<Wait> Play(Template template, Vector3 position, Quaternion rotation)
    {
        var effect = _pool.Spawn<ParticleEmitter>(template, position, rotation);
        effect.Play();
        yield return Wait.RealSeconds(effect.Look.Duration + effect.Look.Lifetime.Y);
        if (effect.IsAlive()) _pool.Despawn(effect.Object);
    }
}
