namespace GameCore.UI;

/// <summary>A panel over a pen. It slides and fades in and out.</summary>
public abstract class BreedingPanelUI : Component
{
    private Tween _movement;

    public required Group Content { get; init; }

    /// <summary>Where it comes from, and goes to.</summary>
    public Vector2 Offset { get; init; } = new(0, -50);

    public float DurationIn { get; init; } = 0.35f;
    public Easing OffsetEaseIn { get; init; } = Ease.OutBack;
    public float DurationOut { get; init; } = 0.2f;
    public Easing OffsetEaseOut { get; init; } = Ease.InQuad;

    /// <summary>From the start of its way in to the start of its way out.</summary>
    public bool IsShown { get; private set; }

    /// <summary>One that is there already only answers.</summary>
    public void Show(Action? onShown = null)
    {
        if (IsShown)
        {
            onShown?.Invoke();
            return;
        }
        ShowImmediately();
        Content.Object.Rectangle.Position = Offset;
        Content.Opacity = 0;
        Move(default, 1, DurationIn, OffsetEaseIn, onShown);
    }

    public void Hide(Action? onHidden = null)
    {
        if (!IsShown)
        {
            onHidden?.Invoke();
            return;
        }
        IsShown = false;
        Move(Offset, 0, DurationOut, OffsetEaseOut, HideImmediately + onHidden);
    }

    public void ShowImmediately()
    {
        _movement.Stop();
        Content.Object.Rectangle.Position = default;
        Content.Opacity = 1;
        IsShown = Content.Object.Active = true;
    }

    public void HideImmediately()
    {
        _movement.Stop();
        IsShown = Content.Object.Active = false;
    }

    private void Move(Vector2 position, float opacity, float seconds, Easing ease, Action? onComplete)
    {
        _movement.Stop();
        _movement = World.Tweens.Sequence()
            .Append(Content.Object.Rectangle.PositionTo(position, seconds).With(ease))
            .Join(Content.FadeTo(opacity, seconds))
            .Tween.OnComplete(() => onComplete?.Invoke());
    }
}
