/*
 * Binds the factory in the container, from which RewardButtonUI gets it by injection.
 */
namespace GameCore.Gameplay.Advertisement;

public sealed class RewardButtonClickLogicFactoryInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<RewardButtonClickLogicFactory>();
}
