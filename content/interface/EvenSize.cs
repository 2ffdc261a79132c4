namespace Content.Interface;

/// <summary>
/// What floats in the world is as large before the rider as over him, and not twice as large because the camera is nearer to it. In great moments,
/// to which the camera comes close on purpose, it keeps its own size.
/// </summary>
internal sealed class EvenSize(float unitsInMetres) : Component, ISightStep
{
    private const float OverRider = 12.5f; // metres from the camera
    private const float Seconds = 0.5f;

    private ICameraController? _camera;
    private float _share = 1; // of what evens it out

    void ILateStep.LateStep(float seconds)
    {
        if (World.Views.Camera?.Object.Position is not { } eye) return;
        _share = _share.Toward(_camera is { IsCloseUp: true } ? 0 : 1, seconds / Seconds);
        var nearer = MathF.Min(Vector3.Distance(eye, Object.Position) / OverRider, 1);
        Object.LocalScale = new(unitsInMetres * float.Lerp(1, nearer, _share));
    }

    [Inject]
    private void Construct(ICameraController? camera = null) => _camera = camera;
}
