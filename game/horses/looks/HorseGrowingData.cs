/*
 * Holds the scale of each stage and how the change to it is animated, for HorseGrowingController
 * to read.
 */
namespace GameCore.Gameplay.AI.Visual.Core;

public sealed class HorseGrowingData
{
    /// <summary>
    /// A stage missing here makes TryGetProperty false, and the horse then keeps its present size.
    /// </summary>
    public IReadOnlyDictionary<GrownStage, StageProperties> StageProperties { get; init; } = new Dictionary<GrownStage, StageProperties>();
    public float ScaleDuration { get; init; } = 0.25f;
    public Easing ScaleEase { get; init; } = Ease.Linear;

    /// <summary>Plays whenever a horse has grown.</summary>
    public Template? GrowingVFXTemplate { get; init; }

    public bool TryGetProperty(GrownStage stage, out StageProperties properties) => StageProperties.TryGetValue(stage, out properties);
}
