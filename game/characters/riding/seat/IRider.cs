namespace GameCore.Gameplay.Riding;

/// <summary>Anyone who can sit on a horse.</summary>
public interface IRider
{
    SceneObject Transform { get; }
    IRiderAnimatorController RiderAnimator { get; }
    IRiderIKController RiderIK { get; }
}
