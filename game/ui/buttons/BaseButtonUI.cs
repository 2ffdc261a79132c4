namespace GameModules.UIButton.Core;

/// <summary>The base of every button: what a press does is written in the buttons themselves.</summary>
public abstract class BaseButtonUI : Component, IInitializable
{
    private readonly InteractableBlocker _interactableBlocker = new();
    private BaseTouchHandlerMono? _touchHandler;

    /// <summary>The one on the same object, unless another is given.</summary>
    public BaseTouchHandlerMono? TouchHandler
    {
        get => _touchHandler ??= Object.Find<BaseTouchHandlerMono>();
        init => _touchHandler = value;
    }

    /// <summary>Set directly it holds until the next block or the next time the button appears; blocks come from <see cref="AddInteractableBlock"/>.</summary>
    public virtual bool Interactable
    {
        get => TouchHandler?.Interactable == true;
        set
        {
            World.Log.Warning($"Interactable set to {value}");
            if (TouchHandler is { } handler) handler.Interactable = value;
        }
    }

    public abstract event Action? OnClicked;

    public abstract event Action? OnCanceled;

    public virtual void Initialize() { }

    /// <summary>Each source has a block of its own, and the button works when none is left.</summary>
    public void SetInteractableBlock(object source, bool isBlocked)
    {
        if (isBlocked) AddInteractableBlock(source);
        else RemoveInteractableBlock(source);
    }

    /// <summary>Keeps the button from answering until the same source lets go.</summary>
    public void AddInteractableBlock(object source)
    {
        if (_interactableBlocker.Add(source)) ApplyInteractable();
    }

    public void RemoveInteractableBlock(object source)
    {
        if (_interactableBlocker.Remove(source)) ApplyInteractable();
    }

    /// <summary>The click.</summary>
    protected abstract void TouchHandler_OnTouched();

    protected abstract void TouchHandler_OnCanceled();

    protected override void OnCreated()
    {
        if (TouchHandler is not { } handler) return;
        handler.OnTouched += TouchHandler_OnTouched;
        handler.OnCanceled += TouchHandler_OnCanceled;
    }

    protected override void OnEnabled() => ApplyInteractable();

    protected override void OnDestroyed()
    {
        if (TouchHandler is not { } handler) return;
        handler.OnTouched -= TouchHandler_OnTouched;
        handler.OnCanceled -= TouchHandler_OnCanceled;
    }

    private void ApplyInteractable()
    {
        if (TouchHandler is { } handler) handler.Interactable = _interactableBlocker.IsInteractable;
    }
}
