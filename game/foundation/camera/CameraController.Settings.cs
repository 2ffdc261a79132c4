/*
 * Changes target, field of view and offset of the two cameras, at once or over time. Field of view
 * and offset keep a handle to their running tween, which is stopped before the next change so that
 * two never write the same value. Height and tilt are stored first and reach the camera through
 * FollowOffset, which also takes leaning and framing into account.
 */
namespace GameModules.Services.CameraService;

// What each of the two cameras looks at, how wide, and from how far.
public sealed partial class CameraController
{
    public float UsualFollowHeight { get; set; } = 1;

    public void SetFollowCameraTarget(SceneObject target, float? duration = null) => Glide(FollowVirtualCamera, target, duration);

    public void SetFocusCameraTarget(SceneObject target, float? duration = null) => Glide(FocusVirtualCamera, target, duration);

    public void SetFollowCameraTargetImmediately(SceneObject target) => JumpTo(FollowVirtualCamera, target);

    public void SetFocusCameraTargetImmediately(SceneObject target) => JumpTo(FocusVirtualCamera, target);

    /// <summary>
    /// Leaves out the Jump that JumpTo makes after setting Follow.
    /// </summary>
    public void SetFocusCameraTargetSilently(SceneObject target) => FocusVirtualCamera.Follow = target;

    /// <summary>
    /// _followFOV takes the final angle at once, because Foresee reckons with the picture at rest
    /// and not with one in the middle of a tween.
    /// </summary>
    public void SetFollowCameraFOV(float targetFOV, float? duration = null) =>
        Widen(ref _followWidening, FollowVirtualCamera, _followFOV = targetFOV, duration);

    public void SetFocusCameraFOV(float targetFOV, float? duration = null) => Widen(ref _focusWidening, FocusVirtualCamera, targetFOV, duration);

    public void SetFollowCameraFOVImmediately(float targetFOV) => Widen(ref _followWidening, FollowVirtualCamera, _followFOV = targetFOV);

    public void SetFocusCameraFOVImmediately(float targetFOV) => Widen(ref _focusWidening, FocusVirtualCamera, targetFOV);

    public void ResetFollowCameraFOV() => SetFollowCameraFOVImmediately(_followBaseFOV);

    public void ResetFocusCameraFOV() => SetFocusCameraFOVImmediately(_focusBaseFOV);

    public Tween SetFollowCameraHeight(float targetMultiplier, float duration)
    {
        // While the camera leans, FollowOffset is _leaning, so a new height does not show until it
        // leans back.
        _followHeight = targetMultiplier;
        return MoveFollowCamera(duration);
    }

    public Tween SetFollowCameraTilt(float degrees, float duration)
    {
        _followTilt = degrees;
        return MoveFollowCamera(duration);
    }

    /// <summary>
    /// Resets the height alone: a tilt, a lean or a framing still shapes the offset set here.
    /// </summary>
    public void ResetFollowCameraHeight()
    {
        _offsetTween.Stop();
        _followHeight = UsualFollowHeight;
        FollowVirtualCamera.FollowOffset = FollowOffset;
    }

    private static void JumpTo(VirtualCamera camera, SceneObject target)
    {
        camera.Follow = target;
        camera.Jump();
    }

    private Tween MoveFollowCamera(float duration)
    {
        _offsetTween.Stop();
        // The goal is worked out once, when the tween starts. Whoever changes height, tilt,
        // leaning or framing must call this again for the camera to follow.
        return _offsetTween = World.Tweens.To(FollowVirtualCamera, static camera => new(camera.FollowOffset, 0),
            static (camera, offset) => camera.FollowOffset = offset.AsVector3(), new(FollowOffset, 0), duration).With(Ease.InOutCubic);
    }

    /// <summary>The last word counts: a slower change from before does not outlast it.</summary>
    private void Widen(ref Tween widening, VirtualCamera camera, float targetFOV, float? duration)
    {
        widening.Stop();
        var seconds = duration ?? DurationFOVTween;
        // OutBack runs a little past the target angle before it settles there.
        widening = World.Tweens.Number(camera, static camera => camera.FieldOfView, static (camera, angle) => camera.FieldOfView = angle, targetFOV, seconds)
            .With(Ease.OutBack);
    }

    private static void Widen(ref Tween widening, VirtualCamera camera, float targetFOV)
    {
        widening.Stop();
        camera.FieldOfView = targetFOV;
    }

    /// <summary>An anchor goes from the old target to where the new one stands, and the camera with it.</summary>
    private void Glide(VirtualCamera camera, SceneObject target, float? duration)
    {
        // Without a living target there is no place to glide from.
        if (!camera.Follow.IsAlive())
        {
            JumpTo(camera, target);
            return;
        }
        var anchor = World.Root.AddChild("FollowAnchor");
        anchor.Position = camera.Follow.Position;
        JumpTo(camera, anchor);
        // The destination is read once. If the target moves meanwhile, the jump at the end makes
        // up the difference.
        anchor.MoveTo(target.Position, duration ?? DurationChangeTargetTween).With(Ease.OutBack).OnComplete(() =>
        {
            // When another target has been set during the glide, Follow is no longer this anchor,
            // and the later choice stands.
            if (camera.Follow == anchor) JumpTo(camera, target);
            anchor.Destroy();
        });
    }
}
