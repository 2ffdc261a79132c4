namespace Engine;

/// <summary>
/// The listener of a camera. It hovers over the middle of the picture, not at the camera: what is seen is near, at any zoom, and what lies
/// below the camera is not.
/// </summary>
public sealed class Ear : Component, ILateStep
{
    private const float Height = 6; // what passes below does not leap from one side to the other
    private const float FlattestLook = 0.3f; // a look at the horizon would never meet the ground

    private Mixer _mixer = null!;

    [Inject]
    private void Construct(Mixer mixer) => _mixer = mixer;

    public void LateStep(float seconds)
    {
        var toGround = Object.Position.Y / MathF.Max(-Object.Forward.Y, FlattestLook);
        _mixer.Ear = (Object.Position + Object.Forward * toGround) with { Y = Height };
        _mixer.Heading = float.DegreesToRadians(Object.Yaw);
    }
}
