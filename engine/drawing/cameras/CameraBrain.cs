using System.Numerics;

namespace Engine;

/// <summary>Moves the camera on its object: it shows the live virtual camera, and blends whenever another one becomes live.</summary>
public sealed class CameraBrain : Component
{
    private const float ShakeSpeed = 40; // radians a second

    private VirtualCamera? _live;
    private Vector3 _position, _fromPosition;
    private Quaternion _rotation = Quaternion.Identity, _fromRotation;
    private float _fieldOfView = 40, _fromFieldOfView, _shake, _shakeSeconds, _shakeLeft;
    private IDisposable? _hook;

    public Blend DefaultBlend { get; set; } = new(BlendStyle.EaseInOut, 2);

    /// <summary>Decides each blend: from which camera, to which, and the blend it would be.</summary>
    public Func<VirtualCamera?, VirtualCamera, Blend, Blend>? BlendOverride { get; set; }

    /// <summary>The running blend, if there is one.</summary>
    public ActiveBlend? ActiveBlend { get; private set; }

    public VirtualCamera? Live => _live;

    /// <summary>Trembles by so many metres, less and less.</summary>
    public void Shake(float strength, float seconds)
    {
        _shake = strength;
        _shakeSeconds = seconds;
        _shakeLeft = seconds;
    }

    protected override void OnEnabled() => _hook = World.Frame.On(Phase.Cameras, Update);

    protected override void OnDisabled() => _hook?.Dispose();

    private void Update()
    {
        var cameras = World.Views.VirtualCameras;
        var seconds = World.Clock.Delta;
        foreach (var camera in cameras) camera.Update(seconds);
        if (cameras.Count > 0 && cameras[^1] is var next && next != _live) Change(next);
        if (_live == null) return;
        if (_live.IsAlive() && !_live.IsWorking) _live.Update(seconds);

        _position = _live.Position;
        _rotation = _live.Rotation;
        _fieldOfView = _live.FieldOfView;
        if (ActiveBlend is { } blend) Mix(blend, seconds);
        Object.Place(_position + Tremble(), _rotation);
        if (Object.Find<Camera>() is not { } eye) return;
        eye.FieldOfView = _fieldOfView;
        eye.Interest = _live.Follow.IsAlive() ? Vector3.Distance(_position, _live.Follow.Position) : eye.Interest;
    }

    /// <summary>Takes the picture back toward the camera that is being left, which goes on following its target meanwhile.</summary>
    private void Mix(ActiveBlend blend, float seconds)
    {
        blend.Elapsed += World.Clock.RealDelta;
        if (blend.From is { } from && from.IsAlive())
        {
            from.Update(seconds);
            _fromPosition = from.Position;
            _fromRotation = from.Rotation;
        }
        var share = blend.Share;
        _position = Vector3.Lerp(_fromPosition, _position, share);
        _rotation = Quaternion.Slerp(_fromRotation, _rotation, share);
        _fieldOfView = float.Lerp(_fromFieldOfView, _fieldOfView, share);
        if (blend.IsComplete) ActiveBlend = null;
    }

    private void Change(VirtualCamera next)
    {
        var before = _live;
        var wasBlending = ActiveBlend != null;
        _live = next;
        if (before == null) return; // nothing was shown yet
        _fromPosition = _position;
        _fromRotation = _rotation;
        _fromFieldOfView = _fieldOfView;
        var blend = BlendOverride?.Invoke(before, next, DefaultBlend) ?? DefaultBlend;
        ActiveBlend = blend.Style == BlendStyle.Cut || blend.Seconds <= 0 ? null : new(wasBlending ? null : before, next, blend);
    }

    private Vector3 Tremble()
    {
        if (_shakeLeft <= 0) return default;
        _shakeLeft -= World.Clock.Delta;
        var strength = _shake * MathF.Max(_shakeLeft, 0) / _shakeSeconds;
        var time = (float)World.Clock.Time * ShakeSpeed; // each axis at a pace of its own, so that no pattern shows
        return new Vector3(MathF.Sin(time), MathF.Sin(time * 1.31f + 1), MathF.Sin(time * 0.83f + 2)) * strength;
    }
}
