/*
 * Plays a purchase as one sequence: Target grows, shakes, sets off the external tweens, waits,
 * stretches along the chosen axes and is made inactive. Play stops the sequence before it and
 * builds a new one; disabling the component stops it too. Nothing here restores the scale or the
 * active state, so whoever shows Target again must do that.
 */
namespace GameCore.UI.Shop;

/// <summary>What is bought swells, trembles, stretches and is gone.</summary>
public sealed class ShopOfferPurchaseTween : Component
{
    private Tween _sequence;

    public SceneObject Target { get => field ?? Object; init; }
    public float FullScaleFactor { get; init; } = 1.12f;
    public float FullScaleDuration { get; init; } = 0.12f;
    public Easing FullScaleEase { get; init; } = Ease.OutBack;
    public float ShakeDuration { get; init; } = 0.25f;
    public float ShakeStrength { get; init; } = 0.18f;
    public int ShakeVibrato { get; init; } = 18;
    public float ShakeRandomness { get; init; } = 90;

    /// <summary>All begin when the trembling is over.</summary>
    public IReadOnlyList<CurveTweenBase> ExternalTweens { get; init; } = [];

    public float ExternalAfterDelay { get; init; }
    public float AxisScaleDuration { get; init; } = 0.14f;
    public Easing AxisScaleEase { get; init; } = Ease.OutBack;
    public bool ScaleX { get; init; } = true;
    public bool ScaleY { get; init; }
    public bool ScaleZ { get; init; }
    public float AxisScaleFactor { get; init; } = 1.08f;

    /// <summary>
    /// An axis that is switched off keeps the factor 1, so the defaults give (1.08, 1, 1).
    /// </summary>
    private Vector3 Stretch => new(ScaleX ? AxisScaleFactor : 1, ScaleY ? AxisScaleFactor : 1, ScaleZ ? AxisScaleFactor : 1);

    public void Play()
    {
        _sequence.Stop();
        // Both scalings start from this value, so they do not multiply: from 1, the target swells
        // to 1.12 and ends at 1.08 in x.
        var startScale = Target.LocalScale;
        _sequence = World.Tweens.Sequence()
            .Append(Target.ScaleTo(startScale * FullScaleFactor, FullScaleDuration).With(FullScaleEase))
            .Append(Target.ShakeScale(new(ShakeStrength), ShakeDuration, ShakeVibrato, ShakeRandomness))
            .Call(PlayExternalTweens)
            .Pause(ExternalAfterDelay)
            .Append(Target.ScaleTo(startScale * Stretch, AxisScaleDuration).With(AxisScaleEase))
            .Call(() => Target.Active = false);
    }

    protected override void OnDisabled() => _sequence.Stop();

    private void PlayExternalTweens()
    {
        foreach (var tween in ExternalTweens) tween.PlayAnimation();
    }
}
