/*
 * Gathers the benchmarks of the whole program into one list. An entry has a name, a limit and a
 * function that prepares a scene and returns the action to repeat; OfWorld entries only fill a
 * world. The limit is in milliseconds, as FullStables names it, while AtRest calls it a share
 * beside Against.
 */
namespace Content.Bench;

/// <summary>What is measured. A steady frame allocates nothing.</summary>
public static class GameBenchmarks
{
    /// <summary>
    /// Built anew at each reading; the scenes themselves are only prepared when an entry's function
    /// is called.
    /// </summary>
    public static Benchmark[] All =>
    [
        new("1000 messages to 10 ears", 0.3, Foundations.Messages),
        new("300 records saved", 20, Foundations.SavingRecords) { Makes = "records" },
        new("200 horses read", 10, Foundations.ReadingHorses) { Makes = "horses" },
        Benchmark.OfWorld("2000 idle objects", 0.01, world =>
        {
            // Each object carries a component without any step, so what is measured is the cost of
            // merely being there.
            for (var i = 0; i < 2000; i++) world.Lasting.AddChild("Idle").Add(new Idle());
        }),
        Benchmark.OfWorld("500 tweens", 0.2, world =>
        {
            for (var i = 0; i < 500; i++) world.Lasting.AddChild("Moving").MoveTo(Vector3.One, 1 + i % 7).Loop(Tween.Endless, LoopType.Yoyo);
        }),
        Benchmark.OfWorld("300 walkers", 0.6, Crowds.Walkers),
        Payer.AtFullRate,
        Benchmark.OfWorld("busy logic", 1, Crowds.Everything),
        Benchmark.OfWorld("60 guests at 12 places", 0.5, GuestCrowd.Fill),
        Benchmark.OfWorld("40 carriers at 60 places", 1.5, CarrierCrowd.Fill),
        PlayedRanch.Walking,
        PlayedRanch.Riding,
        PlayedRanch.Serving,
        PlayedRanch.InTheShop,
        PlayedRanch.OpeningTheShop,
        PlayedRanch.AtAnOffer,
        PlayedRanch.OpeningAnOffer,
        .. PlayedRanch.Finished,
        .. PlayedGarden.All,
        .. AtRest.All,
        .. Rounds.All,
        new("a yard, drawn", 2, Sights.Yard) { Against = () => new BareYard().Draw },
        new("the ranch, drawn", 1.5, Sights.Ranch),
        new("a full screen, drawn", 0.5, Papers.Drawn),
        Benchmark.OfWorld("a full screen, made anew", 8, Papers.MadeAnew) with { Makes = "a screen" },
        .. HorseBenchmarks.All,
        .. FullStables.All,
        LaterStart.Benchmark,
    ];

    /// <summary>
    /// Implements no step interface on purpose; with one, the idle benchmark would measure calls
    /// instead.
    /// </summary>
    private sealed class Idle : Component;
}
