/*
 * Moves the camera to an object, holds it there and brings it back before the step completes.
 * StartTask only starts the routine; Focus does the waiting and calls CompleteTask at its end.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Looks at a target for a while.</summary>
public class CameraFocusOnTargetTask : TaskBase
{
    private ICameraController _cameraController = null!;
    private Routine _focusHandle;

    public IFocusTarget? Target { get; init; }
    public float Delay { get; init; } = 2;
    public float FocusDuration { get; init; } = 1.5f;

    public override void StartTask() => World.Routines.TryStart(ref _focusHandle, Focus(), Object);

    protected virtual SceneObject? GetFocus() => Target?.GetFocusTarget();

    private IEnumerator<Wait> Focus()
    {
        yield return Wait.Seconds(Delay);
        // The object is asked for only after the delay, so one that turns up meanwhile is still
        // found. With none the camera stays where it is and the step completes at once.
        if (GetFocus() is { } focus)
        {
            _cameraController.SetFocusCameraTarget(focus);
            yield return Wait.UntilEnd(_cameraController.BlendToFocusCamera());
            Target?.OnFocused();
            yield return Wait.Seconds(FocusDuration);
            yield return Wait.UntilEnd(_cameraController.BlendToFollowCamera());
        }
        CompleteTask();
    }

    [Inject]
    private void Construct(ICameraController cameraController) => _cameraController = cameraController;
}
