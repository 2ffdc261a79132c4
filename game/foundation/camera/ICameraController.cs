namespace GameModules.Services.CameraService;

/// <summary>
/// One camera follows the rider, a second one looks at places. Blends between them take longer the further they are apart.
/// </summary>
public interface ICameraController
{
    Camera MainCamera { get; }

    /// <summary>A great moment is being shown, until the camera is back.</summary>
    bool IsCloseUp { get; }

    /// <summary>What is in the middle of it. Guests keep away from there, on foot and on horseback.</summary>
    SceneObject? Shown { get; }

    /// <summary>It shows something else than the rider, or is on the way back from there.</summary>
    bool IsAway { get; }

    /// <summary>What it has gone to. Nothing once it is on its way back.</summary>
    SceneObject? LooksAt { get; }

    /// <summary>The rider's work is looked at from near by.</summary>
    bool IsLeaning { get; }

    /// <summary>It shows the rider together with what has just come to stand beside him.</summary>
    bool IsFraming { get; }

    /// <summary>It is close to something that is to be enjoyed.</summary>
    bool IsAtMoment { get; }

    /// <summary>That is new, so nothing points elsewhere. What has been enjoyed before hides nobody's way.</summary>
    bool IsAtNews { get; }

    /// <summary>A great moment has the picture to itself: whatever else hangs in the air is gone until it is over.</summary>
    bool MayShow(SceneObject one);

    event Action? OnBlendToFocusStarted;

    /// <summary>Told how many seconds the way back takes.</summary>
    event Action<float>? OnBlendToFollowStarted;

    event Action? OnBlendToFollowCompleted;

    void Initialize();

    /// <summary>
    /// Goes to a place after a delay, stays there and comes back. While one such look is under way another is answered at
    /// once through <paramref name="onComplete"/> and shows nothing. Without a field of view the camera keeps its own.
    /// </summary>
    void FocusTarget(SceneObject? focus, float duration, float delay = 0, Action? onFocused = null, Action? onComplete = null, float? fieldOfView = null);

    /// <summary>Ends a look that is under way, as if it had lasted long enough.</summary>
    void ComeBack();

    /// <summary>
    /// Comes low and near for a great moment, and stays as long as that lasts. A look that is under way ends first; one that is
    /// asked for meanwhile waits.
    /// </summary>
    /// <param name="subject">What is in the middle of the picture. If it is <see cref="InSight"/>, the camera takes a side that is free.</param>
    /// <param name="offset">From there to the camera, in the axes of the world, unless something stands in its way.</param>
    /// <param name="lasts">Asked in every frame.</param>
    void ShowCloseUp(SceneObject subject, Vector3 offset, Func<bool> lasts);

    /// <summary>Looks at other places wait for as long as there is something to see here. The rider is not held.</summary>
    void StayWhile(Func<bool> lasts);

    /// <summary>The follow camera comes nearer and lower, with that point in its middle. Unlike a close-up, this holds nobody still.</summary>
    /// <param name="toward">In the scene.</param>
    /// <param name="isMoment">There is something to enjoy, and not only work to be seen better.</param>
    void LeanIn(Vector3 toward);

    /// <summary>The follow camera comes near a great moment during which he may go on. If that can be seen from no side it stays where it is.</summary>
    bool TryLeanIn(InSight moment, bool isNew);

    void LeanBack();

    /// <summary>
    /// The follow camera looks a little aside, or from a little further, and stays there until it is told otherwise or leans in. Nobody else is
    /// held, and looks at other places wait.
    /// </summary>
    void Frame(Framing framing);
    void Unframe();

    /// <summary>Where a spot will be in the picture when the follow camera has come to rest like that: as <see cref="Camera.ToView"/> tells it.</summary>
    Vector3 Foresee(Vector3 spot, Framing framing);

    /// <summary>Glides over to another target; without seconds in the time that is set up.</summary>
    void SetFollowCameraTarget(SceneObject target, float? duration = null);
    void SetFollowCameraTargetImmediately(SceneObject target);
    void SetFocusCameraTarget(SceneObject target, float? duration = null);
    void SetFocusCameraTargetImmediately(SceneObject target);

    /// <summary>The camera's own damping carries it over.</summary>
    void SetFocusCameraTargetSilently(SceneObject target);

    void SetFollowCameraFOV(float targetFOV, float? duration = null);
    void SetFollowCameraFOVImmediately(float targetFOV);
    void SetFocusCameraFOV(float targetFOV, float? duration = null);
    void SetFocusCameraFOVImmediately(float targetFOV);

    /// <summary>As the player wants it: to this the height goes back whenever it is reset.</summary>
    float UsualFollowHeight { get; set; }

    /// <summary>Brings the follow camera nearer or further along its own line of sight.</summary>
    Tween SetFollowCameraHeight(float targetMultiplier, float duration);

    /// <summary>Lets the follow camera look from so much lower down, at the same distance.</summary>
    Tween SetFollowCameraTilt(float degrees, float duration);

    /// <summary>The routine ends when the camera is there.</summary>
    Routine BlendToFocusCamera();
    Routine BlendToFollowCamera();

    /// <summary>Every blend takes this long and has this style, however far it goes, until the override is cleared.</summary>
    void SetBlendTimeOverride(float duration, BlendStyle style);
    void ClearBlendTimeOverride();

    void ResetFocusCameraFOV();
    void ResetFollowCameraFOV();
    void ResetFollowCameraHeight();
    void ResetCameraSettings();

    bool IsVisibleView(Vector3 worldPosition);

    /// <summary>
    /// Whether somebody who stands there will be seen well as soon as the follow camera has come to rest and leans no more: nothing tall
    /// before him, no button over him.
    /// </summary>
    bool WillShow(Vector3 spot);

    /// <summary>Whether something tall stands before that spot wherever the follow camera goes, such as the crown of a tree above it.</summary>
    bool IsCovered(Vector3 spot);

    /// <summary>Whether anything, be it a mast, stands before somebody who reaches so many metres to each side of that spot.</summary>
    bool IsCrossed(Vector3 spot, float halfWidth);
}
