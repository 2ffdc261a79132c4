namespace KestrumTemplates.RvPlacements;

/// <summary>The small living thing that an offer window shows.</summary>
public sealed class PreviewItem : Component
{
    /// <summary>How it comes.</summary>
    public required NarrativeUnitTween Narrative { get; init; }

    /// <summary>The player closes the window, which waits until somebody calls what is handed over here.</summary>
    public event Action<Action>? OnCloseEvent;

    public void ActivateCloseEvent(Action onComplete)
    {
        if (OnCloseEvent != null) OnCloseEvent(onComplete);
        else onComplete();
    }
}
