/*
 * Slides the content in on Show and out on Hide. In absolute mode Initialize must run first: it
 * shifts the content by Offset and stores that place, from which both goals are worked out. In
 * relative mode nothing is stored, and each move is added to wherever the content is.
 */
namespace Comics.Tweens;

/// <summary>Slides in from the side. An absolute move knows its place; each preparation shifts it by the offset.</summary>
internal sealed class MoveNarrativeTween : NarrativeUnitTween
{
    private Vector3 _initialPosition;

    public Vector3 Offset { get; init; } = new(100, 0, 0);
    public Vector3 Overshoot { get; init; }
    public bool IsReset { get; init; }
    public bool IsRelative { get; init; }
    public float ShowDuration { get; init; } = 0.5f;
    public Easing ShowEase { get; init; } = Ease.InOutCubic;
    public float HideDuration { get; init; } = 0.5f;
    public Easing HideEase { get; init; } = Ease.InOutCubic;

    public override void Initialize()
    {
        if (IsRelative) return;
        Content.OwnPosition += Offset;
        _initialPosition = Content.OwnPosition;
    }

    public override void ResetTween()
    {
        if (!IsRelative) Content.OwnPosition = _initialPosition;
    }

    public override Tween Show()
    {
        if (IsReset) Content.OwnPosition = default;
        Content.Active = true;
        // Shown is raised as the slide starts, not when it arrives.
        return Move(Offset, ShowDuration, ShowEase).OnStart(RaiseShown);
    }

    public override Tween Hide()
    {
        var content = Content;
        return Move(-(Offset + Overshoot), HideDuration, HideEase).OnComplete(() => content.Active = false);
    }

    private Tween Move(Vector3 by, float duration, Easing ease)
    {
        Content.StopTweens();
        // Take an absolute move from X 0 with Offset 100 and no Overshoot: the stored place is
        // 100, Show goes to 100 - 100 = 0, and Hide, called with -100, goes to 200.
        var move = IsRelative ? Content.MoveOwnTo(by, duration / Speed).Relative() : Content.MoveOwnTo(_initialPosition + Overshoot - by, duration / Speed);
        return move.With(ease);
    }
}
