/*
 * Applies a selector's parameters to the animator and plays its state, while StopAnimation only
 * applies the out parameters.
 */
namespace GameCore.GameModules.AnimationSystem;

/// <summary>Plays states of the animator on its object.</summary>
public sealed class AnimationPlayer : Component
{
    private Animator Animator => field ??= Object.Get<Animator>();

    public void PlayAnimation(AnimationSelector selector, AnimationTransitionSettings? transition = null)
    {
        // Set before Play, so that the state starts with them in place.
        foreach (var parameter in selector.Parameters) parameter.ApplyParameter(Animator);
        // Null means the default settings, a transition of 0.25 seconds.
        Animator.Play(selector.StateName, (transition ?? new()).TransitionDurationSeconds, selector.AnimatorLayer);
    }

    public void StopAnimation(AnimationSelector selector)
    {
        foreach (var parameter in selector.OutParameters) parameter.ApplyParameter(Animator);
    }
}
