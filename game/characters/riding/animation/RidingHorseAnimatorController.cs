namespace GameCore.Gameplay.Riding.Animation;

/// <summary>What a horse's movements are told by those that ride, walk or pet it.</summary>
public sealed class RidingHorseAnimatorController : Component
{
    public required Animator Animator { get; init; }

    /// <summary>The share of its top speed.</summary>
    public void SetVelocity(float velocity) => Animator.SetFloat(Cues.Velocity, velocity);

    /// <summary>How sharply it turns: -1 to the left, 1 to the right.</summary>
    public void SetAngularVelocity(float velocity) => Animator.SetFloat(Cues.AngularVelocity, velocity);

    public void Gather() => Animator.SetTrigger(Cues.Gather);

    public void Jump() => Animator.SetTrigger(Cues.Jump);

    public void Refuse() => Animator.SetTrigger(Cues.Refuse);

    public void Pet() => Animator.SetTrigger(Cues.Pet);

    public void Nuzzle() => Animator.SetTrigger(Cues.Nuzzle);

    public void Greet() => Animator.SetTrigger(Cues.Greet);
}
