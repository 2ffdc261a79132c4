namespace GameModules.InteractableSystem;

/// <summary>The small bar above a spot where somebody works.</summary>
public sealed partial class InteractionProgressBarWUI : Component
{
    public enum State { Available = 0, Locked = 1 }

    private Tween _showTween, _bounceTween;
    private bool _isHiding;

    /// <summary>What is shown and hidden.</summary>
    public required SceneObject Content { get; init; }

    public float ShowDuration { get; init; } = 0.25f;
    public Easing ShowEase { get; init; } = Ease.OutBack;
    public float HideDuration { get; init; } = 0.2f;
    public Easing HideEase { get; init; } = Ease.InBack;
    public Vector3 BounceScale { get; init; } = new(1.08f);
    public float BounceDuration { get; init; } = 0.3f;
    public Easing BounceEase { get; init; } = Ease.InOutSine;

    public State CurrentState { get; private set; }

    /// <summary>A bar that is just being hidden comes back; one that is shown stays as it is.</summary>
    public void Show()
    {
        if (Content.IsActive && !_isHiding) return;
        _showTween.Stop();
        _isHiding = false;
        Content.Active = true;
        _showTween = Content.ScaleTo(Vector3.One, ShowDuration).With(ShowEase).From(Vector3.Zero);
    }

    public void ShowImmediately()
    {
        ResetFlags();
        Content.LocalScale = Vector3.One;
        Content.Active = true;
    }

    public void Hide()
    {
        if (!Content.IsActive || _isHiding) return;
        _bounceTween.Stop();
        _showTween.Stop();
        _isHiding = true;
        _showTween = Content.ScaleTo(Vector3.Zero, HideDuration).With(HideEase).OnComplete(this, static bar => bar.HideImmediately());
    }

    public void HideImmediately()
    {
        _bounceTween.Stop();
        ResetFlags();
        Content.Active = false;
        ResetFill();
    }

    /// <summary>Forgets that it is being shown or hidden.</summary>
    public void ResetFlags()
    {
        _showTween.Stop();
        _isHiding = false;
    }

    public void StartBounce()
    {
        StopBounce(); // hiding leaves it wherever the last bounce was, and each new one would be smaller
        _bounceTween = Object.ScaleTo(BounceScale, BounceDuration).With(BounceEase).Loop(Tween.Endless, LoopType.Yoyo);
    }

    public void StopBounce()
    {
        _bounceTween.Finish();
        Object.LocalScale = Vector3.One;
    }
}
