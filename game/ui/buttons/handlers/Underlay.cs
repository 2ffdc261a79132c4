/*
 * Tweens the underlay's size and the foreground's position together between their rest values and
 * a shift of MoveOffset along Y. Remember must run before Press or Release, because both reckon
 * from what it stores.
 */
namespace GameCore.UI.Buttons.Handlers;

/// <summary>Two layers of a control, of which the upper one is pushed against the lower one.</summary>
public sealed class Underlay
{
    private Vector2 _originalSize, _originalPosition;
    private Tween _sizeTween, _moveTween;

    public required Rectangle UnderlayRect { get; init; }
    public required Rectangle ForegroundRect { get; init; }
    public float MoveOffset { get; init; } = -6;
    public float MoveDuration { get; init; } = 0.08f;
    public Easing MoveEase { get; init; } = Ease.OutQuad;

    public void Remember() => (_originalSize, _originalPosition) = (UnderlayRect.MeasureNow(), UnderlayRect.Position);

    public void Press(Action? onComplete = null) => Move(default, Vector2.UnitY * MoveOffset, onComplete);

    /// <summary>It always comes back from the very bottom.</summary>
    public void Release() => Move(Vector2.UnitY * MoveOffset, default, null);

    /// <summary>
    /// Both ends are offsets from rest: by default Press takes a height of 100 to 94 and moves the
    /// foreground by -6.
    /// </summary>
    private void Move(Vector2 from, Vector2 to, Action? onComplete)
    {
        // A press and a release would otherwise pull at the same rectangles at once.
        _sizeTween.Stop();
        _moveTween.Stop();
        _sizeTween = UnderlayRect.SizeTo(_originalSize + to, MoveDuration).From(new Vector3(_originalSize + from, 0)).With(MoveEase).InRealTime();
        _moveTween = ForegroundRect.PositionTo(_originalPosition + to, MoveDuration).From(new Vector3(_originalPosition + from, 0)).With(MoveEase).InRealTime();
        if (onComplete != null) _moveTween.OnComplete(onComplete);
    }
}
