/*
 * Copies the axe prefab under the current scene's root, or under the world's lasting object
 * without one.
 */
namespace GameModules.BreakableSystem;

internal sealed class DemolitionToolFactory(Container container, World world, Template demolishToolPrefab) : IBreakableToolFactory
{
    public IBreakableTool Create() =>
        demolishToolPrefab.Copy(container, world.Scenes.Current?.Root ?? world.Lasting).Get<IBreakableTool>();
}
