namespace KestrumTemplates.RvPlacements;

/// <summary>Clears its effect a while after it was switched on.</summary>
internal sealed class ParticlesAutoDestroy : Component
{
    private Tween _destroyTween;

    public float DestroyDelay { get; init; }

    public void Destroy() => Object.Get<ParticleEmitter>().Clear();

    protected override void OnEnabled()
    {
        _destroyTween.Stop();
        _destroyTween = World.Tweens.Call(DestroyDelay, Destroy).InRealTime().TiedTo(Object);
    }
}
