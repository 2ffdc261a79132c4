/// <summary>Turns evenly, in step with everything that moves by force.</summary>
public sealed class RotateAroundAxis : Component, IFixedStep
{
    /// <summary>In degrees a second.</summary>
    public float Speed { get; init; } = 30;

    public Vector3 RotationAxis { get; init; }

    void IFixedStep.FixedStep(float seconds)
    {
        if (RotationAxis == default) return;
        var turn = Quaternion.CreateFromAxisAngle(Vector3.Normalize(RotationAxis), float.DegreesToRadians(Speed * seconds));
        Object.LocalRotation = Quaternion.Normalize(Object.LocalRotation * turn);
    }
}
