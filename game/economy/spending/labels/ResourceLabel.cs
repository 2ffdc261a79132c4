/*
 * Shows one amount as text and animates it. SetValue writes at once, while UpdateValue lets a
 * tween carry the number from the shown value to the new one through Step. Both paths store into
 * _value, which Write prints, so a new count starts from wherever the last one had got to.
 */
namespace GameModules.ResourceSpending;

/// <summary>One line of a price: an icon, and what is still owed.</summary>
public sealed class ResourceLabel : Component
{
    private const float TextUpdateInterval = 0.05f;

    private TweenPV? _count;
    private PlaceValueNumberInt _value;
    private double _nextText;

    public required Text LabelText { get; init; }
    public required Image LabelIMG { get; init; }
    public float HighlightDuration { get; init; } = 0.15f;
    public float HighlightScale { get; init; } = 1.2f;
    public Easing HighlightEase { get; init; } = Ease.OutQuad;
    public float HideDuration { get; init; } = 0.25f;
    public Easing HideEase { get; init; } = Ease.InBack;
    public float ChangeTextDuration { get; init; } = 0.25f;

    public bool IsExpanded { get; private set; } = true;

    public void SetValue(PlaceValueNumberInt value)
    {
        _value = value;
        Write();
    }

    public void UpdateValue(PlaceValueNumberInt value)
    {
        if (value == _value) return;
        // Lets the first step of the new count write at once, even if the last text is younger
        // than the interval.
        _nextText = 0;
        (_count ??= new TweenPV(World, Step, Write)).PlaceValue(_value, value, ChangeTextDuration);
    }

    /// <summary>Swells, shrinks away and lets the other lines close up.</summary>
    public void Fold()
    {
        // Falls at once, while the object is switched off only when the sequence ends, with the
        // defaults about 0.15 + 0.25 = 0.4 seconds later.
        IsExpanded = false;
        var rectangle = Object.Rectangle;
        World.Tweens.Sequence()
            .Append(Object.ScaleTo(HighlightScale, HighlightDuration).With(HighlightEase))
            .Append(Object.ScaleTo(0, HideDuration).With(HideEase))
            .Join(rectangle.SizeTo(new(rectangle.Size.X, 0), HideDuration))
            .Tween.TiedTo(Object).OnComplete(() => Object.Active = false);
    }

    public void Expand() => IsExpanded = true;

    private void Step(PlaceValueNumberInt value)
    {
        _value = value;
        // The value above is kept even when the text is skipped; at 0.05 seconds between texts, a
        // count of 0.25 seconds writes only a handful of times.
        if (World.Clock.Time < _nextText) return;
        _nextText = World.Clock.Time + TextUpdateInterval;
        Write();
    }

    private void Write() => LabelText.Write($"{_value:price}");
}
