/*
 * Binds the dropper to its interface; both are internal, so other assemblies need this public
 * installer.
 */
namespace GameModules.BreakableSystem;

public sealed class ResourceDropperServiceInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<IResourceDropperService, ResourceDropperService>();
}
