namespace GameModules.BreakableSystem;

/// <summary>Switches the first of its modules of a kind.</summary>
public interface IModuleController
{
    void ActiveModule<T>() where T : IModule;

    void InactiveModule<T>() where T : IModule;
}
