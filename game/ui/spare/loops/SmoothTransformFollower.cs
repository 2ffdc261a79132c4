/// <summary>Glides after another object.</summary>
internal sealed class SmoothTransformFollower : Component, ILateStep
{
    private float _delayTimer;

    public SceneObject? Target { get; set; }
    /// <summary>
    /// Added to the target's position as it is, without turning along with the target.
    /// </summary>
    public Vector3 PositionOffset { get; init; }

    /// <summary>Shares of the way a second.</summary>
    public float PositionLerpSpeed { get; init; } = 10;
    public float RotationLerpSpeed { get; init; } = 10;

    public bool FollowPosition { get; init; } = true;
    public bool FollowRotation { get; init; } = true;
    public float StartDelay { get; init; }

    void ILateStep.LateStep(float seconds)
    {
        // Without a living target nothing moves, and the start delay does not count on either.
        if (!Target.IsAlive()) return;
        _delayTimer += seconds;
        if (_delayTimer < StartDelay) return;
        // The share is held to 1 so that a long frame cannot shoot past the target. At speed 10, a
        // frame of 0.02 seconds covers 0.2 of the gap, and one of 0.1 seconds or more covers all
        // of it.
        if (FollowPosition) Object.Position = Vector3.Lerp(Object.Position, Target.Position + PositionOffset, Math.Clamp(seconds * PositionLerpSpeed, 0, 1));
        if (FollowRotation) Object.Rotation = Quaternion.Slerp(Object.Rotation, Target.Rotation, Math.Clamp(seconds * RotationLerpSpeed, 0, 1));
    }

    /// <summary>
    /// Each enabling waits for the whole StartDelay again.
    /// </summary>
    protected override void OnEnabled() => _delayTimer = 0;
}
