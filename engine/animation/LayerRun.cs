namespace Engine;

/// <summary>Where one figure is in a layer.</summary>
internal sealed class LayerRun(MotionLayer layer, int poseLength)
{
    private readonly float[] _left = new float[poseLength]; // the pose that it fades away from
    private readonly float[] _pose = new float[poseLength];
    private MotionStep[] _exits = layer.ExitsOf(layer.States[0]);
    private float _fade = 1, _fadeLength;
    private bool _isPoseOld;
    private int _told = -1; // what the figure had been told when it last found no way out of this state

    public MotionLayer Layer => layer;
    public MotionState State { get; private set; } = layer.States[0];
    public float Time { get; private set; }
    public float Weight { get; set; } = layer.Weight;
    public bool HasEnded { get; private set; }

    /// <summary>Grows with each change of state.</summary>
    public int Round { get; private set; }

    public MotionState Find(string state)
    {
        foreach (var one in layer.States)
            if (one.Name == state) return one;
        throw new ArgumentException($"{layer.Name} has no state {state}.");
    }

    public void Enter(Animator animator, string state, float fade, float from = 0)
    {
        var next = Find(state);
        Pose(animator).CopyTo(_left);
        State = next;
        Time = Math.Clamp(from, 0, next.Motion.Length);
        HasEnded = false;
        _told = -1;
        _fade = fade > 0 ? 0 : 1;
        _fadeLength = fade;
        _exits = layer.ExitsOf(next);
        Round++;
        animator.Changes++;
    }

    /// <summary>What goes round and round is left only when the figure is told something, so nothing is asked before that.</summary>
    public void Decide(Animator animator)
    {
        if (_told == animator.Told && State.Motion.Loops) return;
        _told = animator.Told;
        foreach (var step in _exits)
        {
            if (step.AtEnd && !HasEnded || step.When != null && !step.When(animator)) continue;
            Enter(animator, step.To, step.Fade);
            return;
        }
    }

    /// <summary>Moves on and reports every event on the way, however long the frame took.</summary>
    public void Advance(Animator animator, float seconds)
    {
        var round = Round;
        var motion = State.Motion;
        var left = seconds;
        while (left > 0 && !HasEnded)
        {
            var end = MathF.Min(Time + left, motion.Length);
            left -= end - Time;
            var from = Time;
            Time = end;
            motion.Pass(animator, from, end);
            if (round != Round) return; // a listener has led it elsewhere
            if (Time < motion.Length) break;
            animator.Arrive(this);
            if (round != Round) return;
            if (motion.Loops) Time = 0;
            else HasEnded = true;
        }
    }

    /// <summary>So many seconds have passed since the pose that it had.</summary>
    public void ForgetPose(float seconds)
    {
        _isPoseOld = true;
        if (_fade < 1) _fade = MathF.Min(1, _fade + seconds / MathF.Max(_fadeLength, 0.001f));
    }

    public ReadOnlySpan<float> Pose(Animator animator)
    {
        if (!_isPoseOld) return _pose;
        _isPoseOld = false;
        State.Motion.Sample(animator, Time, _pose);
        if (_fade >= 1) return _pose;
        var share = Smooth.Step(_fade);
        for (var i = 0; i < _pose.Length; i++) _pose[i] = float.Lerp(_left[i], _pose[i], share);
        return _pose;
    }

    /// <summary>Lays its pose over what the layers below have made.</summary>
    public void LayOver(Animator animator, Span<float> pose)
    {
        var own = Pose(animator);
        var (start, length) = layer.Part.GetOffsetAndLength(pose.Length);
        for (var i = start; i < start + length; i++)
            pose[i] = layer.Adds ? pose[i] + own[i] * Weight : float.Lerp(pose[i], own[i], Weight);
    }
}
