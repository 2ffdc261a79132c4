namespace Content.Art.Horses;

/// <summary>Keeps a horse in step: its hooves stand still on the ground while it passes under them, at every speed.</summary>
public sealed class Steps
{
    private const float AtLeast = 1.1f; // metres per second, for a horse that wants to go and does not get on
    private const float Standing = 0.08f, FullyGoing = 0.6f; // metres per second
    private const float CatchesUp = 10; // shares a second by which a lifted hoof finds back into its gait
    private const float Furthest = 0.55f; // metres from its place at rest, a little more than in any gait: there a hoof slides along
    private const int MostRounds = 1000; // beyond that a float is too coarse to count them

    private readonly (float Z, float Drift, bool Stood)[] _feet = new (float, float, bool)[4];
    private float _round, _seconds;
    private bool _isGoing; // in this frame, and not in the air
    private float _way; // -1 while it steps back, and else 1

    /// <summary>Metres per second.</summary>
    public float Speed { get; private set; }

    public void Advance(Animator animator, float seconds)
    {
        var wants = MathF.Max(animator.GetFloat(Cues.Velocity), animator.GetFloat(Cues.Speed));
        Speed = animator.Pace > Standing ? animator.Pace : MathF.Min(wants, 1) * AtLeast;
        _way = animator.GetFloat(Cues.Velocity) < 0 ? -1 : 1;
        _seconds = seconds;
        if (!_isGoing) Array.Clear(_feet);
        _isGoing = false;
        if (Speed <= 0) return;
        var gait = Gait.At(Speed);
        var before = _round;
        _round += _way * seconds / gait.Seconds;
        for (var leg = 0; leg < 4; leg++)
            if (MathF.Floor(_round - gait.Landing[leg]) != MathF.Floor(before - gait.Landing[leg]) && animator.State != Clips.Jump.Name) animator.Report("Step");
        _round %= MostRounds;
    }

    /// <summary>Goes on in its gait, over a pose that stands. Hooves that go are never mixed with standing ones.</summary>
    public void Lay(Pose pose)
    {
        if (Speed <= 0) return;
        _isGoing = true;
        Span<float> numbers = stackalloc float[Pose.Length];
        numbers.Clear();
        var going = new Pose(numbers);
        Gait.At(Speed).Shape(going, _round - MathF.Floor(_round));
        for (var leg = 0; leg < 4; leg++) going.Hoof[leg] = Plant(leg, going.Hoof[leg]);
        var share = Clips.Ramp(0, FullyGoing, Speed);
        pose.Mix(going, 1 - share, share);
        going.Hoof.CopyTo(pose.Hoof);
    }

    /// <summary>A hoof that stands goes back exactly as fast as the horse goes forward, or the other way round, also while the speed changes.</summary>
    private Vector4 Plant(int leg, Vector4 hoof)
    {
        ref var foot = ref _feet[leg];
        var stands = hoof.Y == 0;
        foot.Drift = stands && foot.Stood
            ? Math.Clamp(foot.Z - _way * Speed * _seconds, -Furthest, Furthest) - hoof.Z
            : foot.Drift * (1 - MathF.Min(CatchesUp * _seconds, 1));
        hoof.Z += foot.Drift;
        foot.Z = hoof.Z;
        foot.Stood = stands;
        return hoof;
    }
}
