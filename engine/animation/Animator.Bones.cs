using System.Numerics;

namespace Engine;

// Bones are worked out only for figures that are seen or that carry something.
public sealed partial class Animator
{
    private readonly (SceneObject? Target, float Weight)[] _reaches = new (SceneObject?, float)[4];
    private readonly Matrix4x4[] _bones;
    private SceneObject?[]? _objects;
    private bool _isSolved, _isFollowed;

    /// <summary>The line of the bone texture that holds it in the frame with this number.</summary>
    internal (long Frame, int Line) Drawn { get; set; } = (-1, 0);

    /// <summary>What the face turns to, and how much, from 0 to 1.</summary>
    public Vector3 LookTarget { get; private set; }
    public float LookWeight { get; private set; }

    /// <summary>From the mesh as it was made to the mesh as it is posed now.</summary>
    public ReadOnlySpan<Matrix4x4> Bones
    {
        get
        {
            Solve();
            return _bones;
        }
    }

    /// <summary>An object that follows a bone, for whoever hangs something there.</summary>
    public SceneObject Bone(string name)
    {
        var number = Skeleton.Bones.IndexOf(name);
        if (number < 0) throw new ArgumentException($"{Object.Path} has no bone {name}.");
        _objects ??= new SceneObject?[_bones.Length];
        if (_objects[number] is { } made && made.IsAlive()) return made;
        var bone = _objects[number] = Object.AddChild(name);
        _isFollowed = true;
        Solve();
        Put(bone, number);
        return bone;
    }

    /// <summary>Bends a hand or a foot toward a target, from 0 (not at all) to 1.</summary>
    public void Reach(Limb limb, SceneObject? target, float weight) => _reaches[(int)limb] = (target, weight);

    public void LookAt(Vector3 target, float weight) => (LookTarget, LookWeight) = (target, weight);

    /// <summary>Where a limb is to reach, seen from the figure, and how much of it; nothing if it hangs free.</summary>
    public float Reaching(Limb limb, out Matrix4x4 target)
    {
        var (what, weight) = _reaches[(int)limb];
        target = default;
        if (weight <= 0 || !what.IsAlive()) return 0;
        if (what.FindAbove<Animator>() is { } other && other != this) other.Solve(); // a rein is held where the horse has it now
        Matrix4x4.Invert(Object.Matrix, out var back);
        target = what.Matrix * back;
        return weight;
    }

    internal void SolveIfFollowed()
    {
        if (_isFollowed) Solve();
    }

    private void Solve()
    {
        if (_isSolved) return;
        _isSolved = true;
        Skeleton.Solve(this, _pose, _bones);
        if (_objects == null) return;
        for (var i = 0; i < _objects.Length; i++)
            if (_objects[i] is { } bone) Put(bone, i);
    }

    private void Put(SceneObject bone, int number)
    {
        var matrix = Skeleton.Joint(number) * _bones[number];
        var (x, y, z) = (Row(matrix.M11, matrix.M12, matrix.M13), Row(matrix.M21, matrix.M22, matrix.M23), Row(matrix.M31, matrix.M32, matrix.M33));
        bone.LocalScale = new(x.Length(), y.Length(), z.Length());
        x = Vector3.Normalize(x);
        y = Vector3.Normalize(y - x * Vector3.Dot(x, y));
        z = Vector3.Cross(x, y);
        bone.LocalRotation = Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
        bone.LocalPosition = matrix.Translation;

        static Vector3 Row(float x, float y, float z) => new(x, y, z);
    }
}
