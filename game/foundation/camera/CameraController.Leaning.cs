/*
 * Brings the follow camera near a point and back again by moving its offset and its aim together.
 * LeanIn and LeanBack both end in Lean, which starts one tween for each over the same time.
 * Leaning in drops a framing; leaning back goes to RestingAim, which takes in a framing that has
 * been set.
 */
namespace GameModules.Services.CameraService;

// A nearer look at the rider's work, out of which he can walk at any time.
public sealed partial class CameraController
{
    private const float LeanInSeconds = 1.1f, LeanBackSeconds = 0.6f;

    private Vector3 _followBaseAim;
    private Tween _aiming;
    private InSight? _moment;
    private Vector3 _leaning;
    private bool _isNew;

    public bool IsLeaning { get; private set; }

    /// <summary>
    /// LeanBack leaves _moment set, so it counts only together with IsLeaning.
    /// </summary>
    public bool IsAtMoment => IsCloseUp || IsFraming || IsLeaning && _moment != null;

    public bool IsAtNews => IsAtMoment && (_isNew || !IsLeaning);

    /// <summary>From what the follow camera leans toward to where it then is.</summary>
    public Vector3 LeaningOffset { get; init; } = new(0, 3.1f, -6.6f);

    public void LeanIn(Vector3 toward) => LeanIn(toward, LeaningOffset);

    public bool TryLeanIn(InSight moment, bool isNew)
    {
        var offset = Vantage.Find(moment, LeaningOffset);
        // Checked before any state changes, so a refusal leaves the camera as it was.
        if (!Vantage.Look(moment, offset).IsClear) return false;
        _isNew = isNew;
        LeanIn(moment.Object.Position, offset, moment);
        return true;
    }

    private void LeanIn(Vector3 toward, Vector3 offset, InSight? moment = null)
    {
        if (FollowVirtualCamera.Follow is not { } followed || !followed.IsAlive()) return;
        (_moment, _leaning) = (moment, offset);
        _framing = null;
        FollowVirtualCamera.HeldAt = null;
        FollowVirtualCamera.Detail = toward;
        // The aim is relative to the followed object: from (2, 0, 3) to a point at (5, 1, 3) it is
        // (3, 1, 0).
        Lean(isLeaning: true, toward - followed.Position, LeanInSeconds);
    }

    public void LeanBack()
    {
        FollowVirtualCamera.Detail = null;
        Lean(isLeaning: false, RestingAim, LeanBackSeconds);
    }

    private void Lean(bool isLeaning, Vector3 aim, float seconds)
    {
        // Has to come first: MoveFollowCamera reads FollowOffset, which chooses by this flag.
        IsLeaning = isLeaning;
        MoveFollowCamera(seconds);
        _aiming.Stop();
        _aiming = World.Tweens.To(FollowVirtualCamera, static camera => new(camera.Aim, 0),
            static (camera, now) => camera.Aim = now.AsVector3(), new(aim, 0), seconds).With(Ease.InOutCubic);
    }
}
