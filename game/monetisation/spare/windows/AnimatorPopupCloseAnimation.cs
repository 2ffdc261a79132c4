namespace KestrumTemplates.RvPlacements;

/// <summary>Starts a movement of an animator, whose clip tells when it is over.</summary>
internal sealed class AnimatorPopupCloseAnimation : Component, IPopupCloseAnimation
{
    private Action? _onComplete;

    public required Animator Animator { get; init; }
    public required string TriggerKey { get; init; }

    /// <summary>The event at the end of the clip.</summary>
    public string EndEvent { get; init; } = nameof(OnAnimationComplete);

    public void Play(Action onComplete)
    {
        _onComplete = onComplete;
        Animator.SetTrigger(new(TriggerKey));
    }

    public void OnAnimationComplete()
    {
        var onComplete = _onComplete;
        _onComplete = null;
        onComplete?.Invoke();
    }

    protected override void OnCreated() => Animator.Happened += Hear;

    protected override void OnDestroyed() => Animator.Happened -= Hear;

    private void Hear(string what)
    {
        if (what == EndEvent) OnAnimationComplete();
    }
}
