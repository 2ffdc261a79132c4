namespace GameModules.UIButton.Core;

/// <summary>Turns what the pointer does into touches, and lets the control show them.</summary>
public abstract class BaseTouchHandlerMono : Component, ITouchHandler
{
    private bool _interactable = true;

    /// <summary>Those on the same object, unless others are given.</summary>
    public IVisualTouchHandler[]? InteractableVisualHandlers { get; init; }

    public virtual bool Interactable
    {
        get => _interactable;
        set
        {
            _interactable = value;
            UpdateVisualHandlers();
        }
    }

    /// <summary>A press of a control that answers.</summary>
    public abstract event Action? OnTouched;

    /// <summary>A press while it does not answer.</summary>
    public abstract event Action? OnCanceled;

    public virtual void UpdateVisualHandlers()
    {
        if (InteractableVisualHandlers != null)
            foreach (var handler in InteractableVisualHandlers) handler.SetInteractable(_interactable);
        else
            foreach (var component in Object.Components) (component as IVisualTouchHandler)?.SetInteractable(_interactable);
    }
}
