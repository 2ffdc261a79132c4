/*
 * Shows the content by growing it past its full scale to a peak and then shrinking it back, and
 * hides it by swelling to the same peak before it is switched off. Show and Hide keep their tween
 * in _bounceSequence and stop the earlier one first, so that two of them do not pull at the same
 * scale.
 */
namespace Comics.Tweens;

/// <summary>Jumps up a little larger than it is and settles. It leaves by swelling once.</summary>
public class BounceNarrativeTween : NarrativeUnitTween
{
    private Vector3 _maxScale = Vector3.One;
    private Tween _bounceSequence;

    public Vector3 MinScale { get; init; } = new(0.4f);

    public Vector3 MaxScale
    {
        get => _maxScale;
        init => _maxScale = value;
    }

    public Vector3 BounceMultiplier { get; init; } = new(1.1f);
    public Easing ShowBounceEase { get; init; } = Ease.InOutCubic;
    public Easing HideBounceEase { get; init; } = Ease.InCubic;
    public float MoreBounceDuration { get; init; } = 0.2f;
    public float LessBounceDuration { get; init; } = 0.1f;
    public bool UseMinScaleOnStart { get; init; }

    public void SetMaxScale(Vector3 scale) => _maxScale = scale;

    public override Tween Show()
    {
        _bounceSequence.Stop();
        var content = Content;
        // With the default values the peak is 1 * 1.1 = 1.1, from which the second step settles at
        // 1.
        var peak = _maxScale * BounceMultiplier;
        // Zero before the object is switched on, so that it is not seen at its old size.
        content.LocalScale = Vector3.Zero;
        content.Active = true;
        var sequence = World.Tweens.Sequence();
        // The callback sets MinScale once the sequence plays, so the content appears at 0.4 by
        // default instead of growing from nothing.
        if (UseMinScaleOnStart)
            sequence.Call(this, static bounce => bounce.Content.LocalScale = bounce.MinScale)
                .Join(content.ScaleTo(peak, MoreBounceDuration / SafeSpeed).With(ShowBounceEase));
        else sequence.Append(content.ScaleTo(peak, MoreBounceDuration / SafeSpeed).From(Vector3.Zero).With(ShowBounceEase));
        sequence.Append(content.ScaleTo(_maxScale, LessBounceDuration).With(ShowBounceEase));
        return _bounceSequence = Noted(sequence, "Play [Show]").TiedTo(content).OnComplete(this, static bounce => bounce.RaiseShown());
    }

    public override Tween Hide()
    {
        _bounceSequence.Stop();
        var content = Content;
        // A show that was stopped halfway may have left any scale, so the swelling starts from the
        // full one.
        content.LocalScale = _maxScale;
        var sequence = World.Tweens.Sequence()
            .Append(content.ScaleTo(_maxScale * BounceMultiplier, LessBounceDuration / SafeSpeed).With(HideBounceEase))
            .Call(content, static content => content.Active = false);
        return _bounceSequence = Noted(sequence, "Play [Hide]").TiedTo(content).OnComplete(this, static bounce => bounce.NoteHidden());
    }

    /// <summary>
    /// The start callback is attached only when Debug is set.
    /// </summary>
    private Tween Noted(Tween movement, string start) => Debug ? movement.OnStart(Noting(start)) : movement;

    private Action Noting(string step) => () => Note(step);
}
