/// <summary>A figure of one bone, whose pose is a single number: how far it has gone along x.</summary>
internal sealed class OneBone : Skeleton
{
    public override ReadOnlySpan<string> Bones => new[] { "Hand" };
    public override int PoseLength => 1;

    /// <summary>A figure that does one thing on the trigger of that name, and tells the name at a moment of it.</summary>
    public static Animator Doing(string what, float tellsAt = 0)
    {
        Clip rest = new("Rest", 1, true, static (_, _) => { }), deed = new(what, 1, false, static (_, _) => { }, new ClipEvent(tellsAt, what));
        MotionStep[] steps = [new("Rest", what, animator => animator.Take(new(what)), 0), new(what, "Rest", AtEnd: true)];
        return new(new OneBone(), new MotionLayer("Base", [new("Rest", rest), new(what, deed)], steps));
    }

    public override void Rest(Span<float> pose) => pose.Clear();
    public override Vector3 Travel(ReadOnlySpan<float> pose) => new(pose[0], 0, 0);
    public override void Solve(Animator animator, ReadOnlySpan<float> pose, Span<Matrix4x4> bones) => bones[0] = Matrix4x4.CreateTranslation(pose[0], 0, 0);
    public override Matrix4x4 Joint(int bone) => Matrix4x4.Identity;
}
