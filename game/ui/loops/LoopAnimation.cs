namespace KestrumTemplates.RvPlacements;

/// <summary>Starts by itself a while after it was switched on, and ends when it is switched off.</summary>
public abstract class LoopAnimation : Component
{
    private protected Tween DelayTween;

    public SceneObject? TargetTransform { get; init; }

    /// <summary>Seconds of real time before it starts, at least and at most.</summary>
    public Vector2 RandomDelay { get; init; }

    public float Delay { get; init; }
    public LoopType LoopType { get; init; }
    public bool ManualStart { get; init; }

    /// <summary>-1 never ends.</summary>
    public int LoopCount { get; init; } = -1;

    protected SceneObject Target => TargetTransform ?? Object;

    public void PlayAnimation() => PlayAnimation(null);

    public abstract void PlayAnimation(Action? onComplete);

    /// <summary>Stays where it is now.</summary>
    public abstract void PauseAnimation();

    /// <summary>Back to where it was at first.</summary>
    public abstract void StopAnimation();

    protected override void OnEnabled()
    {
        if (ManualStart) return;
        DelayTween = World.Tweens.Call(RandomDelay.GetRandom(World.LookChance), this, static loop => loop.PlayAnimation()).InRealTime().TiedTo(Object);
    }

    protected override void OnDisabled()
    {
        DelayTween.Stop();
        StopAnimation();
    }
}
