/*
 * Binds UIRoot in the container to a copy of the given template.
 */
namespace GameCore.UISystem;

public sealed class UIRootInstaller(Template root) : IInstaller
{
    public void Install(Container container) => container.BindCopy<UIRoot>(root, container.Get<World>().Lasting).AtOnce();
}
