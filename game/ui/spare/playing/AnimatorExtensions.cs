namespace GameCore.GameModules.AnimationSystem;

internal static class AnimatorExtensions
{
    extension(Animator animator)
    {
        public void SetTrigger(Cue cue, bool value)
        {
            if (value) animator.SetTrigger(cue);
            else animator.ResetTrigger(cue);
        }

        /// <summary>Goes over into a state. Both times are shares of its length.</summary>
        public void CrossFade(string state, float duration, int layer = 0, float offset = 0)
        {
            var length = animator.LengthOf(state, layer);
            animator.Play(state, duration * length, layer, offset * length);
        }
    }
}
