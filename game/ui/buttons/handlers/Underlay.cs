namespace GameCore.UI.Buttons.Handlers;

/// <summary>Two layers of a control, of which the upper one is pushed against the lower one.</summary>
public sealed class Underlay
{
    private Vector2 _originalSize, _originalPosition;
    private Tween _sizeTween, _moveTween;
    private bool _isPressing;

    public required Rectangle UnderlayRect { get; init; }
    public required Rectangle ForegroundRect { get; init; }
    public float MoveOffset { get; init; } = -6;
    public float MoveDuration { get; init; } = 0.08f;
    public Easing MoveEase { get; init; } = Ease.OutQuad;

    public void Remember() => (_originalSize, _originalPosition) = (UnderlayRect.Size, UnderlayRect.Position);

    public void Press(Action? onComplete = null)
    {
        Stop();
        _isPressing = true;
        Move(Vector2.UnitY * MoveOffset, onComplete);
    }

    public void Release()
    {
        Stop();
        Snap(); // it always comes back from the very bottom
        Move(default, null);
    }

    private void Move(Vector2 by, Action? onComplete)
    {
        _sizeTween = UnderlayRect.SizeTo(_originalSize + by, MoveDuration).With(MoveEase).InRealTime();
        _moveTween = ForegroundRect.PositionTo(_originalPosition + by, MoveDuration).With(MoveEase).InRealTime().OnComplete(() =>
        {
            _isPressing = false;
            onComplete?.Invoke();
        });
    }

    private void Stop()
    {
        _sizeTween.Stop();
        _moveTween.Stop();
        if (_isPressing) Snap();
        _isPressing = false;
    }

    private void Snap()
    {
        var (size, position) = (_originalSize + Vector2.UnitY * MoveOffset, _originalPosition + Vector2.UnitY * MoveOffset);
        (UnderlayRect.Width, UnderlayRect.Height, ForegroundRect.Position) = (size.X, size.Y, position);
    }
}
