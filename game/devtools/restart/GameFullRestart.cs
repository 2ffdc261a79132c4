namespace Kestrum.DeveloperUtilities;

public sealed class GameFullRestart(Host host) : IGameFullRestartService, IDisposable
{
    private readonly CancellationTokenSource _lifetime = new();

    public CancellationToken LifetimeToken => _lifetime.Token;

    public void Restart()
    {
        _lifetime.Cancel();
        host.Restart();
    }

    public void MoveToBackground() => host.Minimise();

    public void Dispose() => _lifetime.Cancel();
}
