namespace GameModules.InteractableSystem;

/// <summary>Something that steps of a place switch on and off.</summary>
public abstract class BaseEvent : Component
{
    /// <summary>Whoever does it has begun.</summary>
    public virtual bool HasBegun => true;

    public abstract void Activate();

    public abstract void Deactivate();
}
