namespace FableroSpace;

/// <summary>For the program, not for the game: a restart does not begin the reports anew.</summary>
public sealed class AnalyticsInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<EventJournal>();
        container.Bind<IConfigurationSource, LocalConfiguration>();
        container.Bind<FableroLocalization>();
        container.Bind<FableroRemoteConfig>();
        container.Bind<FableroManager>().Starting();
    }
}
