/*
 * Initializes every blocker found through its object, so that those stored as opened vanish at
 * once.
 */
namespace GameModules.BreakableSystem;

public sealed class AreaBlockerInitializer : Component
{
    public void Initialize()
    {
        foreach (var blocker in Object.All<AreaBlocker>()) blocker.Initialize();
    }
}
