/*
 * Looks up the scale for a stage in GrowingData and applies it to TargetGFX, either over time with
 * an optional effect or at once. Both ways go through TryBegin, which has to succeed before the
 * scale is touched.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

/// <summary>Gives a horse the size of its age. The figure takes its proportions from its size.</summary>
public sealed class HorseGrowingController : Component
{
    private const float ExtraLifetime = 2;

    private IPoolService _poolService = null!;

    public required HorseGrowingData GrowingData { get; init; }

    /// <summary>The pivot that age alone scales.</summary>
    public required SceneObject TargetGFX { get; init; }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    public void SetGrowingStage(GrownStage stage)
    {
        if (!TryBegin(stage, out var properties)) return;
        TargetGFX.ScaleTo(properties.Scale, GrowingData.ScaleDuration).With(GrowingData.ScaleEase);
        if (GrowingData.GrowingVFXTemplate is not { } template) return;
        var effect = _poolService.Spawn<ParticleEmitter>(template, TargetGFX.Position, Quaternion.Identity);
        effect.Play();
        // The effect goes back to the pool only after its particles have had time to fade: a
        // Duration of 1 and a Lifetime.Y of 3 make 6 seconds.
        _poolService.Despawn(effect.Object, effect.Look.Duration + effect.Look.Lifetime.Y + ExtraLifetime);
    }

    public void SetGrowingStageImmediately(GrownStage stage)
    {
        if (TryBegin(stage, out var properties)) TargetGFX.LocalScale = properties.Scale;
    }

    private bool TryBegin(GrownStage stage, out StageProperties properties)
    {
        if (!GrowingData.TryGetProperty(stage, out properties))
        {
            World.Log.Error($"Property for the {stage} hasn't found");
            return false;
        }
        // A scaling still under way would overwrite the new size. A stage without an entry returns
        // earlier and leaves it running.
        TargetGFX.StopTweens();
        return true;
    }
}
