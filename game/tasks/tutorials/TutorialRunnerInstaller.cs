/*
 * Binds the runner, and the factory that its constructor asks for.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class TutorialRunnerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ITutorialRunner, TutorialRunner>();
        container.Bind<TutorialDecisionFactory>();
    }
}
