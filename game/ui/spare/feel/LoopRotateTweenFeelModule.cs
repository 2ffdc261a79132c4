namespace GameCore.Feel;

/// <summary>Starts turning things that know how, and lets them finish their turn.</summary>
internal sealed class LoopRotateTweenFeelModule(params LoopRotateTween[] tweens) : IFeelModule
{
    public void Enter(FeelController controller)
    {
        foreach (var tween in tweens) tween.PlayAnimation();
    }

    public void Exit(bool immediate)
    {
        foreach (var tween in tweens)
        {
            if (!tween.IsAlive()) continue;
            if (immediate) tween.StopAnimation();
            else tween.StopAfterCurrentLoop();
        }
    }
}
