/*
 * Plays the state that a selector names on the animator of the same object. PlayAnimation applies
 * the selector's parameters before it starts the state, while StopAnimation only applies the out
 * parameters and stops nothing itself.
 */
namespace GameCore.GameModules.AnimationSystem;

/// <summary>Plays states of the animator on its object.</summary>
internal sealed class AnimationPlayer : Component
{
    private Animator Animator => field ??= Object.Get<Animator>();

    public void PlayAnimation(AnimationSelector selector, AnimationTransitionSettings? transition = null)
    {
        foreach (var parameter in selector.Parameters) parameter.ApplyParameter(Animator);
        // Without settings the defaults of the record hold: a fixed transition of 0.25 seconds.
        transition ??= new();
        // CrossFade multiplies both times by the state's length, so 0.25 on a state of 2 seconds
        // lasts 0.5 seconds.
        if (transition.IsFixed) Animator.Play(selector.StateName, transition.TransitionDurationSeconds, selector.AnimatorLayer, transition.TransitionOffset);
        else Animator.CrossFade(selector.StateName, transition.TransitionDurationSeconds, selector.AnimatorLayer, transition.TransitionOffset);
    }

    public void StopAnimation(AnimationSelector selector)
    {
        foreach (var parameter in selector.OutParameters) parameter.ApplyParameter(Animator);
    }
}
