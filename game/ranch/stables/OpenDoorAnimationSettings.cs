namespace GameCore.Gameplay.Breeding;

/// <summary>How a key comes, turns in its lock, and lets a door spring open. Times are seconds, angles degrees.</summary>
public sealed class OpenDoorAnimationSettings
{
    public Vector3 KeyAppearScale { get; init; } = Vector3.One;
    public float KeyAppearDuration { get; init; } = 0.3f;
    public Easing KeyAppearEase { get; init; } = Ease.OutBack;
    public Vector3 KeyTargetLocalPos { get; init; }
    public float KeyMoveDuration { get; init; } = 0.5f;

    /// <summary>One of the key's own axes.</summary>
    public Vector3 KeyRotateAxis { get; init; } = Vector3.UnitY;

    public float KeyRotateAngle { get; init; } = 360;
    public float KeyRotateDuration { get; init; } = 1;
    public Easing KeyRotateEase { get; init; } = Ease.Linear;
    public float LockDisappearDuration { get; init; } = 0.3f;
    public Easing LockDisappearEase { get; init; } = Ease.InBack;
    public float DoorShakeStrength { get; init; } = 5;
    public float DoorShakeDuration { get; init; } = 0.5f;

    /// <summary>The share of the shaking after which the leaves begin to swing.</summary>
    public float DoorOpenStartNormalized { get; init; } = 0.6f;

    public float DoorOpenAngle { get; init; } = 90;
    public float DoorOpenDuration { get; init; } = 1;
    public Easing DoorOpenEase { get; init; } = Ease.OutCubic;

    public Template? AppearVFX { get; init; }
    public Template? DisappearVFX { get; init; }
    public Template? OpenVFX { get; init; }
}
