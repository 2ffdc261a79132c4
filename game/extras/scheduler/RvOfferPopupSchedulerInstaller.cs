/*
 * Binds the config, made from the container by the given function, and the scheduler that takes
 * it.
 */
namespace GameCore.Gameplay.Advertisement;

public sealed class RvOfferPopupSchedulerInstaller(Func<Container, RvOfferPopupSchedulerConfig> config) : IInstaller
{
    public void Install(Container container)
    {
        container.BindMade(config);
        container.Bind<IRvOfferPopupScheduler, RvOfferPopupScheduler>();
    }
}
