namespace GameModules.InteractableSystem;

/// <summary>Something that steps of a place switch on and off.</summary>
public abstract class BaseEvent : Component
{
    public abstract void Activate();

    public abstract void Deactivate();
}
