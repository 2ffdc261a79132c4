/*
 * Makes a list of controls act as one: the control at StateIndex is active, and touches and
 * cancels from the list are raised again as its own. Handlers are subscribed to once at creation,
 * while ApplyState chooses the active one on each enabling and each SetState.
 */
namespace GameCore.UI.Buttons.Handlers;

/// <summary>Stands for one of several controls, such as "watch" and "use a token".</summary>
internal sealed class TouchHandlerSwitcher : BaseTouchHandlerMono
{
    private BaseTouchHandlerMono? _activeHandler;
    private int _stateIndex;

    public int StateIndex { get => _stateIndex; init => _stateIndex = value; }
    public bool DeactivateInactive { get; init; } = true;
    public List<BaseTouchHandlerMono> Handlers { get; init; } = [];

    public override event Action? OnTouched, OnCanceled;

    public void SetState(int index)
    {
        _stateIndex = index;
        ApplyState();
    }

    public void SetInteractable(bool interactable) => Interactable = interactable;

    public override void UpdateVisualHandlers()
    {
        base.UpdateVisualHandlers();
        // Passes the state on to the active control only; the others were made not to answer in
        // ApplyState.
        if (_activeHandler.IsAlive()) _activeHandler.Interactable = Interactable;
    }

    protected override void OnCreated()
    {
        foreach (var handler in Handlers)
        {
            handler.OnTouched += ForwardTouch;
            handler.OnCanceled += ForwardCancel;
        }
    }

    protected override void OnEnabled() => ApplyState();

    protected override void OnDestroyed()
    {
        foreach (var handler in Handlers)
        {
            handler.OnTouched -= ForwardTouch;
            handler.OnCanceled -= ForwardCancel;
        }
    }

    private void ApplyState()
    {
        // Destroyed controls go first, since the index counts only those left. If none is left,
        // the state stays as it was.
        Handlers.RemoveAll(static handler => !handler.IsAlive());
        if (Handlers.Count == 0) return;
        // Stored back clamped: with three controls, 5 becomes 2 and -1 becomes 0.
        _stateIndex = Math.Clamp(StateIndex, 0, Handlers.Count - 1);
        _activeHandler = Handlers[StateIndex];
        foreach (var handler in Handlers)
        {
            var isActive = handler == _activeHandler;
            if (DeactivateInactive) handler.Object.Active = isActive;
            // Set for inactive ones too, so they do not answer even when DeactivateInactive leaves
            // them visible.
            handler.Interactable = isActive && Interactable;
        }
    }

    private void ForwardTouch()
    {
        // The subscriptions outlast a switching off, so touches that arrive meanwhile are dropped
        // here.
        if (IsWorking) OnTouched?.Invoke();
    }

    private void ForwardCancel()
    {
        if (IsWorking) OnCanceled?.Invoke();
    }
}
