using System.Numerics;

namespace Engine;

// Where the object is. Axes: x right, y up, z forward, left-handed, metres; a positive yaw turns right.
public sealed partial class SceneObject
{
    private Vector3 _position;
    private Quaternion _rotation = Quaternion.Identity;
    private Vector3 _scale = Vector3.One;
    private Matrix4x4 _matrix = Matrix4x4.Identity;
    private (Quaternion Rotation, Vector3 Scale) _inWorld = (Quaternion.Identity, Vector3.One);
    private bool _isOld; // both of these
    private Action? _placer; // owes it its place

    /// <summary>Grows whenever the object may stand elsewhere, so that others need not compare matrices.</summary>
    public int PlaceVersion { get; private set; }

    /// <summary>It may stand elsewhere from now on. Told once, until somebody reads its place again.</summary>
    internal event Action? Moving;

    public Vector3 LocalPosition
    {
        get => Placed._position;
        set
        {
            if (_position == value) return;
            _position = value;
            Moved();
        }
    }

    /// <summary>Its local position without the share that a layout has in it. What remembers this is right before and after any layout.</summary>
    public Vector3 OwnPosition
    {
        get => LocalPosition - LaidOutPosition;
        set => LocalPosition = LaidOutPosition + value;
    }

    /// <summary>Where a layout has put it; nowhere in the world.</summary>
    internal Vector3 LaidOutPosition { get; set; }

    public Quaternion LocalRotation
    {
        get => Placed._rotation;
        set
        {
            if (_rotation == value) return;
            _rotation = value;
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => Placed._scale;
        set
        {
            if (_scale == value) return;
            _scale = value;
            Moved();
        }
    }

    /// <summary>From its own space to the world's.</summary>
    public Matrix4x4 Matrix => Settled._matrix;

    public Vector3 Position
    {
        get => Parent == null ? _position : Matrix.Translation;
        set => LocalPosition = Parent == null ? value : Parent.ToLocal(value);
    }

    public Quaternion Rotation
    {
        get => Settled._inWorld.Rotation;
        set => LocalRotation = Parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    public Vector3 Scale
    {
        get => Settled._inWorld.Scale;
        set => LocalScale = Parent == null ? value : value / Vector3.Max(Vector3.Abs(Parent.Scale), new Vector3(1e-6f));
    }

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Rotation);

    public Vector3 Right => Vector3.Transform(Vector3.UnitX, Rotation);

    public Vector3 Up => Vector3.Transform(Vector3.UnitY, Rotation);

    /// <summary>Turned about the upright axis, in degrees; 0 looks along z.</summary>
    public float Yaw
    {
        get => Angles.YawOf(Forward);
        set => Rotation = Angles.Turn(0, value, 0);
    }

    public Vector3 ToWorld(Vector3 point) => Vector3.Transform(point, Matrix);

    public Vector3 ToLocal(Vector3 point) => Matrix4x4.Invert(Matrix, out var back) ? Vector3.Transform(point, back) : point - Position;

    public void Place(Vector3 position, Quaternion rotation)
    {
        Position = position;
        Rotation = rotation;
    }

    /// <summary>Stands at one point of the world and looks at another, upright.</summary>
    public void LookFrom(Vector3 from, Vector3 at) => Place(from, Angles.Look(at - from));

    /// <summary>It stands elsewhere now, but where is worked out only if somebody asks, for it or for anything below it.</summary>
    internal void PlaceOnDemand(Action placer)
    {
        _placer = placer;
        Moved();
    }

    private SceneObject Placed
    {
        get
        {
            if (_placer is not { } placer) return this;
            _placer = null;
            placer();
            return this;
        }
    }

    /// <summary>Where it is in the world is worked out once after each move, and only if somebody asks.</summary>
    private SceneObject Settled
    {
        get
        {
            if (!_isOld) return this;
            _matrix = Matrix4x4.CreateScale(LocalScale) * Matrix4x4.CreateFromQuaternion(_rotation);
            _matrix.Translation = _position;
            _inWorld = (_rotation, _scale);
            if (Parent?.Settled is { } above)
            {
                _matrix *= above._matrix;
                _inWorld = (above._inWorld.Rotation * _rotation, above._inWorld.Scale * _scale);
            }
            _isOld = false;
            return this;
        }
    }

    private void Moved()
    {
        PlaceVersion++;
        if (_isOld) return; // then all below it are marked, too
        _isOld = true;
        Moving?.Invoke();
        foreach (var child in _children) child.Moved();
    }
}
