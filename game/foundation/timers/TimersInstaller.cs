/*
 * Binds the wall clock and the timer repository, which needs that clock.
 */
namespace Kestrum.Modules.TimersService;

public sealed class TimersInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<UserTimeTracker>();
        container.Bind<ITimerRepository, TimerRepository>();
    }
}
