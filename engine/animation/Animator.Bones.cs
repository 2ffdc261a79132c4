using System.Numerics;

namespace Engine;

// A figure is posed only when it is drawn, or when somebody asks where a thing is that hangs on its bones.
public sealed partial class Animator
{
    private readonly (SceneObject? Target, float Weight)[] _reaches = new (SceneObject?, float)[4];
    private readonly Matrix4x4[] _bones;
    private readonly List<(int Number, SceneObject Object)> _followers = [];
    private readonly Action _solve;
    private bool _isSolved, _isPosed = true; // until its first step it rests
    private float _sincePosed;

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
        foreach (var follower in _followers)
            if (follower.Number == number && follower.Object.IsAlive()) return follower.Object;
        var bone = Object.Add(new SceneObject(name) { IsBone = true });
        _followers.RemoveAll(static follower => !follower.Object.IsAlive());
        _followers.Add((number, bone));
        Solve();
        Put(bone, number);
        return bone;
    }

    /// <summary>Bends a hand or a foot toward a target, from 0 (not at all) to 1.</summary>
    public void Reach(Limb limb, SceneObject? target, float weight) => _reaches[(int)limb] = (target, weight);

    public void LookAt(Vector3 target, float weight)
    {
        LookTarget = target;
        LookWeight = weight;
    }

    /// <summary>Where a limb is to reach, seen from the figure, and how much of it; nothing if it hangs free.</summary>
    public float Reaching(Limb limb, out Matrix4x4 target)
    {
        var (what, weight) = _reaches[(int)limb];
        target = default;
        if (weight <= 0 || !what.IsAlive()) return 0;
        Matrix4x4.Invert(Object.Matrix, out var back);
        target = what.Matrix * back;
        return weight;
    }

    private void ForgetPose(float seconds)
    {
        _isPosed = false;
        _isSolved = false;
        _sincePosed += seconds;
        foreach (var (_, bone) in _followers) bone.PlaceOnDemand(_solve);
    }

    private void Pose()
    {
        _isPosed = true;
        Skeleton.Rest(_pose);
        foreach (var layer in _layers)
            if (Shows(layer)) layer.LayOver(this, _pose);
        Skeleton.Follow(this, _pose, _sincePosed);
        _sincePosed = 0;
    }

    private void Solve()
    {
        if (_isSolved) return;
        _isSolved = true;
        if (!_isPosed) Pose();
        Skeleton.Solve(this, _pose, _bones);
        foreach (var (number, bone) in _followers) Put(bone, number);
    }

    private void Put(SceneObject bone, int number)
    {
        var matrix = Skeleton.Joint(number) * _bones[number];
        var x = Row(matrix.M11, matrix.M12, matrix.M13);
        var y = Row(matrix.M21, matrix.M22, matrix.M23);
        var z = Row(matrix.M31, matrix.M32, matrix.M33);
        bone.LocalScale = new(x.Length(), y.Length(), z.Length());
        x = Vector3.Normalize(x);
        y = Vector3.Normalize(y - x * Vector3.Dot(x, y));
        z = Vector3.Cross(x, y);
        bone.LocalRotation = Quaternion.CreateFromRotationMatrix(new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1));
        bone.LocalPosition = matrix.Translation;

        static Vector3 Row(float x, float y, float z) => new(x, y, z);
    }
}
