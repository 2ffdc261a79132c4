namespace Comics.Tweens;

public sealed class FadeTextNarrativeTween : FadeNarrativeTween
{
    public required Text Text { get; init; }

    protected override Graphic Graphic => Text;
}
