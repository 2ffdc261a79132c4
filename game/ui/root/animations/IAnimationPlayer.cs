namespace GameCore.UISystem.Animations;

/// <summary>How one element comes or goes.</summary>
public interface IAnimationPlayer
{
    void Initialize(SceneObject animated);

    IProgressOperationWithUndo PlayAnimation();

    /// <summary>Stops where it is. What waits for the animation is told only if asked for.</summary>
    void AbortAnimation(bool completeAsFailed);

    void FinalAnimationState();
}
