namespace GameModules.GameResources.UI;

/// <summary>How icons fly over the screen. Lengths are units of the canvas, times are seconds.</summary>
public sealed record CurrencyAnimationConfig
{
    /// <summary>How long an icon is seen before it sets off.</summary>
    public float FlickMotionDelay { get; init; } = 0.1f;

    /// <summary>How far the way bulges up, at least and at most; below zero it bulges down.</summary>
    public Vector2 MotionOffset { get; init; } = new(-150, 150);

    /// <summary>Seconds for each unit of the way.</summary>
    public float DurationPerMotion { get; init; } = 0.0008f;

    public Vector2 MotionDurationRange { get; init; } = new(0.4f, 0.8f);
    public Easing MotionCurve { get; init; } = Ease.InOutQuad;
    public float ScaleValue { get; init; } = 0.8f;
    public float ScaleDuration { get; init; } = 0.1f;
    public Easing ScaleCurve { get; init; } = Ease.OutQuad;
}
