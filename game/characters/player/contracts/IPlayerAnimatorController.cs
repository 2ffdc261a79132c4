namespace GameCore.Gameplay;

public interface IPlayerAnimatorController
{
    IAnimationEventsHandler EventsHandler { get; }

    /// <summary>Where the movement itself carries the figure.</summary>
    event Action<Vector3, Quaternion>? OnRootMove;

    void ApplyRootMotion(bool apply);

    void PlayMoveAnimation(float speed, bool isMoving);

    /// <summary>Swings on and on, or no more.</summary>
    void PlayAttackAnimation(bool play);

    void SetAttackNumber(int number);

    /// <summary>A little hop of joy.</summary>
    void PlayBeamingAnimation();
}
