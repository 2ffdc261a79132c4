/*
 * Moves the content's rectangle between two local positions, of which only x and y are used, and
 * repeats the way there when Loop is set. Show and Hide share _moveTween and stop the earlier
 * movement before they start their own. Hide goes back to the first position from wherever the
 * content is, and switches it off on arrival.
 */
namespace Comics.Tweens;

/// <summary>Goes from one place to another again and again, always at its own speed.</summary>
public sealed class MoveNarrativeTweenLoop : NarrativeUnitTween
{
    private Tween _moveTween;
    private Vector3 _fromLocal, _toLocal;

    public Vector3 FromLocal { get => _fromLocal; init => _fromLocal = value; }
    public Vector3 ToLocal { get => _toLocal; init => _toLocal = value; }
    public float ShowDuration { get; init; } = 1;
    public float HideDuration { get; init; } = 0.3f;
    public float ShowDelay { get; init; }
    public float HideDelay { get; init; }
    public Easing ShowEase { get; init; } = Ease.Linear;
    public Easing HideEase { get; init; } = Ease.Linear;
    public bool Loop { get; init; } = true;
    public LoopType LoopType { get; init; } = LoopType.Yoyo;
    public int Loops { get; init; } = -1;

    public void SetFromLocal(Vector3 position) => _fromLocal = position;

    public void SetToLocal(Vector3 position) => _toLocal = position;

    public override Tween Show()
    {
        // Undoes the speed that a panel or Mediator has set just before, so Hide too divides by 1
        // unless Speed is set again.
        Speed = 1;
        _moveTween.Stop();
        Content.Active = true;
        // Set before the delay begins, so the content waits at its starting place.
        Content.Rectangle.Position = _fromLocal.AsVector2();
        _moveTween = Content.Rectangle.PositionTo(_toLocal.AsVector2(), ShowDuration).With(ShowEase).After(ShowDelay).InRealTime();
        if (Loop) _moveTween.Loop(Loops, LoopType);
        // Told at once and not at the end, since a loop may go on; OnShow therefore runs even
        // before ShowDelay has passed.
        RaiseShown();
        return _moveTween;
    }

    public override Tween Hide()
    {
        _moveTween.Stop();
        var content = Content;
        return _moveTween = content.Rectangle.PositionTo(_fromLocal.AsVector2(), HideDuration / Speed).With(HideEase).After(HideDelay).InRealTime()
            .OnComplete(() => content.Active = false);
    }
}
