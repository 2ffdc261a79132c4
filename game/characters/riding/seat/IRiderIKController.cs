namespace GameCore.Gameplay.Riding;

/// <summary>Keeps a rider's hands on the reins and the feet in the stirrups.</summary>
public interface IRiderIKController
{
    void EnableRidingIK(SceneObject? rightHand, SceneObject? leftHand, SceneObject? rightFoot, SceneObject? leftFoot);

    void DisableRidingIK();

    /// <summary>Turns to something, from 0 (not at all) to 1.</summary>
    void LookAt(Vector3 target, float weight);
}
