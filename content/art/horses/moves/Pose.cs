using System.Runtime.InteropServices;

namespace Content.Art.Horses;

/// <summary>
/// A pose as plain numbers, so that mixing two poses is a simple blend. Legs are given by where their hooves are and
/// are solved last: whatever is mixed, the feet stay on the ground.
/// </summary>
public readonly ref partial struct Pose(Span<float> numbers)
{
    public const int Length = Skeleton.Count * 3 + 4 * 4 + 3;

    private static readonly Vector3 ToeOfHoof = new(0, -0.15f, 0.115f); // from the fetlock

    private readonly Span<float> _numbers = numbers;

    /// <summary>Pitch (nose down), yaw (right) and roll of each bone against its parent. Lids only use the first: how far they close.</summary>
    public Span<Vector3> Turn => MemoryMarshal.Cast<float, Vector3>(_numbers[..(Skeleton.Count * 3)]);

    /// <summary>For FL, FR, BL, BR: how far the toe is from its place at rest, and how far the heel is lifted.</summary>
    public Span<Vector4> Hoof => MemoryMarshal.Cast<float, Vector4>(_numbers.Slice(Skeleton.Count * 3, 16));

    /// <summary>How far the body is from its place at rest.</summary>
    public ref Vector3 Body => ref MemoryMarshal.Cast<float, Vector3>(_numbers[^3..])[0];

    public ref Vector3 this[Bone bone] => ref Turn[(int)bone];

    /// <summary>Becomes keep times itself plus add times the other.</summary>
    public void Mix(Pose other, float keep, float add)
    {
        for (var i = 0; i < _numbers.Length; i++) _numbers[i] = _numbers[i] * keep + other._numbers[i] * add;
    }

    /// <summary>Rocks the whole body about its middle instead of its hips.</summary>
    public void Rock(float pitch)
    {
        this[Bone.Hips].X += pitch;
        Body.Y += 0.34f * MathF.Sin(pitch);
    }

    /// <summary>Where a leg's toe is at rest.</summary>
    public static Vector3 ToToe(Proportions build, int leg)
    {
        var hoof = (int)Bone.HoofFL + 3 * leg;
        return build.Joint[hoof] + build.Scale[hoof] * ToeOfHoof;
    }
}
