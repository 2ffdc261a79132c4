namespace Engine;

/// <summary>One running game, from its first service to its last object. The program around it lives longer.</summary>
public sealed class Session : IDisposable
{
    public Session(Container process, IGame game, Clock clock, int seed)
    {
        var services = process.Child("game");
        World = new World(services, process.Get<Log>(), clock, seed);
        World.Scenes.IsInStep = process.Get<Host>().IsHeadless;
        try
        {
            game.Install(services);
            services.Start();
            game.Begin(World);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public World World { get; }

    public void Dispose() => World.Dispose();
}
