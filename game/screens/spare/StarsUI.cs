namespace NewUI;

/// <summary>The stars come one after the other, and then the rays behind them begin to swell.</summary>
public sealed class StarsUI : Component, IFrameStep
{
    private static readonly (Key Key, int Stars)[] Trials = [(Key.A, 3), (Key.S, 2), (Key.D, 1), (Key.F, 5), (Key.G, 0), (Key.H, -1)];

    private Tween _currentAnimation;

    public required UIStarsAnimation StarsAnimation { get; init; }
    public required UIWinRaysAnimation RaysAnimation { get; init; }

    /// <summary>Keys try the animation out. Only for a scene without a rider, whom they would steer.</summary>
    public bool HasTrialKeys { get; init; }

    public Tween StartAnimation(int starsCount)
    {
        starsCount = Math.Clamp(starsCount, 0, StarsAnimation.StarsCount);
        Stop();
        var stars = StarsAnimation.StartAnimation(World.Tweens, starsCount);
        return _currentAnimation = stars.Call(() => RaysAnimation.StartAnimation(starsCount)).Tween.TiedTo(Object); // as a part, they would run once
    }

    void IFrameStep.FrameStep(float seconds)
    {
        if (!HasTrialKeys) return;
        foreach (var (key, stars) in Trials)
            if (World.Input.WasPressed(key)) StartAnimation(stars);
    }

    protected override void OnDisabled() => Stop();

    private void Stop()
    {
        _currentAnimation.Stop();
        RaysAnimation.Stop();
    }
}
