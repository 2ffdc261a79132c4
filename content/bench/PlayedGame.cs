using System.Collections;
using Content.Checks;
using Content.Monetisation;
using Content.Plays;

namespace Content.Bench;

/// <summary>The real game from its start, without a window. It can be drawn on a card that answers at once.</summary>
internal sealed class PlayedGame : IWorldStage
{
    private const float TurnsASecond = 0.4f;

    private static readonly DateTime Morning = new(2026, 1, 1, 8, 0, 0, DateTimeKind.Utc);

    private SilentCard? _card;
    private string? _error;

    public PlayedGame()
    {
        var host = new Host { DataFolder = PassingFolder.Make(), CacheFolder = MakingCache.SharedFolder, IsHeadless = true };
        host.Outside["rating"] = "none";
        var clock = new Clock();
        clock.StartAt(Morning); // the day passes with the frames, so that each run is the same game
        var log = new Log();
        log.Written += Hear;
        World = Windowless.Begin(new("played"), host, log, clock, seed: 0).World;
    }

    public World World { get; }

    /// <summary>Of the last frame.</summary>
    public int DrawCalls => _card?.DrawCalls ?? 0;

    public long Stores => World.Container.Get<RecordStore>().Stores;

    public void DrawFromNowOn() => (_card = new()).Show(World);

    /// <summary>A game that has broken down would be fast and leave no garbage, so an error ends the measuring.</summary>
    public void Step() => Step(Windowless.FrameSeconds);

    public void Step(float seconds)
    {
        World.Step(seconds);
        if (_error != null) throw new InvalidOperationException($"The measured game has logged an error: {_error}");
    }

    public void Play(IEnumerable frames)
    {
        foreach (var _ in frames) Step();
    }

    public void Wait(float seconds) => Play(Enumerable.Range(0, (int)(seconds / Windowless.FrameSeconds)));

    public void WalkTo(Vector3 spot) => Play(new Legs(this).Walk(() => spot, near: 0.5f, seconds: 60));

    public void Mount()
    {
        var scene = World.Scenes.Current!;
        var hub = scene.Root.Get<MountHub>();
        scene.Container.Get<IMessagingClient>().Publish(new HorseCallRequestMessage());
        for (var left = 9f; left > 0 && !IsRidden(); left -= Windowless.FrameSeconds) Step(); // no longer: beside his work he gets off again
        if (!IsRidden()) throw new InvalidOperationException("The rider has not got on.");

        bool IsRidden() => hub is { IsMounted: true, RidingHorseActor.RidingMoveController.IsEnabled: true };
    }

    /// <summary>In the next frame the rider goes on round and round.</summary>
    public static void Circle(World world)
    {
        var (side, ahead) = MathF.SinCos((float)world.Clock.Time * TurnsASecond * MathF.Tau);
        world.Input.Feed(new(InputKind.Stick, new(side, ahead)));
    }

    /// <summary>On horseback, wherever they have got on: what a picture takes depends on what is in it.</summary>
    public void CircleRound(Vector3 spot)
    {
        const int Turns = 2; // in the first one the horse gets to its pace
        const int Frames = (int)(1 / TurnsASecond / Windowless.FrameSeconds);
        var horse = World.Find<RidingHorseActor>()!.Object;
        Vector3 middle = default;
        for (var frame = 0; frame < Turns * Frames; frame++)
        {
            Circle(World);
            Step();
            if (frame >= (Turns - 1) * Frames) middle += horse.Position / Frames;
        }
        horse.Position += (spot - middle) with { Y = 0 };
    }

    /// <summary>Closes the offer that has come with the story so far.</summary>
    public void DeclineOffer()
    {
        if (OfferWindows.Answer.Find(new(this)) is { } declining) Play(declining);
    }

    private void Hear(LogLevel level, string text)
    {
        if (level == LogLevel.Error) _error ??= text;
    }
}
