/*
 * Binds UIElementGroupsService together with the settings that it searches.
 */
namespace GameCore.UISystem;

public sealed class UIElementGroupsInstaller(UIElementGroupsSettings settings) : IInstaller
{
    public void Install(Container container) => container.Bind<UIElementGroupsService>().With(settings);
}
