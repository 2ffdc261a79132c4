/*
 * Switches the picture between a follow and a focus camera, and runs looks at other places from
 * going there to coming back. OnCreated fetches the camera and its brain; Initialize then records
 * the base values that resets return to. A look goes from FocusTarget through Focus, which blends
 * to the focus camera, waits and blends back. SwitchTo activates a virtual camera, and
 * WaitForBlend watches the brain until the blend is done. _isFocusInputLocked spans the whole
 * trip, and a close-up waits for it to clear.
 */
namespace GameModules.Services.CameraService;

public sealed partial class CameraController : Component, ICameraController
{
    private const float BlendStartTimeout = 0.5f, ShortestBlend = 0.01f;
    private const float Hurried = 1; // second: the rider may walk again that long before the camera is back

    private const float PanelWidth = 0.34f, BelowPanel = 0.66f, BelowEdge = 0.78f; // of the picture: where the mission hides nothing

    private VirtualCamera? _activeCamera;
    private Blend _defaultBlend;
    private Vector3 _followBaseOffset;
    private float _followBaseFOV, _followFOV, _focusBaseFOV, _followHeight = 1, _followTilt;
    private Tween _offsetTween, _followWidening, _focusWidening;
    private Routine _focusSequence, _look;
    private Func<bool>? _stays;
    private bool _hasBlendOverride, _isFocusInputLocked, _isCalledBack;

    public bool IsAway => _isFocusInputLocked;

    public SceneObject? LooksAt => _look.IsRunning ? FocusVirtualCamera.Follow : null;

    /// <summary>There is something to watch where the rider is.</summary>
    public bool IsStaying => IsFraming || _stays?.Invoke() == true;

    public event Action? OnBlendToFocusStarted;
    public event Action<float>? OnBlendToFollowStarted;
    public event Action? OnBlendToFollowCompleted;

    public required VirtualCamera FollowVirtualCamera { get; init; }
    public required VirtualCamera FocusVirtualCamera { get; init; }

    /// <summary>How much longer a blend takes that goes further: 0.5 makes it twice as long for four times the way.</summary>
    public float DistanceExponent { get; init; } = 0.5f;

    public float DurationFOVTween { get; init; } = 0.5f;
    public float DurationChangeTargetTween { get; init; } = 0.5f;

    public Camera MainCamera { get; private set; } = null!;

    private CameraBrain Brain { get; set; } = null!;

    /// <summary>Where the follow camera is to be, seen from its target.</summary>
    private Vector3 FollowOffset => IsLeaning ? _leaning : UprightOffset * (_framing?.Distance ?? 1);

    /// <summary>
    /// Turning keeps the offset's length, and the height then scales it: a length of 10 at height
    /// 0.8 becomes 8, whatever the tilt.
    /// </summary>
    private Vector3 UprightOffset => Vector3.Transform(_followBaseOffset, Angles.Turn(-_followTilt, 0, 0)) * _followHeight;

    public void Initialize()
    {
        _followBaseOffset = FollowVirtualCamera.FollowOffset;
        _followBaseAim = FollowVirtualCamera.Aim;
        _followBaseFOV = _followFOV = FollowVirtualCamera.FieldOfView;
        _focusBaseFOV = FocusVirtualCamera.FieldOfView;
        // The offset must have been read by now, since this overwrites it with one scaled by
        // UsualFollowHeight.
        ResetFollowCameraHeight();
        _defaultBlend = Brain.DefaultBlend;
        SwitchTo(FollowVirtualCamera);
        Brain.BlendOverride = ByDistance;
    }

    public Routine BlendToFocusCamera()
    {
        // Locked before the event is raised, so its handlers already find IsAway true.
        _isFocusInputLocked = true;
        OnBlendToFocusStarted?.Invoke();
        SwitchTo(FocusVirtualCamera);
        return Run(WaitForBlend());
    }

    public Routine BlendToFollowCamera()
    {
        if (!Object.IsActive) return default; // it is given back by something that ends with the scene
        SwitchTo(FollowVirtualCamera);
        return Run(WaitForBlend(seconds => OnBlendToFollowStarted?.Invoke(seconds), Unlock));
    }

    public void FocusTarget(SceneObject? focus, float duration, float delay = 0, Action? onFocused = null, Action? onComplete = null, float? fieldOfView = null)
    {
        // When refused, only onComplete is called and onFocused is not.
        if (!World.Routines.TryStart(ref _focusSequence, Focus(focus, duration, delay, onFocused, onComplete, fieldOfView ?? _focusBaseFOV), Object))
            onComplete?.Invoke();
    }

    public void ComeBack()
    {
        // Read before the stop, after which IsRunning would be false. A second call finds no look
        // running, and the |= keeps the flag from the first. ByDistance shortens blends until
        // Focus clears it.
        _isCalledBack |= _look.IsRunning;
        _look.Stop();
    }

    public void StayWhile(Func<bool> lasts) => _stays = lasts;

    public void SetBlendTimeOverride(float duration, BlendStyle style)
    {
        // Makes ByDistance leave the blend alone; otherwise it would work out a new duration from
        // the distance.
        _hasBlendOverride = true;
        Brain.DefaultBlend = new(style, duration);
    }

    public void ClearBlendTimeOverride()
    {
        _hasBlendOverride = false;
        Brain.DefaultBlend = _defaultBlend;
    }

    public void ResetCameraSettings()
    {
        ClearBlendTimeOverride();
        ResetFollowCameraFOV();
        ResetFocusCameraFOV();
        ResetFollowCameraHeight();
    }

    /// <summary>
    /// Z must be positive, or a point behind the camera could pass by its X and Y alone.
    /// </summary>
    public bool IsVisibleView(Vector3 worldPosition) => MainCamera.ToView(worldPosition) is { X: >= 0 and <= 1, Y: >= 0 and <= 1, Z: > 0 };

    public bool WillShow(Vector3 spot)
    {
        if (!FollowVirtualCamera.Follow.IsAlive()) return false;
        var eye = EyeIn(Framing.Usual);
        var breast = spot + Vector3.UnitY * Views.Breast;
        var seen = Foresee(breast, Framing.Usual);
        // The limit is lower on the left: a Y of 0.7 passes at X 0.5, where 0.78 is allowed, but
        // fails at X 0.2, where 0.66 is.
        var top = seen.X < PanelWidth ? BelowPanel : BelowEdge;
        return seen.Z > 0 && seen.X is > 0.1f and < 0.9f && seen.Y > 0.14f && seen.Y < top && World.Views.FindCover(eye, breast) == null;
    }

    public bool IsCovered(Vector3 spot)
    {
        var breast = spot + Vector3.UnitY * Views.Breast;
        // Looks from where the camera would rest if it followed this very spot, so the rider's
        // place, a lean and a framing play no part.
        return World.Views.FindCover(breast + UprightOffset, breast) != null;
    }

    public bool IsCrossed(Vector3 spot, float halfWidth)
    {
        var breast = spot + Vector3.UnitY * Views.Breast;
        return World.Views.IsCrossed(breast + UprightOffset, breast, halfWidth);
    }

    protected override void OnCreated()
    {
        MainCamera = Object.Get<Camera>();
        Brain = Object.Get<CameraBrain>();
    }

    protected override void OnDisabled()
    {
        if (_isFocusInputLocked) Unlock(); // whoever waits for the way back must not wait for ever
    }

    private void SwitchTo(VirtualCamera camera)
    {
        if (_activeCamera.IsAlive()) _activeCamera.Object.Active = false;
        _activeCamera = camera;
        // Activated last, so that switching to the camera already in use leaves it on.
        camera.Object.Active = true;
    }

    private void Unlock()
    {
        _isFocusInputLocked = false;
        OnBlendToFollowCompleted?.Invoke();
    }

    private Blend ByDistance(VirtualCamera? from, VirtualCamera to, Blend blend)
    {
        var isOurs = to == FollowVirtualCamera || to == FocusVirtualCamera;
        // A blend of zero seconds stays a cut, and the division below never meets a zero.
        if (!isOurs || _hasBlendOverride || from == null || blend.Seconds <= 0) return blend;
        var distance = Vector3.Distance(from.Position, to.Position);
        // The blend's own seconds divide the distance. With 2 seconds and an exponent of 0.5, 8
        // metres take (8 / 2)^0.5 = 2 seconds and 32 metres take 4.
        var seconds = MathF.Max(ShortestBlend, MathF.Pow(distance / blend.Seconds, DistanceExponent));
        return blend with { Seconds = _isCalledBack ? MathF.Min(seconds, Hurried) : seconds };
    }

    private IEnumerator<Wait> WaitForBlend(Action<float>? onStarted = null, Action? onCompleted = null)
    {
        var to = _activeCamera; // one that turns round on its way is still blending toward the other
        // The brain may not have begun the new blend yet. The wait gives up after
        // BlendStartTimeout in real time, so a switch without a blend cannot hold the routine for
        // ever.
        for (var elapsed = 0f; Brain.ActiveBlend?.To != to && elapsed < BlendStartTimeout; elapsed += World.Clock.RealDelta) yield return Wait.Frame;
        // Without a blend listeners are told 0.01 seconds, never zero.
        onStarted?.Invoke(MathF.Max(ShortestBlend, Brain.ActiveBlend?.Seconds ?? 0));
        while (Brain.ActiveBlend is { IsComplete: false }) yield return Wait.Frame;
        onCompleted?.Invoke();
    }

    private IEnumerator<Wait> Focus(SceneObject? focus, float duration, float delay, Action? onFocused, Action? onComplete, float fieldOfView)
    {
        // The delay runs out first; a close-up or a stay can then hold the look back further.
        if (delay > 0) yield return Wait.Seconds(delay);
        while (IsCloseUp || IsStaying) yield return Wait.Frame;
        // Checked only after the waiting, during which the target may have gone. Then nothing is
        // shown, but onComplete is still called.
        if (focus.IsAlive())
        {
            SetFocusCameraTargetImmediately(focus);
            SetFocusCameraFOVImmediately(fieldOfView);
            var isThere = false;
            // A routine of its own, so that ComeBack can end the look while this sequence goes on
            // to the way back.
            _look = Run(Look());
            yield return Wait.UntilEnd(_look);
            if (!isThere) onFocused?.Invoke(); // called back on the way: whoever waits for it goes on all the same
            yield return Wait.UntilEnd(BlendToFollowCamera());
            // Cleared only now, because the blend back also has to be shortened. The field of view
            // is reset after that blend too, so the picture does not change its width on the way.
            _isCalledBack = false;
            SetFocusCameraFOVImmediately(_focusBaseFOV);

            IEnumerator<Wait> Look()
            {
                yield return Wait.UntilEnd(BlendToFocusCamera());
                isThere = true;
                onFocused?.Invoke();
                yield return Wait.Seconds(duration);
            }
        }
        onComplete?.Invoke();
    }
}
