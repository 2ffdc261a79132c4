namespace GameModules.BreakableSystem;

/// <summary>
/// Does one thing to the world when something has been achieved. Commands on a breakable thing or group run when it breaks,
/// and again when it has grown back and breaks again.
/// </summary>
public abstract class MonoCommand : Component
{
    public virtual void Initialize() { }

    public abstract void Execute();
}
