/*
 * Starts the game anew through the host, and cancels the lifetime token first so that work bound
 * to it can stop.
 */
namespace Kestrum.DeveloperUtilities;

internal sealed class GameFullRestart(Host host, Preferences preferences, DevToolsConfig config) : IGameFullRestartService, IDisposable
{
    private readonly CancellationTokenSource _lifetime = new();

    public CancellationToken LifetimeToken => _lifetime.Token;

    public void Restart(Action? between = null)
    {
        _lifetime.Cancel();
        // Cleared before the host restarts, so the next run does not find the old values.
        if (config.RestartClearsPreferences) preferences.Clear();
        host.Restart(between);
    }

    public void MoveToBackground() => host.Minimise();

    /// <summary>
    /// The source is cancelled but not disposed, so LifetimeToken can still be read afterwards.
    /// </summary>
    public void Dispose() => _lifetime.Cancel();
}
