/*
 * Takes the camera to an object and back, and can be broken off on the way. Focus runs the whole
 * trip and completes the step; InterruptTask stops it and returns the camera if needed. Both share
 * _isAway, which is true from just before the camera is sent out until its return begins.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Looks at a target for a while.</summary>
internal class CameraFocusOnTargetTask : TaskBase
{
    private ICameraController _cameraController = null!;
    private Routine _focusHandle;
    private bool _isAway;

    public IFocusTarget? Target { get; init; }
    public float Delay { get; init; } = 2;
    public float FocusDuration { get; init; } = 1.5f;

    public override void StartTask() => World.Routines.TryStart(ref _focusHandle, Focus());

    /// <summary>The rider rests while the camera is away, so it has to come back.</summary>
    public override void InterruptTask()
    {
        // The routine is stopped first, or it would go on moving the camera and complete the step.
        _focusHandle.Stop();
        // An interruption during the first delay finds the camera at home and moves nothing. A
        // controller that is a component and no longer working is left alone.
        if (_isAway && _cameraController is not Component { IsWorking: false }) ComeBack();
    }

    protected virtual SceneObject? GetFocus() => Target?.GetFocusTarget();

    private IEnumerator<Wait> Focus()
    {
        yield return Wait.Seconds(Delay);
        if (GetFocus() is { } focus)
        {
            _isAway = true;
            _cameraController.SetFocusCameraTarget(focus);
            yield return Wait.UntilEnd(_cameraController.BlendToFocusCamera());
            Target?.OnFocused();
            yield return Wait.Seconds(FocusDuration);
            yield return Wait.UntilEnd(ComeBack());
        }
        CompleteTask();
    }

    private Routine ComeBack()
    {
        // Cleared before the blend starts, so an interruption on the way back does not start a
        // second return.
        _isAway = false;
        return _cameraController.BlendToFollowCamera();
    }

    [Inject]
    private void Construct(ICameraController cameraController) => _cameraController = cameraController;
}
