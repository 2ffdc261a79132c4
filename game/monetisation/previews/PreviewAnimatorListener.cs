namespace KestrumTemplates.RvPlacements;

/// <summary>Tells of one moment in the movement of a preview.</summary>
public sealed class PreviewAnimatorListener : Component
{
    public required Animator Animator { get; init; }

    /// <summary>The event of the clip that marks the moment.</summary>
    public string ClipEvent { get; init; } = nameof(Activate);

    public event Action? OnActivateEvent;

    public void Activate() => OnActivateEvent?.Invoke();

    protected override void OnCreated() => Animator.Happened += Hear;

    protected override void OnDestroyed() => Animator.Happened -= Hear;

    private void Hear(string what)
    {
        if (what == ClipEvent) Activate();
    }
}
