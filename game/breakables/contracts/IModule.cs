/*
 * The on and off switch that IModuleController works by module type.
 */
namespace GameModules.BreakableSystem;

public interface IModule
{
    void Active();

    void Inactive();
}
