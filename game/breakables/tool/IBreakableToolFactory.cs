/*
 * Lets callers obtain a tool while knowing only its interface.
 */
namespace GameModules.BreakableSystem;

public interface IBreakableToolFactory
{
    IBreakableTool Create();
}
