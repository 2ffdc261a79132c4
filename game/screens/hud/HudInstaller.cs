/*
 * Binds IHud to a copy of the template, and ITaskUI to that HUD's TaskUI.
 */
namespace Kestrum.UI;

public sealed class HudInstaller(Template hud, SceneObject under) : IInstaller
{
    public void Install(Container container)
    {
        container.BindCopy<IHud>(hud, under).AtOnce();
        container.BindMade<ITaskUI>(static its => its.Get<IHud>().TaskUI);
    }
}
