namespace Kestrum.SceneFader;

/// <summary>The base of loading screens that consist of moving parts. Their own movements run beside the fade that all screens have.</summary>
public abstract class MovingFaderAnimation : BaseSceneFaderAnimation
{
    protected override void PlayShowAnimation()
    {
        base.PlayShowAnimation();
        Play(isShown: true);
    }

    protected override void PlayHideAnimation()
    {
        base.PlayHideAnimation();
        Play(isShown: false);
    }

    protected override void PlayShowImmediately()
    {
        base.PlayShowImmediately();
        Set(isShown: true);
    }

    protected override void PlayHideImmediately()
    {
        base.PlayHideImmediately();
        Set(isShown: false);
    }

    /// <summary>Moves the parts to how they stand when the screen is shown, or gone.</summary>
    protected abstract void Play(bool isShown);

    protected abstract void Set(bool isShown);
}
