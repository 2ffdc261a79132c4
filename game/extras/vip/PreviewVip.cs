namespace KestrumTemplates.RvPlacements;

/// <summary>The famous guest in her window. When her last chance is let pass, she walks out of it before it closes.</summary>
public sealed class PreviewVip : Component
{
    private const float EffectSeconds = 3, SpawnPointSeconds = 0.15f;

    private VipContainer _vipContainer = null!;

    public required PreviewAnimatorListener AnimatorListener { get; init; }
    public required Animator Animator { get; init; }
    public required PreviewItem PreviewItem { get; init; }

    /// <summary>Her way out.</summary>
    public required LoopMoveAnimation LoopMoveAnimation { get; init; }

    /// <summary>Bursts at each of the points, which are then gone.</summary>
    public required Template ParticleSystem { get; init; }

    public IReadOnlyList<SceneObject> SpawnPoints { get; init; } = [];

    /// <summary>Plays until then.</summary>
    public ParticleEmitter? ParticleMoney { get; init; }

    [Inject]
    private void Construct(VipContainer vipContainer) => _vipContainer = vipContainer;

    protected override void OnCreated()
    {
        AnimatorListener.OnActivateEvent += PlayEffects;
        PreviewItem.OnCloseEvent += CheckLeave;
    }

    protected override void OnDestroyed() => PreviewItem.OnCloseEvent -= CheckLeave;

    /// <summary>They are no pooled ones, since they end with the preview.</summary>
    private void PlayEffects()
    {
        foreach (var point in SpawnPoints.Where(static point => point.IsAlive()))
        {
            DestroyAfter(ParticleSystem.Copy(Object.Container, Object, Object.ToLocal(point.Position)), EffectSeconds);
            DestroyAfter(point, SpawnPointSeconds);
        }
        ParticleMoney?.Stop();
    }

    private void DestroyAfter(SceneObject one, float seconds) => World.Tweens.Call(seconds, one.Destroy).TiedTo(one);

    private void CheckLeave(Action onComplete)
    {
        if (_vipContainer.VipState != VipState.TimeComplete)
        {
            onComplete();
            return;
        }
        Animator.Object.Yaw = Angles.YawOf(LoopMoveAnimation.Offset);
        Animator.SetTrigger(Cues.Leave);
        LoopMoveAnimation.PlayAnimation(onComplete);
    }
}
