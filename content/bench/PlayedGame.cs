using System.Collections;

namespace Content.Bench;

/// <summary>The real game from its start, without a window. It can be drawn on a card that answers at once.</summary>
internal sealed class PlayedGame : IWorldStage
{
    public const float FrameSeconds = 1 / 60f;

    private Renderer? _renderer;
    private CanvasRenderer? _canvases;

    public PlayedGame()
    {
        var (process, game, log) = (new Container("played"), new RanchGame(), new Log());
        process.BindExisting(log);
        process.BindExisting(new Preferences(null, log));
        process.BindExisting(new Host { DataFolder = Directory.CreateTempSubdirectory("willowbend").FullName, IsHeadless = true });
        game.InstallOnce(process);
        process.Start();
        World = new Session(process, game, new Clock(), seed: 0).World;
    }

    public World World { get; }

    /// <summary>Of the last frame.</summary>
    public int DrawCalls => (_renderer?.DrawCalls + _canvases?.DrawCalls) ?? 0;

    public long Stores => World.Container.Get<RecordStore>().Stores;

    public void DrawFromNowOn()
    {
        var graphics = new Graphics(SilentGl.Open());
        (_renderer, _canvases) = (new(graphics), new(graphics));
        _renderer.Show(World);
        _canvases.Show(World);
    }

    public void Step() => World.Step(FrameSeconds);

    public void Play(IEnumerable frames)
    {
        foreach (var _ in frames) Step();
    }

    public void Wait(float seconds) => Play(Enumerable.Range(0, (int)(seconds / FrameSeconds)));
}
