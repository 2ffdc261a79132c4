namespace GameCore.Gameplay.Riding;

/// <summary>A gallop is seen and felt: the picture widens, and every hoof that lands throws up dust. In water it splashes, however slow she goes.</summary>
public sealed class GallopFeel : Component, IFrameStep
{
    private const float Begins = 0.9f, Ends = 0.4f; // shares of the top speed

    private const int DropsOfStep = 12;

    private ICameraController _cameraController = null!;
    private bool _isGalloping;

    public required RidingMoveController Riding { get; init; }
    public required Animator Animator { get; init; }

    /// <summary>Lets out a little at each step.</summary>
    public required ParticleEmitter Dust { get; init; }

    /// <summary>Lets out a little at each step in a ford.</summary>
    public required ParticleEmitter Splash { get; init; }

    public int DustOfStep { get; init; } = 3;
    public float CameraFOV { get; init; } = 67;
    public float CameraFOVChangeDuration { get; init; } = 0.8f;

    private bool IsInWater => World.Space.IsWater(Object.Position);

    void IFrameStep.FrameStep(float seconds)
    {
        if (!Riding.IsEnabled) return; // in the air all stays as it is
        var isGalloping = Riding.GetRelativeSpeed() > (_isGalloping ? Ends : Begins);
        if (isGalloping == _isGalloping) return;
        _isGalloping = isGalloping;
        _cameraController.SetFollowCameraFOV(isGalloping ? CameraFOV : Riding.CameraFOV, CameraFOVChangeDuration);
    }

    protected override void OnEnabled() => Animator.Happened += Hear;

    protected override void OnDisabled() => Animator.Happened -= Hear;

    [Inject]
    private void Construct(ICameraController cameraController) => _cameraController = cameraController;

    private void Hear(string what)
    {
        if (what is not ("Land" or "Step")) return;
        if (IsInWater) Splash.Emit(DropsOfStep);
        else if (what == "Land" || _isGalloping && Riding.IsEnabled) Dust.Emit(DustOfStep);
    }
}
