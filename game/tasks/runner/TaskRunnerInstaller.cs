/*
 * Binds the mission runner to its interface and registers TaskTargetFactory and Provisions in the
 * container.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class TaskRunnerInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ITaskRunner, TaskRunner>();
        container.Bind<TaskTargetFactory>();
        container.Bind<Provisions>();
    }
}
