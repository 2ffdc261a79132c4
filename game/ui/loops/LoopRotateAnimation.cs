namespace KestrumTemplates.RvPlacements;

/// <summary>Turns at an even speed.</summary>
public sealed class LoopRotateAnimation : Component, IFrameStep
{
    private bool _isRotating;

    /// <summary>In degrees a second.</summary>
    public float RotationSpeed { get; init; } = 50;

    public Vector3 RotationAxis { get; init; }

    public void StartRotating() => _isRotating = true;

    public void StopRotating() => _isRotating = false;

    void IFrameStep.FrameStep(float seconds)
    {
        if (!_isRotating || RotationAxis == default) return;
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(RotationAxis), float.DegreesToRadians(RotationSpeed * seconds));
        Object.LocalRotation = Quaternion.Normalize(Object.LocalRotation * turn);
    }

    protected override void OnEnabled() => StartRotating();

    protected override void OnDisabled() => StopRotating();
}
