namespace Kestrum.DeveloperUtilities;

public sealed class DevToolsInstaller : IInstaller
{
    public void Install(Container container)
    {
        container.Bind<GeneralOptions>();
        container.Bind<CurrencyOptions>();
        container.Bind<LevelOptions>();
        container.Bind<BreedingOptions>();
        container.Bind<QuestOptions>();
        container.Bind<DevTools>().Starting();
    }
}
