namespace GameCore.Gameplay;

/// <summary>What carries the rider about: the feet or a horse.</summary>
public interface IPlayerMoveController
{
    SceneObject Transform { get; }

    bool IsEnabled { get; set; }

    bool IsMoving { get; }

    /// <summary>At most, in metres per second.</summary>
    float MoveSpeed { get; }

    void Initialize();

    void AddSpeed(float delta);

    float GetRelativeSpeed();

    float GetSpeed();

    void Move(Vector2 axis);

    /// <summary>Goes a few steps by itself. Whoever steers is heard at once.</summary>
    void StepUpTo(Vector3 spot);

    /// <summary>It is on such a way now.</summary>
    bool IsStepping { get; }

    /// <summary>It still has its head or its back to what it was to turn to.</summary>
    bool IsTurning { get; }

    void EnableFullBodyLookAt(IDynamicPosition target);

    void DisableLookAtTarget();
}
