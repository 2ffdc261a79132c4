/*
 * Gives the horse on its own object the look it was made with, once, and then turns that object a
 * little with each frame.
 */
namespace Content.Horses;

/// <summary>Shows a horse from all sides.</summary>
public sealed class TurningHorse(HorseStyleData look) : Component, IFrameStep
{
    /// <summary>
    /// A full turn takes about 16 seconds (360 / 22).
    /// </summary>
    private const float DegreesASecond = 22;

    private IHorseStyleGeneratorService _looks = null!;

    void IFrameStep.FrameStep(float seconds) => Object.Yaw += DegreesASecond * seconds;

    /// <summary>
    /// Has to run before OnCreated, which already needs the service.
    /// </summary>
    [Inject]
    private void Construct(IHorseStyleGeneratorService looks) => _looks = looks;

    protected override void OnCreated() => Object.Get<HorseVisualController>().SetVisualStyle(_looks.GenerateStyleFrom(look));
}
