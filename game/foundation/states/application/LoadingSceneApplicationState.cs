/*
 * Announces the load, then leaves the work to a routine that enters GameApplicationState at its
 * end.
 */
namespace Kestrum.Modules.StateMachine.Application;

internal sealed class LoadingSceneApplicationState(World world, ApplicationStateMachine machine, SceneLoader sceneLoader, IMessagingClient messagingClient)
    : IPayloadState<string>
{
    public void Enter(string sceneName)
    {
        messagingClient.Publish(new BeforeSceneLoadMessage());
        world.Routines.Start(Load(sceneName));
    }

    public void Exit() { }

    private IEnumerator<Wait> Load(string sceneName)
    {
        // The machine stays in this state until the scene loader's routine has ended.
        yield return Wait.UntilEnd(world.Routines.Start(sceneLoader.LoadScene(sceneName)));
        machine.Enter<GameApplicationState>();
    }
}
