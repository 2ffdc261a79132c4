namespace GameCore.Gameplay;

/// <summary>
/// Whether something stops somebody who is steered on. Whoever leads him past it, has him leap over it or tells him why he gets no further asks here.
/// A stick that is being turned needs no help.
/// </summary>
internal sealed class Snag
{
    private const float After = 0.1f; // seconds
    private const float Hardly = 0.3f, Still = 0.1f; // of his speed
    private const float Headway = 0.4f; // metres: who trembles on the spot gets no further
    private const float Steady = 0.9999f;

    private Vector3 _held, _stopped;
    private float _caughtFor, _stoppedFor;

    /// <summary>He is steered the same way as the last time.</summary>
    public bool IsSteady { get; private set; }

    /// <summary>He stands still; and seconds for which he has got no further, however he has trembled on the spot.</summary>
    public float HeldFor { get; private set; }

    /// <summary>The key that he still holds counts as a new one.</summary>
    public void Forget() => _held = default;

    /// <summary>Whether he gets on no more where he is steered, though he may still glide aside.</summary>
    /// <param name="here">Where he has got.</param>
    /// <param name="velocity">What he makes.</param>
    /// <param name="wanted">Where he is steered; 1 long at full tilt.</param>
    /// <param name="speed">What he would make on free ground.</param>
    /// <param name="seconds">Since the last time.</param>
    public bool Catches(Vector3 here, Vector3 velocity, Vector3 wanted, float speed, float seconds)
    {
        IsSteady = Vector3.Dot(wanted, _held) > Steady;
        _held = wanted;
        _caughtFor = IsSteady && Vector3.Dot(velocity, wanted) < Hardly * speed ? _caughtFor + seconds : 0;
        _stoppedFor += seconds;
        if (!IsSteady || Vector3.Distance(here, _stopped) > Headway) (_stopped, _stoppedFor) = (here, 0);
        HeldFor = velocity.WithY(0).Length() < Still * speed ? _stoppedFor : 0;
        return _caughtFor > After;
    }
}
