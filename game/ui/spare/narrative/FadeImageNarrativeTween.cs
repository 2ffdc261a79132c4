/*
 * Gives the shared fade an image to work on.
 */
namespace Comics.Tweens;

internal sealed class FadeImageNarrativeTween : FadeNarrativeTween
{
    public required Image Image { get; init; }

    protected override Graphic Graphic => Image;
}
