namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Gives a horse the size and the proportions of its age.</summary>
public sealed class HorseGrowingController : Component
{
    /// <summary>The animator's value for how much of a foal's build the horse has, from 0 to 1.</summary>
    public const string Youth = "Youth";

    private const float ExtraLifetime = 2;

    private IPoolService _poolService = null!;
    private Tween _youthTween;

    public required HorseGrowingData GrowingData { get; init; }

    /// <summary>The pivot that age alone scales.</summary>
    public required SceneObject TargetGFX { get; init; }

    public required Animator Animator { get; init; }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    public void SetGrowingStage(GrownStage stage)
    {
        if (!TryBegin(stage, out var properties)) return;
        TargetGFX.ScaleTo(properties.Scale, GrowingData.ScaleDuration).With(GrowingData.ScaleEase);
        _youthTween = World.Tweens.To(Animator, static animator => new(animator.GetFloat(Youth)), static (animator, value) => animator.SetFloat(Youth, value.X),
            new(properties.Youth), GrowingData.ScaleDuration).With(GrowingData.ScaleEase);
        if (GrowingData.GrowingVFXTemplate is not { } template) return;
        var effect = _poolService.Spawn<ParticleEmitter>(template, TargetGFX.Position, Quaternion.Identity);
        effect.Play();
        _poolService.Despawn(effect.Object, effect.Look.Duration + effect.Look.Lifetime.Y + ExtraLifetime);
    }

    public void SetGrowingStageImmediately(GrownStage stage)
    {
        if (!TryBegin(stage, out var properties)) return;
        TargetGFX.LocalScale = properties.Scale;
        Animator.SetFloat(Youth, properties.Youth);
    }

    private bool TryBegin(GrownStage stage, out StageProperties properties)
    {
        if (!GrowingData.TryGetProperty(stage, out properties))
        {
            World.Log.Error($"Property for the {stage} hasn't found");
            return false;
        }
        TargetGFX.StopTweens();
        _youthTween.Stop();
        return true;
    }
}
