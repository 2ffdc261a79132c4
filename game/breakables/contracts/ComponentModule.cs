namespace GameModules.BreakableSystem;

/// <summary>A part of a thing's look that comes and goes with its health.</summary>
public abstract class ComponentModule : Component, IModule
{
    public abstract void Active();

    public abstract void Inactive();
}
