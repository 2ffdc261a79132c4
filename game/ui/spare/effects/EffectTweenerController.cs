/// <summary>Shows how far an effect is, for those who tune it, and lets them change how it plays.</summary>
public sealed class EffectTweenerController : Component, IFrameStep
{
    private const string Format = "{0:F2}/{1:F2} ({2:F2}), {3}, isTweening={4}, isDelaying={5}, isPaused={6}";

    private EffectTweener? _tweener;

    public Text? Info { get; init; }
    public Slider? SeekBar { get; init; }

    /// <summary>Behind the bar: the parts of the round that only some ways of playing have.</summary>
    public SceneObject? SeekBarBgInterval1 { get; init; }
    public SceneObject? SeekBarBgDuration2 { get; init; }
    public SceneObject? SeekBarBgInterval2 { get; init; }

    public EffectTweener Tweener
    {
        get => _tweener ??= Object.Get<EffectTweener>();
        init => _tweener = value;
    }

    public void SetWrapMode(int mode) => Tweener.WrapMode = (EffectWrap)mode;

    public void SetPlayForwardOnEnable(bool value) => Tweener.PlayOnEnable = value;

    void IFrameStep.FrameStep(float seconds)
    {
        var its = Tweener;
        if (Info != null)
            Info.Value = string.Format(Format,
                its.Time, its.TotalTime, its.Rate, its.IsForward ? "Forward" : "Reverse", its.IsTweening, its.IsDelaying, its.IsPaused);
        SeekBar?.Value = its.Time / its.TotalTime;
        Show(SeekBarBgInterval1, EffectWrap.Once);
        Show(SeekBarBgDuration2, EffectWrap.Loop);
        Show(SeekBarBgInterval2, EffectWrap.PingPongOnce);
    }

    private void Show(SceneObject? part, EffectWrap above) => part?.Active = Tweener.WrapMode > above;
}
