namespace GameCore.Gameplay.Riding;

/// <summary>Keeps a rider's hands on the reins and the feet in the stirrups.</summary>
public interface IRiderIKController
{
    void EnableRidingIK(SceneObject? rightHand, SceneObject? leftHand, SceneObject? rightFoot, SceneObject? leftFoot);

    void DisableRidingIK();
}
