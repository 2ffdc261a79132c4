/*
 * Shows or clears the tick of one stage, at once for a state that is merely restored, or with a
 * punch of its scale when the stage has just been passed.
 */
namespace GameCore.UI;

/// <summary>The mark of one stage of growth.</summary>
public sealed class BreedingStageToggleElementUI : Component
{
    /// <summary>Covers the empty mark.</summary>
    public required SceneObject CheckedLook { get; init; }

    public float StageScaleFactor { get; init; } = 0.4f;
    public float StageScaleDuration { get; init; } = 0.35f;

    public void Check()
    {
        CheckImmediately();
        // A punch that is still running is stopped and its scale undone, or the next would start
        // from a swollen size.
        Object.StopTweens();
        Object.LocalScale = Vector3.One;
        Object.PunchScale(new(StageScaleFactor), StageScaleDuration);
    }

    public void CheckImmediately() => CheckedLook.Active = true;

    public void Uncheck() => CheckedLook.Active = false;
}
