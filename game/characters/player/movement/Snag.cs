namespace GameCore.Gameplay;

/// <summary>Notices that somebody who holds a key is stopped by something. A stick that is being turned needs no help.</summary>
internal sealed class Snag
{
    private const float After = 0.1f; // seconds
    private const float Hardly = 0.3f; // of his speed
    private const float Steady = 0.9999f;

    private Vector3 _held;

    /// <summary>The same way as the last time.</summary>
    public bool IsSteady { get; private set; }

    /// <summary>Seconds.</summary>
    public float CaughtFor { get; private set; }

    /// <param name="velocity">What he makes.</param>
    /// <param name="wanted">Where he is steered; 1 long at full tilt.</param>
    /// <param name="speed">What he would make on free ground.</param>
    /// <param name="seconds">Since the last time.</param>
    public bool Holds(Vector3 velocity, Vector3 wanted, float speed, float seconds)
    {
        IsSteady = Vector3.Dot(wanted, _held) > Steady;
        var isCaught = IsSteady && Vector3.Dot(velocity, wanted) < Hardly * speed;
        _held = wanted;
        CaughtFor = isCaught ? CaughtFor + seconds : 0;
        return CaughtFor > After;
    }
}
