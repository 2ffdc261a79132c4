namespace GameModules.BreakableSystem;

/// <summary>The health of a thing that is being hit, with a second bar that lags behind it.</summary>
public sealed class BreakableItemProgressBar : Component, IBreakableItemUI
{
    private Tween _fill, _scale, _life;
    private Action<IBreakableItemUI>? _onHidden;

    public required Group Content { get; init; }
    public required Image FillBar { get; init; }
    public required Image DamageBar { get; init; }

    /// <summary>Seconds that it stays after the last blow.</summary>
    public float Lifetime { get; init; } = 2;

    public float ShowDuration { get; init; } = 0.2f;
    public Easing ShowEase { get; init; } = Ease.OutBack;
    public float HideDuration { get; init; } = 0.15f;
    public Easing HideEase { get; init; } = Ease.InBack;
    public float FillBarFillDuration { get; init; } = 0.12f;
    public float DamageBarFillDuration { get; init; } = 0.25f;

    public void Initialize(float share) => FillBar.Fill = DamageBar.Fill = share;

    /// <summary>Comes up, comes back while it is going, or stays a little longer. Tells whether it was gone.</summary>
    public bool Show(Action<IBreakableItemUI> onHidden)
    {
        var isUp = _life.IsRunning;
        var wasGone = _onHidden == null;
        _life.Stop();
        _life = World.Tweens.Call(Lifetime, Hide).TiedTo(Object);
        if (isUp) return false;
        _onHidden = onHidden;
        _scale.Stop();
        Content.Object.Active = true;
        _scale = Content.Object.ScaleTo(1, ShowDuration).With(ShowEase).From(Vector3.Zero);
        return wasGone;
    }

    public void Fill(float share)
    {
        _fill.Stop();
        _fill = World.Tweens.Sequence()
            .Append(FillBar.FillTo(share, FillBarFillDuration).With(Ease.Linear))
            .Append(DamageBar.FillTo(share, DamageBarFillDuration).With(Ease.Linear)).Tween.TiedTo(Object);
    }

    public void Hide()
    {
        _life.Stop();
        if (_onHidden == null) return;
        _scale.Stop();
        _scale = Content.Object.ScaleTo(0, HideDuration).With(HideEase).OnComplete(Finish);
    }

    private void Finish()
    {
        Content.Object.Active = false;
        var onHidden = _onHidden;
        _onHidden = null;
        onHidden?.Invoke(this);
    }
}
