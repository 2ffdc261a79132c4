namespace GameCore.Gameplay.Riding;

public interface IRiderAnimatorController
{
    /// <summary>Whether the movement itself carries the figure along.</summary>
    void ApplyRootMotion(bool isApplied);

    /// <summary>Climbs into the saddle. The call comes at the end, whatever the frame rate.</summary>
    void PlayMountOn(Action onCompleted);

    void PlayMountOff(Action onCompleted, bool isToTheRight = false);

    /// <summary>Sits, or stops sitting.</summary>
    void PlayRidingAnimation(bool isRiding);

    void PlayAngryAnimation();
}
