namespace Content.Art.Horses;

/// <summary>The bones of one horse. A small horse has the proportions of a foal; tail, mane and ears swing after the body.</summary>
public sealed class HorseSkeleton : Engine.Skeleton
{
    private static readonly string[] Names = Enum.GetNames<Bone>();

    private readonly Proportions _build = new();
    private readonly Sway _sway = new();
    private readonly Quaternion[] _turns = new Quaternion[Skeleton.Count];
    private readonly Vector3[] _places = new Vector3[Skeleton.Count];

    public override ReadOnlySpan<string> Bones => Names;
    public override int PoseLength => Pose.Length;

    /// <summary>Where it is in its gait.</summary>
    public Steps Steps { get; } = new();

    public override void Rest(Span<float> pose) => pose.Clear();

    public override void Advance(Animator animator, float seconds) => Steps.Advance(animator, seconds);

    public override void Follow(Animator animator, Span<float> pose, float seconds) => _sway.Step(animator.Object.Matrix, seconds);

    public override void Solve(Animator animator, ReadOnlySpan<float> pose, Span<Matrix4x4> bones)
    {
        Span<float> own = stackalloc float[Pose.Length];
        pose.CopyTo(own);
        _build.Fit(animator.Object.Scale.Y, animator.GetFloat(Cues.Character));
        new Pose(own).Solve(_build, _turns, _places, _sway);
        Pose.Write(_build, _turns, _places, bones);
    }

    public override Matrix4x4 Joint(int bone) => Matrix4x4.CreateTranslation(Skeleton.Joint[bone]);
}
