namespace GameModules.Services.CoroutineRunnerService;

public sealed class CoroutineRunnerInstaller : IInstaller
{
    public void Install(Container container) => container.Bind<ICoroutineRunner, CoroutineRunner>();
}
