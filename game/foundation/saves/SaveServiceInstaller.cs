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
            var log = game.Get<World>().Log;
            if (game.Find<Host>() is not { } host) return new RecordStore(folder: null, log);
            return new RecordStore(Path.Combine(host.DataFolder, SaveFolder), log, host.IsHeadless)
            {
                MakesRoom = () => MakingCache.MakeRoom(host.CacheFolder),
                TriesAgain = host.TriesAgainToStore,
            };
        });
        container.Bind<ISaveService, SaveToFile>();
        container.Bind<ISaveConfiguration, SaveConfiguration>().With(SaveConfig);
    }
}
