/*
 * A skeleton whose whole pose is one number, the phase of its gait. Solve hands that number to
 * Pose, which turns it into a matrix for each bone by sines alone, without reading the animator.
 * Names, Parents and Joints share one bone index, so they have to change together.
 */
namespace Content.Bench;

/// <summary>A figure of 24 bones with the simplest of gaits: what it costs to show it is the engine's part.</summary>
internal sealed class PlainHorse : Skeleton
{
    public const int BoneCount = 24;

    private const int Neck = 2, Head = 4, Tail = 8, Legs = 11, Mane = 23;

    private static readonly string[] Names = [.. Enumerable.Range(0, BoneCount).Select(bone => $"Bone{bone}")];
    /// <summary>
    /// A parent stands before its children, since Pose reads its matrix in the same pass; -1 marks
    /// the root.
    /// </summary>
    private static readonly int[] Parents = [-1, 0, 1, 2, 3, 4, 4, 4, 0, 8, 9, 1, 11, 12, 1, 14, 15, 0, 17, 18, 0, 20, 21, 3];
    private static readonly Vector3[] Joints = [.. Enumerable.Range(0, BoneCount)
        .Select(bone => new Vector3(bone % 3 - 1, 1 + bone % 4 * 0.2f, bone * 0.05f) * 0.3f)];

    public override ReadOnlySpan<string> Bones => Names;
    public override int PoseLength => 1;

    /// <summary>Each bone turns about its joint and takes along what hangs on it.</summary>
    public static void Pose(float phase, Span<Matrix4x4> bones)
    {
        for (var bone = 0; bone < BoneCount; bone++)
        {
            var (x, z) = (0f, 0f);
            if (bone is >= Neck and <= Head) x = 0.06f * MathF.Sin(phase * 2 - bone);
            else if (bone is >= Tail and < Legs) z = 0.22f * MathF.Sin(phase * 1.3f - bone * 0.7f);
            else if (bone is >= Legs and < Mane) x = 0.45f * MathF.Sin(phase + (bone - Legs) / 3 * MathF.PI);
            var turn = Matrix4x4.CreateFromYawPitchRoll(0, x, z);
            // This shift keeps the joint where it is while the bone turns about it.
            turn.Translation = Joints[bone] - Vector3.TransformNormal(Joints[bone], turn);
            bones[bone] = Parents[bone] < 0 ? turn : turn * bones[Parents[bone]];
        }
    }

    public override void Rest(Span<float> pose) => pose.Clear();

    public override void Solve(Animator animator, ReadOnlySpan<float> pose, Span<Matrix4x4> bones) => Pose(pose[0], bones);

    public override Matrix4x4 Joint(int bone) => Matrix4x4.CreateTranslation(Joints[bone]);
}
