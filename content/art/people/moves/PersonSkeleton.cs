using System.Runtime.InteropServices;

namespace Content.Art.People;

/// <summary>The bones of one person. Eyes blink by themselves, and loose hair trails behind the head.</summary>
public sealed class PersonSkeleton : Engine.Skeleton
{
    private Vector3 _head;
    private float? _blinkOffset;
    private Vector2 _plait, _plaitSpeed;

    public override ReadOnlySpan<string> Bones => Bone.Names;
    public override int PoseLength => Marshal.SizeOf<Pose>() / sizeof(float);

    /// <summary>Where in the gait the person is, from 0 to 1.</summary>
    public float Phase { get; private set; }

    public override void Rest(Span<float> pose) => As(pose) = Pose.Stand;

    public override Vector3 Travel(ReadOnlySpan<float> pose) => MemoryMarshal.Cast<float, Pose>(pose)[0].Root;

    public override void Advance(Animator animator, float seconds)
    {
        var before = Phase;
        Phase += seconds * (animator.Is(Cues.IsRiding) ? 2 : Gait.Cadence(animator.Pace));
        if (animator.Pace > 0.3f && !animator.Is(Cues.IsRiding) && (int)(Phase * 2) != (int)(before * 2)) animator.Report("Step");
        Phase -= MathF.Floor(Phase);
    }

    public override void Follow(Animator animator, Span<float> numbers, float seconds)
    {
        ref var pose = ref As(numbers);
        // By where somebody first stood, so that no two blink together, and never in his first moments, when a picture may be taken.
        _blinkOffset ??= MathF.Abs(animator.Object.Position.X * 0.37f + animator.Object.Position.Z * 0.61f) % 0.5f;
        var blink = (animator.Age * 0.3f + _blinkOffset.Value) % 1; // every three seconds, for a sixth of one
        pose.Blink = MathF.Max(pose.Blink, 1 - MathF.Abs(blink - 0.97f) * 40);
        Sway(ref pose, animator.Pace, seconds);
    }

    public override void Solve(Animator animator, ReadOnlySpan<float> numbers, Span<Matrix4x4> bones)
    {
        var pose = MemoryMarshal.Cast<float, Pose>(numbers)[0];
        if (animator.LookWeight > 0) Look(animator, ref pose);
        Reach(animator, Limb.LeftFoot, ref pose.LeftFoot);
        Reach(animator, Limb.RightFoot, ref pose.RightFoot);
        Reach(animator, Limb.LeftHand, ref pose.LeftHand, pose);
        Reach(animator, Limb.RightHand, ref pose.RightHand, pose);
        pose.Solve(bones);
    }

    public override Matrix4x4 Joint(int bone) => bone is Bone.LeftHand or Bone.RightHand ? Skeleton.Held(bone) : Matrix4x4.CreateTranslation(Skeleton.Joint[bone]);

    private static ref Pose As(Span<float> numbers) => ref MemoryMarshal.Cast<float, Pose>(numbers)[0];

    private static void Reach(Animator animator, Limb limb, ref Foot foot)
    {
        if (animator.Reaching(limb, out var target) is > 0 and var share) foot.Position = Vector3.Lerp(foot.Position, target.Translation, share);
    }

    private static void Reach(Animator animator, Limb limb, ref Hand hand, in Pose pose)
    {
        if (animator.Reaching(limb, out var target) is not (> 0 and var share)) return;
        if (animator.Is(Cues.IsRiding)) share *= 1 - MathF.Max(animator.LookWeight, Gait.Share(hand.Position.Y, 0.9f, 1.1f)); // who works or waves lets go of the reins
        var toChest = pose.ToChest;
        hand.Position = Vector3.Lerp(hand.Position, Vector3.Transform(target.Translation, toChest), share);
        hand.Grip = Vector3.Lerp(hand.Grip, Vector3.TransformNormal(new(target.M21, target.M22, target.M23), toChest), share);
    }

    /// <summary>Turns the face, as far as a neck can.</summary>
    private static void Look(Animator animator, ref Pose pose)
    {
        var toward = pose.FromChest(animator.Object.ToLocal(animator.LookTarget)) - Skeleton.Face;
        var yaw = Math.Clamp(MathF.Atan2(toward.X, toward.Z), -1.2f, 1.2f);
        var pitch = Math.Clamp(-MathF.Atan2(toward.Y, new Vector2(toward.X, toward.Z).Length()), -0.6f, 0.6f);
        pose.Head = Vector3.Lerp(pose.Head, new(pitch, yaw, 0), animator.LookWeight);
    }

    /// <summary>Loose hair trails behind the head like a weight on a spring.</summary>
    private void Sway(ref Pose pose, float speed, float seconds)
    {
        var lean = pose.HipsTurn + pose.Bend;
        var turn = pose.Bend.Y + pose.Head.Y;
        var head = pose.Hips + new Vector3(0.2f * turn - 0.5f * lean.Z, 0, 0.5f * lean.X);
        var pull = seconds > 0 ? (head - _head) / seconds : default;
        _head = head;
        seconds = MathF.Min(seconds, 0.03f); // a spring does not like long steps
        _plaitSpeed += ((new Vector2(-0.25f * pull.X, 0.09f * speed + 0.2f * MathF.Abs(pull.Y)) - _plait) * 160 - _plaitSpeed * 12) * seconds;
        pose.Plait = _plait = Vector2.Clamp(_plait + _plaitSpeed * seconds, new(-0.8f, -0.15f), new(0.8f, 0.9f));
    }
}
