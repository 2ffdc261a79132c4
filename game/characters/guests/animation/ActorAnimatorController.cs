namespace GameCore.Gameplay.AI.Animation;

/// <summary>Moves a helper.</summary>
public sealed class ActorAnimatorController : Component, IHolderOwnerAnimatorController
{
    private Animator _animator = null!;

    public void PlayMoveAnimation(float speed) => _animator.SetFloat(Cues.Speed, speed);

    /// <summary>The hands alone show what a helper carries.</summary>
    public void PlayCarryingAnimation(bool isCarrying) { }

    [Inject]
    private void Construct() => _animator = Object.Get<Animator>();
}
