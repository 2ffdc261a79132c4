namespace GameCore.UI.Buttons.Handlers;

/// <summary>
/// How a control gives way to a press. It stays as small as the ease leaves it: a curve that goes up and comes back to 0
/// lets it spring back.
/// </summary>
public sealed record ScalePunch
{
    public float StartScaleFactor { get; init; } = 1;
    public float ClickScaleFactor { get; init; } = 0.85f;
    public float ClickScaleDuration { get; init; } = 0.25f;
    public Easing ClickScaleEase { get; init; } = Ease.Linear;

    public void Play(SceneObject content)
    {
        content.World.Tweens.FinishAll(content);
        content.LocalScale = new(StartScaleFactor);
        content.ScaleTo(ClickScaleFactor, ClickScaleDuration).With(ClickScaleEase).InRealTime();
    }
}
