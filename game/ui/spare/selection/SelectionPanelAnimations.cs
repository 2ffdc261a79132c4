/// <summary>The two looks of a tab: chosen, it grows and shows its name.</summary>
public sealed class SelectionPanelAnimations
{
    private Tween _currentAnimation;

    /// <summary>
    /// Shared by all five changes, so that they end together.
    /// </summary>
    public float Duration { get; init; } = 0.3f;
    public required Image Icon { get; init; }
    public Vector2 SelectedIconPivot { get; init; } = new(0.5f, 0);
    public Vector2 UnselectedIconPivot { get; init; } = new(0.5f);
    public Vector3 SelectedIconScale { get; init; } = new(1.15f);
    public Vector3 UnselectedIconScale { get; init; } = Vector3.One;
    public Curve IconCurve { get; init; } = Curve.Line();
    /// <summary>
    /// Also lends its world to the sequence and its object as the one the sequence is tied to,
    /// though icon and text move in it too.
    /// </summary>
    public required Graphic Background { get; init; }
    public Color SelectedBGColor { get; init; } = new(0, 0, 0.5f);
    public Color UnselectedBGColor { get; init; } = new(0, 0, 1);
    public Vector3 SelectedBGScale { get; init; } = new(1.15f);
    public Vector3 UnselectedBGScale { get; init; } = Vector3.One;
    public Curve BackgroundCurve { get; init; } = Curve.Line();
    public required Text Text { get; init; }
    public Vector3 SelectedTextScale { get; init; } = Vector3.One;
    /// <summary>
    /// Left at zero, so the name of an unselected tab shrinks to nothing.
    /// </summary>
    public Vector3 UnselectedTextScale { get; init; }
    public Curve TextCurve { get; init; } = Curve.Line();

    /// <summary>
    /// Select and Unselect differ only in the end values they pass; duration and curves are the
    /// same both ways.
    /// </summary>
    public void Select() => Change(SelectedBGColor, SelectedBGScale, SelectedIconPivot, SelectedIconScale, SelectedTextScale);

    public void Unselect() => Change(UnselectedBGColor, UnselectedBGScale, UnselectedIconPivot, UnselectedIconScale, UnselectedTextScale);

    private void Change(Color color, Vector3 backgroundScale, Vector2 pivot, Vector3 iconScale, Vector3 textScale)
    {
        // A tab can be chosen and left again within Duration. Stopping the earlier sequence keeps
        // two of them from pulling at the same colour, scales and pivot.
        _currentAnimation.Stop();
        // Append places the colour change and each Join runs beside it, so the whole takes 0.3
        // seconds by default and not five times that, 1.5.
        _currentAnimation = Background.World.Tweens.Sequence()
            .Append(Background.ColorTo(color, Duration).With(BackgroundCurve))
            .Join(Background.Object.ScaleTo(backgroundScale, Duration).With(BackgroundCurve))
            .Join(Icon.Rectangle.PivotTo(pivot, Duration).With(IconCurve))
            .Join(Icon.Object.ScaleTo(iconScale, Duration).With(IconCurve))
            .Join(Text.Object.ScaleTo(textScale, Duration).With(TextCurve))
            .Tween.TiedTo(Background.Object);
    }
}
