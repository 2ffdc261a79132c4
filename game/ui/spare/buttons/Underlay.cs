namespace GameCore.UI.Buttons.Handlers;

/// <summary>
/// Two layers of a control: the upper one is pushed down, and the lower one gives way above, so that its lower edge stays.
/// At rest both have the room that their layout gives them.
/// </summary>
public sealed class Underlay
{
    private float _authoredHeight, _restingHeight;
    private Vector2 _restingPosition;
    private Tween _move;

    public required Rectangle UnderlayRect { get; init; }
    public required Rectangle ForegroundRect { get; init; }
    public float MoveOffset { get; init; } = -6;
    public float MoveDuration { get; init; } = 0.08f;
    public Easing MoveEase { get; init; } = Ease.OutQuad;

    public void Remember()
    {
        _authoredHeight = UnderlayRect.Height;
        _restingPosition = ForegroundRect.Position;
        UnderlayRect.Anchor = UnderlayRect.Anchor with { Y = 0 };
    }

    public void Press(Action? onComplete = null)
    {
        Rest();
        _restingHeight = UnderlayRect.MeasureNow().Y;
        Move(0, MoveOffset);
        if (onComplete != null) _move.OnComplete(onComplete);
    }

    /// <summary>It always comes back from the very bottom.</summary>
    public void Release()
    {
        Move(MoveOffset, 0);
        _move.OnComplete(Rest);
    }

    private void Move(float from, float to)
    {
        _move.Stop();
        _move = UnderlayRect.World.Tweens.Number(from, to, MoveDuration, Push).With(MoveEase).InRealTime().TiedTo(UnderlayRect.Object);
    }

    private void Push(float offset)
    {
        UnderlayRect.Height = Math.Max(_restingHeight + offset, 0);
        ForegroundRect.Position = _restingPosition + Vector2.UnitY * offset;
    }

    private void Rest()
    {
        UnderlayRect.Height = _authoredHeight;
        ForegroundRect.Position = _restingPosition;
    }
}
