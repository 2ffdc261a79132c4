/*
 * Moves a SplineFollower along a spline by speed times frame time. Initialize finds or adds the
 * follower on the target and puts it at the start; Play does this itself if it has not been done.
 * FrameStep then advances it while _isFollowing is set, and at the end of the stretch finishes,
 * loops or turns back according to WrapMode.
 */
namespace GameCore.Movement;

/// <summary>Runs an object along a line, once or for ever.</summary>
public sealed class SplineMover : Component, IFrameStep
{
    private SplineFollower? _follower;
    private float _speed = 5, _startPercent;
    private bool _isPaused, _isFollowing;

    public Spline? Spline { get; init; }
    public SceneObject? Target { get; init; }
    public SplineWrapMode WrapMode { get; init; }
    public float Speed { get => _speed; init => _speed = value; }
    public float StartPercent { get => _startPercent; init => _startPercent = value; }
    public bool IsPlayInStart { get; init; }

    /// <summary>At the end of a line that is run once.</summary>
    public event Action? Finished;

    public void Initialize()
    {
        if (Spline == null) throw new InvalidOperationException("SplineMover: Spline is null.");
        var target = Target ?? Object;
        _follower = target.Find<SplineFollower>() ?? target.Add(new SplineFollower());
        _follower.Spline = Spline;
        Return();
    }

    /// <summary>
    /// Goes on from the present place; it is Stop, SetPercent and Initialize that return to
    /// StartPercent.
    /// </summary>
    public void Play()
    {
        if (_follower == null) Initialize();
        _isPaused = false;
        _isFollowing = true;
    }

    public void Stop()
    {
        if (_follower == null) return;
        _isPaused = false;
        _isFollowing = false;
        Return();
    }

    public void Pause()
    {
        if (_follower != null)
        {
            _isPaused = true;
            _isFollowing = false;
        }
    }

    public void Resume()
    {
        // Acts only after a Pause, so a mover halted by Stop stays where it is.
        if (_isPaused)
        {
            _isPaused = false;
            _isFollowing = true;
        }
    }

    public void SetSpeed(float speed) => _speed = Math.Max(speed, 0);

    public void SetPercent(float percent)
    {
        _startPercent = Math.Clamp(percent, 0, 1);
        if (_follower != null) Return();
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (!_isFollowing || _follower is not { } follower) return;
        var beyond = Advance(follower, _speed * seconds);
        if (follower.Progress < 1) return;
        EndReached(follower);
        // The new stretch is already set here, so the way left over from this frame is run on it
        // and the speed looks even across the turn.
        if (WrapMode != SplineWrapMode.Default) Advance(follower, beyond);
    }

    protected override void OnStarted()
    {
        if (IsPlayInStart) Play();
    }

    /// <summary>Tells how much of the way did not fit on the line.</summary>
    private static float Advance(SplineFollower follower, float way)
    {
        // With a stretch of 10, progress 0.9 and a way of 3, only 1 is left, so 2 is returned.
        var left = (1 - follower.Progress) * follower.StretchLength;
        follower.Move(follower.To < follower.From ? -way : way);
        return Math.Max(way - left, 0);
    }

    private void EndReached(SplineFollower follower)
    {
        switch (WrapMode)
        {
            case SplineWrapMode.Loop: follower.SetStretch(0, 1); break;
            // Swapping the ends turns 0 to 1 into 1 to 0, which Advance recognises and answers
            // with a negative way.
            case SplineWrapMode.PingPong: follower.SetStretch(follower.To, follower.From); break;
            default:
                // Cleared before the event, so that a listener may call Play without having it
                // undone.
                _isFollowing = false;
                Finished?.Invoke();
                break;
        }
    }

    private void Return()
    {
        // The full forward stretch comes first, as PingPong may have left it reversed. A start of
        // 0.25 on a line of length 8 then means a move of 2.
        _follower!.SetStretch(0, 1);
        _follower.Move(_startPercent * Spline!.Length);
    }
}
