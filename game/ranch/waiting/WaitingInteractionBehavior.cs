namespace GameCore.Gameplay.Interactable;

/// <summary>
/// A step that waits until something holds. It looks when it starts and each time that something may have changed; whatever
/// it listens to and shows ends with it, however it ends.
/// </summary>
public abstract class WaitingInteractionBehavior : InteractionBehaviorBase
{
    private bool _isShown;

    /// <summary>What it waits for is not there yet.</summary>
    public bool IsWaiting { get; private set; }

    /// <summary>Shown above the place while it waits, if there is one.</summary>
    protected virtual InteractionProgressBarWUI? WaitingBar => null;

    /// <summary>A step that has nothing to tell yet shows its bar later by itself.</summary>
    protected virtual bool IsBarDue => true;

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        WaitingBar?.HideImmediately();
    }

    public override void StartInteraction()
    {
        if (IsMet())
        {
            CompleteInteraction();
            return;
        }
        IsWaiting = true;
        if (IsBarDue) ShowBar();
        Listen();
    }

    public override void DoCompleteInteraction()
    {
        if (_isShown) WaitingBar?.Hide();
        _isShown = false;
    }

    public override void InterruptInteraction()
    {
        StopWaiting();
        if (_isShown) WaitingBar?.HideImmediately();
        _isShown = false;
    }

    protected abstract bool IsMet();

    /// <summary>From now on each change leads to <see cref="Check"/>.</summary>
    protected abstract void Listen();

    protected abstract void StopListening();

    protected void ShowBar()
    {
        _isShown = true;
        WaitingBar?.Show();
    }

    protected void Check()
    {
        if (IsWaiting && IsMet()) Finish();
    }

    protected void Finish()
    {
        StopWaiting();
        CompleteInteraction();
    }

    private void StopWaiting()
    {
        if (!IsWaiting) return;
        IsWaiting = false;
        StopListening();
    }
}
