namespace FableroSpace;

/// <summary>What each game brings to the reports of the program.</summary>
public sealed class ReportsInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<AnalyticsEvents>();
        container.Bind<FableroServerManager>();
        container.Bind<FableroDriver>().Starting();
    }
}
