/*
 * Registers what the reports, the configuration and the server requests need, and decides by one
 * address where the configuration comes from.
 */
namespace FableroSpace;

/// <summary>For the program, not for the game: a restart does not begin the reports anew.</summary>
public sealed class AnalyticsInstaller(Addresses addresses, ShippedConfigurations shipped) : IInstaller
{
    public void Install(Container container)
    {
        container.BindExisting(addresses);
        container.BindExisting(shipped);
        container.Bind<HttpDoor>();
        // FableroManager asks for the journal by its own type, AnalyticsEvents by the interface.
        container.Bind<EventJournal>().As<IPublisherAnalytics>();
        // Addresses trims spaces and closing slashes, so an unset variable and a lone "/" both
        // arrive here as empty and choose the local source.
        if (addresses.ConfigurationHost == "") container.Bind<IConfigurationSource, LocalConfiguration>();
        else container.Bind<IConfigurationSource, HttpConfiguration>();
        container.Bind<FableroLocalization>();
        container.Bind<FableroRemoteConfig>();
        container.Bind<FableroSettingsFile>();
        container.Bind<FableroManager>().Starting();
        container.Bind<FableroAttribution>();
        container.Bind<FableroPing>();
        container.Bind<FableroDebug>();
        container.Bind<FableroAdMediationCallbacks>();
        container.Bind<FableroIAPManager>();
        container.Bind<FableroOfflineManager>();
    }
}
