using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Content.Art.People;

/// <summary>
/// A whole pose as a few handles that one can think in; <see cref="Solve"/> finds the bones. Turns are (pitch, yaw, roll) in
/// radians: forward, right, left. All fields are numbers, so that poses mix like numbers; those of the upper body come last.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public partial record struct Pose
{
    public Vector3 Root; // how far the clip has carried the person away; whoever places the person adds it
    public Vector3 Hips, HipsTurn;
    public Foot LeftFoot, RightFoot;
    public float Squash;

    public Vector3 Bend, Head;
    public Hand LeftHand, RightHand;
    public float Blink, Smile, Mouth, Frown; // 0 to 1, Smile from -1
    public Vector2 Plait;

    /// <summary>So many numbers move the legs and the hips.</summary>
    public const int LowerBody = 22;

    public static readonly Pose Stand = new()
    {
        LeftFoot = new(new(-0.11f, 0, 0), 0, -0.15f),
        RightFoot = new(new(0.11f, 0, 0), 0, 0.15f),
        LeftHand = new(new(-0.235f, 0.65f, 0.03f), new(0.25f, 0, 1)),
        RightHand = new(new(0.235f, 0.65f, 0.03f), new(-0.25f, 0, 1)),
    };

    public static Pose Mix(in Pose a, in Pose b, float share) => Mix(a, b, share, share);

    /// <summary>Mixes two poses, with a share of its own for the upper body.</summary>
    public static Pose Mix(in Pose a, in Pose b, float lower, float upper)
    {
        var result = a;
        Span<float> to = Numbers(ref result), from = Numbers(ref Unsafe.AsRef(in b));
        for (var i = 0; i < to.Length; i++) to[i] += (from[i] - to[i]) * (i < LowerBody ? lower : upper);
        return result;
    }

    public static Span<float> Numbers(ref Pose pose) => MemoryMarshal.Cast<Pose, float>(new Span<Pose>(ref pose));

    /// <summary>This pose with both arms alike; x is how far the hands are from the middle.</summary>
    public readonly Pose Arms(float x, float y, float z, float elbow = 0.3f) => this with
    {
        LeftHand = new(new(-x, y, z), Vector3.UnitZ, elbow),
        RightHand = new(new(x, y, z), Vector3.UnitZ, elbow),
    };

    /// <summary>This pose as a mirror shows it.</summary>
    public readonly Pose Mirrored => this with
    {
        Root = Root with { X = -Root.X },
        Hips = Hips with { X = -Hips.X },
        HipsTurn = Flip(HipsTurn),
        Bend = Flip(Bend),
        Head = Flip(Head),
        Plait = Plait with { X = -Plait.X },
        LeftFoot = Flip(RightFoot),
        RightFoot = Flip(LeftFoot),
        LeftHand = Flip(RightHand),
        RightHand = Flip(LeftHand),
    };

    private static Vector3 Flip(Vector3 turn) => new(turn.X, -turn.Y, -turn.Z);

    private static Foot Flip(Foot foot) => foot with { Position = foot.Position with { X = -foot.Position.X }, Yaw = -foot.Yaw };

    private static Hand Flip(Hand hand) => hand with { Position = hand.Position with { X = -hand.Position.X }, Grip = hand.Grip with { X = -hand.Grip.X } };

    /// <summary>This pose elsewhere.</summary>
    public readonly Pose Moved(Vector3 by) => this with
    {
        Hips = Hips + by,
        LeftFoot = LeftFoot with { Position = LeftFoot.Position + by },
        RightFoot = RightFoot with { Position = RightFoot.Position + by },
    };

    /// <summary>A point beside the person, for a hand that holds on to something there.</summary>
    public readonly Vector3 FromChest(Vector3 point) => Vector3.Transform(point, ToChest);

    /// <summary>From the person to where hands are measured.</summary>
    public readonly Matrix4x4 ToChest
    {
        get
        {
            Matrix4x4.Invert(Turn(Bone.Chest, Bend / 2) * Turn(Bone.Waist, Bend / 2) * Turn(Bone.Hips, HipsTurn) * Matrix4x4.CreateTranslation(Hips), out var inverse);
            return inverse;
        }
    }
}
