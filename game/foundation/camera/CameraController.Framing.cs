namespace GameModules.Services.CameraService;

// What comes to stand beside the rider is taken into the picture with him, and stays there when he makes room for it.
public sealed partial class CameraController
{
    private Framing? _framing;

    public bool IsFraming => _framing != null;

    private Vector3 RestingAim => _followBaseAim + (_framing?.Aside ?? default);

    public void Frame(Framing framing) => Reframe(framing);

    public void Unframe()
    {
        if (IsFraming) Reframe(null);
    }

    public Vector3 Foresee(Vector3 spot, Framing framing)
    {
        var fromEye = Vector3.Transform(spot - EyeIn(framing), Quaternion.Inverse(Angles.Look(-UprightOffset)));
        var seen = MainCamera.ToView(MainCamera.Object.ToWorld(fromEye)); // it may be elsewhere now, and still see more after a gallop
        var nearer = HalfPicture(MainCamera.FieldOfView) / HalfPicture(_followFOV);
        return new(0.5f + (seen.X - 0.5f) * nearer, 0.5f + (seen.Y - 0.5f) * nearer, seen.Z);
    }

    private static float HalfPicture(float fieldOfView) => MathF.Tan(float.DegreesToRadians(fieldOfView / 2));

    private Vector3 EyeIn(Framing framing) =>
        FollowVirtualCamera.Follow!.Position + _followBaseAim + framing.Aside + UprightOffset * framing.Distance;

    /// <summary>Who has just worked, or looks at his horse, sees nothing else rise from so near by.</summary>
    private void Reframe(Framing? framing)
    {
        _framing = framing;
        FollowVirtualCamera.HeldAt = IsFraming ? FollowVirtualCamera.Follow?.Position : null;
        LeanBack();
    }
}
