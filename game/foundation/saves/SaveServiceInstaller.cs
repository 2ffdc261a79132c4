namespace Kestrum.Modules.Saves;

public sealed class SaveServiceInstaller : IInstaller
{
    /// <summary>Inside the data folder.</summary>
    public const string SaveFolder = "saves";

    public SaveConfigData SaveConfig { get; init; } = new();

    public void Install(Container container)
    {
        // Without a program around it, as in a test, the game remembers in memory.
        container.BindMade(game =>
        {
            var host = game.Find<Host>();
            var folder = host == null ? null : Path.Combine(host.DataFolder, SaveFolder);
            return new RecordStore(folder, game.Get<World>().Log, isInStep: host?.IsHeadless == true);
        });
        container.Bind<ISaveService, SaveToFile>();
        container.Bind<ISaveConfiguration, SaveConfiguration>().With(SaveConfig);
    }
}
