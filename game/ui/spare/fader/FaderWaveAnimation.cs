namespace Kestrum.SceneFader;

/// <summary>Bands that run into the window from both sides in turn.</summary>
public sealed class FaderWaveAnimation : MovingFaderAnimation
{
    /// <summary>Filled from the right and from the left in turn.</summary>
    public required Image[] Waves { get; init; }
    public required Group LoadingText { get; init; }
    public float AnimationTime { get; init; } = 0.5f;

    protected override void OnCreated()
    {
        for (var i = 0; i < Waves.Length; i++) Waves[i].FillWay = i % 2 == 0 ? FillWay.FromRight : FillWay.FromLeft;
    }

    protected override void Move(Sequence movement, bool isShown)
    {
        foreach (var wave in Waves) movement.Insert(0, wave.FillTo(isShown ? 1 : 0, AnimationTime).With(Ease.Linear));
        movement.Insert(0, LoadingText.FadeTo(isShown ? 1 : 0, AnimationTime));
    }

    protected override void Set(bool isShown)
    {
        foreach (var wave in Waves) wave.Fill = isShown ? 1 : 0;
        LoadingText.Opacity = isShown ? 1 : 0;
    }
}
