namespace Engine;

/// <summary>Runs an object along a stretch of a line.</summary>
public sealed class SplineFollower : Component, IFrameStep
{
    private Spline? _spline;

    public Spline? Spline
    {
        get => _spline;
        set
        {
            _spline = value;
            From = 0;
            To = 1;
            Progress = 0;
            Aside = 0;
            Place();
        }
    }

    /// <summary>The stretch, as fractions of the line. It may run backwards.</summary>
    public float From { get; private set; }

    public float To { get; private set; } = 1;

    /// <summary>How far it is within the stretch: 0 at its start, 1 at its end.</summary>
    public float Progress { get; private set; }

    /// <summary>Where it is as a fraction of the whole line.</summary>
    public float Fraction => From + (To - From) * Progress;

    /// <summary>Whether it runs by itself at <see cref="Speed"/>.</summary>
    public bool IsFollowing { get; set; }

    public float Speed { get; set; }

    /// <summary>The speed that is left of a wanted one at a fraction of the line: slower in bends, say.</summary>
    public Func<float, float, float> SpeedAt { get; set; } = static (_, speed) => speed;

    /// <summary>Metres to the right of the line, from its next move on.</summary>
    public float Aside { get; set; }

    /// <summary>Whether it looks along the line.</summary>
    public bool Turns { get; set; } = true;

    /// <summary>Metres from the stretch's start to its end.</summary>
    public float StretchLength => MathF.Abs(To - From) * (_spline?.Length ?? 0);

    /// <summary>On a stretch without length it is at the end at once.</summary>
    public void SetStretch(float from, float to)
    {
        From = from;
        To = to;
        Progress = from == to ? 1 : 0;
        Place();
    }

    /// <summary>Towards the end of the line, or back when the distance is negative. It stops at the ends of the stretch.</summary>
    public void Move(float distance)
    {
        if (_spline == null || From == To) return;
        var before = Fraction;
        Progress = Math.Clamp(Progress + distance / _spline.Length / (To - From), 0, 1);
        Place();
        var marks = _spline.Marks;
        var after = Fraction;
        for (var i = 0; i < marks.Count; i++)
            if (marks[i].At > before != marks[i].At > after) marks[i].Pass(this);
    }

    protected override void OnCreated() => Place();

    void IFrameStep.FrameStep(float seconds)
    {
        if (IsFollowing) Move(SpeedAt(Fraction, Speed) * (To < From ? -seconds : seconds));
    }

    private void Place()
    {
        if (_spline == null || Object == null) return; // still being put together
        var distance = Fraction * _spline.Length;
        Object.Position = _spline.Beside(distance, Aside);
        if (!Turns) return;
        var direction = _spline.DirectionAt(distance);
        if (direction.X != 0 || direction.Z != 0) Object.Rotation = Angles.Look(To < From ? -direction : direction);
    }
}
