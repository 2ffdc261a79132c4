/*
 * Shows one rarity's chance as a width and a percentage. Setting Width jumps there at once, while
 * ChangeWidth glides from the present width; both stop the shared tween first.
 */
namespace GameCore.UI;

/// <summary>The segment of one rarity in the bar of chances.</summary>
public sealed class RarityPercentPreviewUI : Component
{
    private Tween _widthTween;

    public required Rarity Rarity { get; init; }
    public required Text RarityText { get; init; }
    public string RarityTextFormat { get; init; } = "{0}%";
    public float ChangeWidthDuration { get; init; } = 0.35f;
    public Easing ChangeWidthEase { get; init; } = Ease.OutCubic;

    public float Width
    {
        get => Object.Rectangle.Width;
        set
        {
            // A tween still running would overwrite the width set here.
            _widthTween.Stop();
            Object.Rectangle.Width = value;
        }
    }

    public void ChangeWidth(float width)
    {
        _widthTween.Stop();
        // The width travels in the X of a vector, and the tween is kept so that the next change
        // can stop it.
        _widthTween = World.Tweens
            .To(Object.Rectangle, static box => new(box.Width), static (box, value) => box.Width = value.X, new(width), ChangeWidthDuration)
            .With(ChangeWidthEase);
    }

    public void SetPercent(int percent) => RarityText.Value = string.Format(RarityTextFormat, percent);
}
