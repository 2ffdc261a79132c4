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
            return new RecordStore(
                host == null ? null : Path.Combine(host.DataFolder, SaveFolder),
                game.Get<World>().Log)
            { IsInStep = host?.IsHeadless == true };
        });
        container.Bind<ISaveService, SaveToFile>();
        container.Bind<ISaveConfiguration, SaveConfiguration>().With(SaveConfig);
    }
}
