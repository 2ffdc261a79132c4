/*
 * Registers the configuration, the full restart service and the option pages, and has DevTools
 * started with the game. DevTools fetches each page from the container, so a page it asks for
 * needs its binding here.
 */
namespace Kestrum.DeveloperUtilities;

public sealed class DevToolsInstaller : IInstaller
{
    public required DevToolsConfig Config { get; init; }

    public void Install(Container container)
    {
        container.BindExisting(Config);
        container.Bind<IGameFullRestartService, GameFullRestart>();
        container.Bind<GeneralOptions>();
        container.Bind<CurrencyOptions>();
        container.Bind<LevelOptions>();
        container.Bind<BreedingOptions>();
        container.Bind<QuestOptions>();
        container.Bind<PresetOptions>();
        container.Bind<DevTools>().Starting();
    }
}
