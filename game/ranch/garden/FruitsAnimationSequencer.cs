/*
 * Runs the steps in order as one routine, which Play starts. Each step glides the anchor toward
 * its target while its tweens and movers play side by side. Two things move the anchor in turn: a
 * tween until arrival, then LateStep, which keeps it on the target. IsPlaying also means that the
 * camera is still to be given back; RestoreCamera and OnDestroyed check it, so that this happens
 * once for each run.
 */
namespace GameCore.Gameplay.Garden;

/// <summary>
/// Plays a short film whenever it is switched on: it takes the camera, glides from shot to shot, and gives the camera back however
/// the film ends. Only the latest run may do that.
/// </summary>
public sealed class FruitsAnimationSequencer : Component, ILateStep
{
    private const float ShortestGlide = 0.5f;

    private ICameraController _cameraController = null!;
    private Routine _run;
    /// <summary>
    /// Number of the newest run. Film gets its own number and compares the two when it ends.
    /// </summary>
    private int _latestRun;
    private Tween _cameraMoveTween;
    private SceneObject? _currentCameraTarget;

    public required IReadOnlyList<SequenceStep> Steps { get; init; }

    /// <summary>The point that the camera follows. Without one the steps run, and the camera does not glide.</summary>
    public SceneObject? CameraFocusAnchor { get; init; }

    public bool IsPlaying { get; private set; }

    /// <summary>The camera is on its way back.</summary>
    public event Action? Ended;

    /// <summary>
    /// A film that still plays is stopped first, which raises Ended for it before the new one
    /// starts at step 0.
    /// </summary>
    public void Play()
    {
        Stop();
        Tell("Play started");
        IsPlaying = true;
        _run = World.Routines.Start(Film(++_latestRun));
    }

    /// <summary>
    /// Ends the routine and the camera work only. Tweens and movers that have begun go on unless
    /// the two methods below are called.
    /// </summary>
    public void Stop()
    {
        if (!IsPlaying) return;
        Tell("Stop called");
        Tell("Sequence cancelled (OperationCanceledException)");
        _run.Stop();
        // Needed besides the finally block in Film, which does not run if the routine had not yet
        // taken its first step. If it did run, this call does nothing.
        RestoreCamera();
    }

    public void StopAllSplineMovers()
    {
        foreach (var mover in Steps.SelectMany(static step => step.SplineMovers)) mover.Stop();
    }

    public void StopAllTweens()
    {
        foreach (var tween in Steps.SelectMany(static step => step.Tweens)) tween.StopAnimation();
    }

    /// <summary>Puts them back to their start. One without a line has none.</summary>
    public static void InitializeMovers(IEnumerable<SplineMover> movers)
    {
        foreach (var mover in movers.Where(static mover => mover.Spline != null)) mover.Initialize();
    }

    void ILateStep.LateStep(float seconds)
    {
        // There is no target during a glide, so this does not pull against the tween.
        if (_currentCameraTarget.IsAlive() && CameraFocusAnchor.IsAlive()) CameraFocusAnchor.Position = _currentCameraTarget.Position;
    }

    protected override void OnEnabled() => Play();

    /// <summary>Nobody is told: mostly the whole scene ends, and the camera with it.</summary>
    protected override void OnDestroyed()
    {
        if (IsPlaying && _cameraController.IsAlive()) GiveCameraBack();
        // Cleared before the routine is stopped, so that RestoreCamera would return at once and
        // Ended is not raised.
        IsPlaying = false;
        _run.Stop();
        StopFollowing();
    }

    [Inject]
    private void Construct(ICameraController cameraController) => _cameraController = cameraController;

    private IEnumerator<Wait> Film(int run)
    {
        try
        {
            PrepareFocusCamera();
            foreach (var (i, step) in Steps.Index())
            {
                Tell($"=== Step {i} START ===");
                foreach (var wait in Shoot(step)) yield return wait;
                Tell($"=== Step {i} END ===");
            }
        }
        finally
        {
            // A replaced run may end late: if run 1 gets here after run 2 has begun, 1 is not 2,
            // and the camera stays with run 2.
            if (run == _latestRun && this.IsAlive()) RestoreCamera();
        }
    }

    private void PrepareFocusCamera()
    {
        // The first target of any step, not just of step 0. The anchor is put there before the
        // camera is told to focus on it, so the blend does not head for a stale place.
        var first = Steps.Select(static step => step.CameraTarget).FirstOrDefault(static target => target != null);
        if (CameraFocusAnchor is { } anchor)
        {
            if (first != null) anchor.Position = first.Position;
            _cameraController.SetFocusCameraTargetSilently(anchor);
        }
        _cameraController.BlendToFocusCamera();
        Tell($"PrepareFocusCamera -> {first?.Name ?? "null"}");
    }

    private IEnumerable<Wait> Shoot(SequenceStep step)
    {
        if (step.DelayBefore > 0) yield return Delay("DelayBefore", step.DelayBefore);
        // Not waited for here: the glide runs on through the start delay and the action. With a
        // glide of 2 seconds, a delay of 0.5 and an action of 1, WaitForCameraMove adds about 0.5
        // seconds.
        Glide(step);
        if (step.ActionStartDelay > 0) yield return Delay("ActionStartDelay", step.ActionStartDelay);
        foreach (var wait in Act(step)) yield return wait;
        while (step.WaitForCameraMove && step.CameraTarget != null && _cameraMoveTween.IsRunning) yield return Wait.Frame;
        if (step.DelayAfter > 0) yield return Delay("DelayAfter", step.DelayAfter);
    }

    /// <summary>Toward where the target is now, since it may move; on arrival the anchor stays with it.</summary>
    private void Glide(SequenceStep step)
    {
        // A step without a target leaves before StopFollowing, so an earlier glide or follow goes
        // on through it.
        if (step.CameraTarget is not { } target || CameraFocusAnchor is not { } anchor) return;
        // Ends the previous glide, which may still run if its step did not wait for it. Two tweens
        // would otherwise both place the anchor.
        StopFollowing();
        var start = anchor.Position;
        // Replaces only durations of zero or less; 0.2 stays 0.2, although it is shorter.
        var seconds = step.CameraMoveDuration > 0 ? step.CameraMoveDuration : ShortestGlide;
        Tell($"MoveCameraAnchor -> {target.Name}, duration={seconds}, ease={step.CameraMoveEase}");
        // Tweens a share from 0 to 1 instead of a position, so that each update can read the
        // target anew. At 0.5 the anchor is halfway between its start and the target's present
        // place.
        _cameraMoveTween = World.Tweens.Number(anchor, static _ => 0, Place, 1, seconds)
            .With(step.CameraMoveEase)
            .TiedTo(Object)
            .OnComplete(Arrive);

        void Place(SceneObject moved, float share) => moved.Position = Vector3.Lerp(start, target.Position, share);

        void Arrive()
        {
            _currentCameraTarget = target;
            Tell($"Camera arrived at {target.Name}, live-follow ON");
        }
    }

    /// <summary>What has not ended by the time limit plays on, and is no longer waited for.</summary>
    private IEnumerable<Wait> Act(SequenceStep step)
    {
        // The callbacks count these down. They belong to this call, so something that finishes
        // after the time limit cannot disturb the count of a later step.
        var tweensLeft = step.Tweens.Count;
        var moversLeft = step.SplineMovers.Count;
        // Counts kinds, not pieces: three tweens and no movers make 1. With 0 there is nothing to
        // wait for.
        var tasks = Math.Sign(tweensLeft) + Math.Sign(moversLeft);
        Tell($"Parallel tasks: {tasks} (tweens={tweensLeft}, movers={moversLeft}), timeout={step.Timeout}");
        if (tasks == 0) yield break;
        foreach (var tween in step.Tweens) tween.PlayAnimation(() => tweensLeft--);
        foreach (var (i, mover) in step.SplineMovers.Index()) Move(i, mover);

        // A timeout of zero or less means no limit, so the step then waits until everything has
        // reported its end.
        var limit = step.Timeout > 0 ? World.Clock.RealTime + step.Timeout : double.PositiveInfinity;
        while (tweensLeft + moversLeft > 0 && World.Clock.RealTime < limit) yield return Wait.Frame;
        if (tweensLeft + moversLeft > 0) Tell($"Parallel timed out after {step.Timeout}s");
        else if (step.Timeout > 0) Tell("Parallel completed before timeout");
        Tell("Parallel done");

        void Move(int index, SplineMover mover)
        {
            // Attached before Play, so that a mover which finishes at once is still counted.
            mover.Finished += Finish;
            Tell($"SplineMover[{index}] Play -> {mover.Object.Name}");
            mover.Play();

            void Finish()
            {
                // Detached on the first finish, or playing the same mover again would count it
                // twice.
                mover.Finished -= Finish;
                Tell($"SplineMover[{index}] Finished");
                if (--moversLeft == 0) Tell("All SplineMovers finished");
            }
        }
    }

    private Wait Delay(string name, float seconds)
    {
        Tell($"{name} {seconds}s");
        return Wait.Seconds(seconds);
    }

    private void StopFollowing()
    {
        _currentCameraTarget = null;
        _cameraMoveTween.Stop();
    }

    private void RestoreCamera()
    {
        if (!IsPlaying) return;
        // Cleared before Ended is raised, so a listener sees the film as over and may call Play.
        IsPlaying = false;
        StopFollowing();
        GiveCameraBack();
        Ended?.Invoke();
    }

    private void GiveCameraBack()
    {
        _cameraController.ResetCameraSettings();
        Tell("BlendToFollowCamera (restore)");
        _cameraController.BlendToFollowCamera();
    }

    private void Tell(string text) => World.Log.Info($"[FruitsSequencer] {text}");
}
