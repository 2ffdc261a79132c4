/*
 * Measures the stables screen with 200 horses: at rest, opened, scrolled and with all portraits
 * made. Measure gives each benchmark its own FullStables, whose Enter plays the game up to the
 * stables; only then is the frame action taken from it. The actions and the counters therefore
 * depend on _game, which is null until Enter has run.
 */
using Content.Horses;
using Content.Plays;
using Content.Tables;

namespace Content.Bench;

/// <summary>The stables of a player who has two hundred horses.</summary>
internal sealed class FullStables
{
    private const int Horses = 200, MostCalls = 120;
    private const float ScrollSpeed = 0.02f;

    private PlayedGame _game = null!;

    public static Benchmark[] All =>
    [
        Measure("the stables, played", 1.5, static stables => stables._game.Step),
        Measure("200 horses, opened", 16, static stables => stables.Reopen) with { Rounds = 100, Makes = "a screen" },
        Measure("200 horses, scrolled", 2, static stables => stables.Scrolling()),
        Measure("200 portraits", 500, static stables => stables.TakePortraits) with { Rounds = 10, DrawCalls = null, Makes = "pictures" },
    ];

    /// <summary>
    /// Looked up at first use and then kept, so it must not be read before the stables scene has
    /// loaded.
    /// </summary>
    private StablesUI Screen => field ??= _game.World.Find<StablesUI>()!;

    private static Benchmark Measure(string name, double milliseconds, Func<FullStables, Action> frame)
    {
        var stables = new FullStables();
        // The counters are lambdas, because _game does not exist yet when the benchmark is
        // described.
        return new(name, milliseconds, () => frame(stables.Enter()))
        {
            Stores = () => stables._game.Stores,
            DrawCalls = (() => stables._game.DrawCalls, MostCalls),
        };
    }

    private FullStables Enter()
    {
        _game = new();
        var game = _game.World.Container;
        _game.Play(StorySkip.Play(_game, MissionTable.Named("interactableArea_motherHorse_2"), LevelEnum.Ranch));
        var stable = game.Get<IStableService>();
        var named = game.Get<NamedHorses>();
        // Horses are added until there are 200 in all, counting those the story gave. The count
        // also picks the kind: with five kinds, the eighth horse takes number 7 % 5 = 2.
        HorseData[] kinds = [.. named.First, named.Bramble, named.Star, named.Pepper];
        while (stable.GetHorsesCount() < Horses) stable.AddHorse(kinds[stable.GetHorsesCount() % kinds.Length]);
        game.Get<ILevelsService>().LoadScene(nameof(LevelEnum.Stables));
        _game.DrawFromNowOn();
        _game.Wait(15);
        _game.DeclineOffer();
        return this;
    }

    /// <summary>The frame in which the screen comes, after taking down what it showed before.</summary>
    private void Reopen()
    {
        Screen.HideImmediately();
        // A round may take several steps: it goes on until the screen reports that it is
        // displaying.
        Screen.Show();
        while (!Screen.IsDisplaying) _game.Step();
    }

    private Action Scrolling()
    {
        Reopen();
        _game.Wait(3);
        var list = Screen.HorseCollectionUI.Viewport;
        return () =>
        {
            // Goes through the list once in 50 seconds, then jumps back to the start: at time 60
            // the share is 0.2.
            list.Share = new(0, (float)(_game.World.Clock.Time * ScrollSpeed % 1));
            _game.Step();
        };
    }

    private void TakePortraits()
    {
        // A new service for each round, disposed at its end, so that no round finds the portraits
        // of the one before.
        using var portraits = _game.World.Container.Make<HorseIconService>(HorsesInstaller.Portraits);
        portraits.Initialize();
    }
}
