/*
 * Fills the console with the option pages of the game that begins, then adds the console panel and
 * the frame rate display to the world's lasting objects.
 */
namespace Kestrum.DeveloperUtilities;

/// <summary>Brings the hidden entries for developers into a game that begins.</summary>
internal sealed class DevTools(Container container, World world, DebugConsole console) : IInitializable
{
    public void Initialize()
    {
        // Replaces the earlier rows; the order of the pages is the order of the rows on the panel.
        console.AddOptionContainers(
            container.Get<GeneralOptions>(),
            container.Get<CurrencyOptions>(),
            container.Get<LevelOptions>(),
            container.Get<BreedingOptions>(),
            container.Get<QuestOptions>(),
            container.Get<PresetOptions>());
        world.Lasting.Add(ConsolePanel.Build());
        world.Lasting.Add(FpsCounter.FpsDisplay.Build());
    }
}
