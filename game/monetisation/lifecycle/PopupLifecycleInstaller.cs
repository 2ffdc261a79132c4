/*
 * Binds the lifecycle service together with its config, which the given function makes from the
 * container.
 */
namespace GameCore.Gameplay.Advertisement.PopupLifecycle;

public sealed class PopupLifecycleInstaller(Func<Container, PopupLifecycleConfig> config) : IInstaller
{
    public void Install(Container container)
    {
        container.BindMade(config);
        container.Bind<IPopupLifecycleService, PopupLifecycleService>();
    }
}
