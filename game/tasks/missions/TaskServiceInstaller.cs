/*
 * Binds TaskService as ITaskService, and answers a request for ICompletedTasks by asking the game
 * for ITaskService.
 */
namespace GameCore.Gameplay.Tasks;

public sealed class TaskServiceInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<ITaskService, TaskService>();
        container.BindMade<ICompletedTasks>(static game => game.Get<ITaskService>());
    }
}
