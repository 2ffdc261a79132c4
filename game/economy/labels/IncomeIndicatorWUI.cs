/*
 * Begin readies a label for use, and each SetIncome raises a running total and aims one reused
 * count tween from the shown value to the collected one. The tween is handed Write for its values
 * and Hide for its end, and Hide fades the label out and then runs the callback given to Begin.
 * Begin has to come first, since it clears the counters that a former use left behind.
 */
namespace GameModules.GameResources.UI;

/// <summary>A label that counts up what comes in, and goes when nothing more does.</summary>
public sealed class IncomeIndicatorWUI : Component
{
    private TweenPV? _count;
    private PlaceValueNumberInt _current, _collected;
    private Tween _fading, _bumping;
    private Action? _onHidden;

    public required Group Content { get; init; }
    public required Text IncomeText { get; init; }
    public required Image IconIMG { get; init; }

    /// <summary>Smaller amounts are not worth a label.</summary>
    public PlaceValueNumberInt MinIncome { get; init; } = 1;

    public string IncomeTextFormat { get; init; } = "+{0}";

    /// <summary>How far below its place it begins, in units.</summary>
    public float ContentOffset { get; init; } = 40;

    public float ContentOffsetDuration { get; init; } = 0.25f;
    public float ContentShowFadeDuration { get; init; } = 0.15f;
    public float ContentHideFadeDuration { get; init; } = 0.3f;
    public float ContentHideDelay { get; init; } = 0.5f;
    public float ContentScaleStrength { get; init; } = 0.2f;
    public float ContentScaleDuration { get; init; } = 0.2f;
    public float CounterChangeDuration { get; init; } = 0.4f;

    /// <summary>Starts again from nothing.</summary>
    public void Begin(Sprite? icon, Action onHidden)
    {
        _current = 0;
        _collected = 0;
        _onHidden = onHidden;
        IconIMG.Sprite = icon;
        Content.Opacity = 0;
        Content.Object.Rectangle.Position = new(0, -ContentOffset);
    }

    /// <summary>Adds to what is shown. While it is about to go, it stays and counts on.</summary>
    public void SetIncome(PlaceValueNumberInt amount)
    {
        if (amount >= MinIncome) _collected += amount;
        // Amounts below MinIncome are dropped, not saved up, so a label that has counted nothing
        // yet gives itself back at once.
        if (_collected == 0)
        {
            _onHidden?.Invoke();
            return;
        }
        // Puts a text on the label before it fades in; with a MinIncome of 1 and an income of 50
        // it counts from 1 to 50.
        if (_current == 0) Write(MinIncome);
        // This also stops a fade-out that is waiting or running, whose end would give the label
        // back.
        _fading.Stop();
        _fading = Content.FadeTo(1, ContentShowFadeDuration);
        World.Tweens.StopAll(Content.Object.Rectangle);
        Content.Object.Rectangle.PositionTo(Vector2.Zero, ContentOffsetDuration);
        (_count ??= new TweenPV(World, Write, Hide)).PlaceValue(_current, _collected, CounterChangeDuration);
    }

    private void Write(PlaceValueNumberInt value)
    {
        // Keeps the shown number from falling, and spares a new text and bump when a step brings
        // the same value again.
        if (value <= _current) return;
        _current = value;
        IncomeText.Write(Wording.Of(IncomeTextFormat, value));
        if (!_bumping.IsRunning) _bumping = Content.Object.PunchScale(new(ContentScaleStrength), ContentScaleDuration, vibrato: 1);
    }

    private void Hide()
    {
        _fading.Stop();
        _fading = Content.FadeTo(0, ContentHideFadeDuration).After(ContentHideDelay);
        if (_onHidden != null) _fading.OnComplete(_onHidden);
    }
}
