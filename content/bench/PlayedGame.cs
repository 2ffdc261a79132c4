using System.Collections;
using Content.Checks;
using Content.Monetisation;

namespace Content.Bench;

/// <summary>The real game from its start, without a window. It can be drawn on a card that answers at once.</summary>
internal sealed class PlayedGame : IWorldStage
{
    public const float FrameSeconds = 1 / 60f;

    /// <summary>By then everything that goes on at a place has happened a few times, and the pools have their size.</summary>
    private const float SettlingSeconds = 15 * 60;

    private static readonly DateTime Morning = new(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc);

    private SilentCard? _card;

    public PlayedGame()
    {
        var host = new Host { DataFolder = Directory.CreateTempSubdirectory("willowbend").FullName, IsHeadless = true };
        host.Outside["rating"] = "none";
        var clock = new Clock();
        clock.StartAt(Morning); // the day passes with the frames, so that each run is the same game
        World = Windowless.Begin(new("played"), host, new Log(), clock, seed: 0).World;
    }

    public World World { get; }

    /// <summary>Of the last frame.</summary>
    public int DrawCalls => _card?.DrawCalls ?? 0;

    public long Stores => World.Container.Get<RecordStore>().Stores;

    public void DrawFromNowOn() => (_card = new()).Show(World);

    public void Step() => World.Step(FrameSeconds);

    public void Play(IEnumerable frames)
    {
        foreach (var _ in frames) Step();
    }

    public void Wait(float seconds) => Play(Enumerable.Range(0, (int)(seconds / FrameSeconds)));

    /// <summary>Declines the offer that has come with the story so far, plays a frame until the game is steady, and gives it back.</summary>
    public Action Settle(Action frame)
    {
        if (OfferWindows.Answer.Find(new(this)) is { } declining) Play(declining);
        for (var i = 0; i < SettlingSeconds / FrameSeconds; i++) frame();
        return frame;
    }
}
