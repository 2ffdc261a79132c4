/*
 * Gives the shared fade a text to work on.
 */
namespace Comics.Tweens;

internal sealed class FadeTextNarrativeTween : FadeNarrativeTween
{
    public required Text Text { get; init; }

    protected override Graphic Graphic => Text;
}
