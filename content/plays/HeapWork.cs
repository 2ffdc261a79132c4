using System.Collections;
using System.Globalization;
using Content.Interface;
using Content.Talkers;

namespace Content.Plays;

/// <summary>
/// "works-at-heaps TIMES SECONDS": rides up to what the arrow shows him to clear from any side, if there is a mark before it right onto that, and every
/// other time coins lie around. Until nothing is left within reach, no more than so many seconds go by without a blow, a step or a word.
/// </summary>
internal sealed class HeapWork(IPlayStage stage, PlayLine line)
{
    private const int Keys = 8, Enough = 2, Coins = 7; // the second: times, for he is quick
    private const float Nearest = 1.5f, Farthest = 4, Ride = 0.5f, Around = 7; // metres: from it, until he lets go, and to piles
    private const float Arm = 2.6f, FromSaddle = 3.6f, Eyes = 0.6f, Step = 0.1f; // metres
    private const float SettingOut = 0.6f, Riding = 0.25f, Staying = 40, Lost = 12; // seconds
    private const float LastBlow = 50; // percent that may fall at once

    private readonly HeapAhead _ahead = new(stage, line);
    private readonly Hand _hand = new(stage);
    private readonly Random _chance = new(stage.World.Chance.Next());
    private double _idle; // seconds at a time

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private Vector3 Here => Rider.Intent.Here;

    public static void Teach(PlayWords words) => words.Line("works-at-heaps", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        var seconds = line.Amount(1, "seconds without an answer");
        line.EndsAfter(2);
        return stage => new HeapWork(stage, line).Try(times, seconds);
    });

    private IEnumerable Try(int times, float seconds)
    {
        var (rides, idle, home) = (0, 0, Here);
        for (var tries = 0; tries < times; tries++)
        {
            foreach (var frame in _ahead.Await()) yield return frame;
            if (_ahead.Heap is not { } heap)
            {
                if (tries < Enough) throw line.Wrong("an arrow to something to clear", "none");
                break; // he has cleared it
            }
            heap.Restore();
            if (FindStart(heap) is not var (start, key)) continue;
            HoofWords.Put(World, start, key);
            foreach (var frame in _hand.Wait(SettingOut)) yield return frame;
            foreach (var frame in RideOn(key)) yield return frame;
            if (tries % 2 == 1) DropCoins();
            foreach (var frame in WatchWork(heap)) yield return frame;
            rides++;
            if (_idle > seconds) idle++;
            if (_idle > seconds)
                stage.Print(string.Create(CultureInfo.InvariantCulture, $"idle for {_idle:0.0} s at {Here.X:0.0} {Here.Z:0.0}, ridden {key:0}"));
            heap.Restore();
            HoofWords.Put(World, home, 0);
        }
        stage.Print($"{rides} rides at what he is to clear, {idle} times he stood about");
        if (idle > 0) throw line.Wrong("him at work until nothing is left within reach", $"him idle {idle} times of {rides}");
    }

    private IEnumerable RideOn(float key)
    {
        for (var end = World.Clock.Time + Riding; World.Clock.Time < end;)
        {
            HoofWords.Steer(World, AnyStart.Along(key));
            yield return null;
        }
        HoofWords.Press(World, default);
        yield return null;
    }

    /// <summary>Once he has said something the player knows what to do. The last blow stays undone, or the story would go on.</summary>
    private IEnumerable WatchWork(BreakableGroup heap)
    {
        var (voice, began) = (World.Find<OwnWords>()!, World.Clock.Time);
        var (at, health, since) = (Here, heap.Health, began);
        _idle = 0;
        while (World.Clock.Time < began + Staying && _idle < Lost && voice.SpokeAt < began && IsWorthABlow(heap) && IsInReach(heap))
        {
            if (heap.Health != health || Vector3.Distance(at, Here) > Step) (at, health, since) = (Here, heap.Health, World.Clock.Time);
            _idle = Math.Max(_idle, World.Clock.Time - since);
            yield return null;
        }
    }

    private static bool IsWorthABlow(BreakableGroup heap) => heap.Items.Any(static item => item.CurrentHealthPercentage > LastBlow);

    /// <summary>And on his side of every wall.</summary>
    private bool IsInReach(BreakableGroup heap)
    {
        if (heap.NearestLeft(Here) is not { } one) return false;
        var way = (one.Object.Position - Here).WithY(0);
        return way.Length() < (Rider.Intent.IsOnFoot ? Arm : FromSaddle)
            && (!World.Space.Ray(Here + Vector3.UnitY * Eyes, way.Direction(), way.Length(), out var hit, Layers.Solid)
                || hit.Collider?.Object.FindAbove<BreakableGroup>() == heap);
    }

    private void DropCoins()
    {
        var money = World.Container.Get<GameResourcesConfig>().GetResourceData(CurrencyType.Money)!;
        foreach (var pile in World.All<IncomeHolder>())
            if (pile is { IsWorking: true, IsEmpty: true } && Vector3.Distance(pile.Object.Position, Here) < Around)
                pile.AddImmediately(money, Coins, pile.Object.Position);
    }

    private (Vector3 Start, float Key)? FindStart(BreakableGroup heap)
    {
        const int Tries = 100, OntoMarks = 80;
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var key = _chance.Next(Keys) * Angles.PerTurn / Keys;
            var piece = heap.Items[_chance.Next(heap.Items.Count)].Object.Position;
            var start = piece - AnyStart.Along(key) * float.Lerp(Nearest, Farthest, _chance.NextSingle());
            if (tries < OntoMarks && !Rider.Intent.WouldMeanMark(start + AnyStart.Along(key) * Ride)) continue;
            if (ways.IsFree(start) && ways.IsReachable(Here, start) && ways.IsStraight(start, ways.NearestFree(piece))) return (start, key);
        }
        return null;
    }
}
