using System.Collections;
using Content.Interface;
using Content.Manners;
using Content.Places;
using Content.Tables;
using Content.Talkers;

namespace Content.Plays;

/// <summary>
/// "works-at-heaps TIMES SECONDS": rides up to what the arrow shows him to clear with each key, every other time right onto a mark before it, with coins
/// around, with full arms, or both. Until nothing is left within reach, no more than so many seconds go by without a blow, a step or a word.
/// "works-at-heaps TIMES SECONDS unasked" rides up to what the story has not asked for yet, where he can have come for nothing else.
/// "works-at-heaps TIMES SECONDS everywhere" does the first in every mission that clears something.
/// </summary>
internal sealed class HeapWork(IPlayStage stage, PlayLine line)
{
    private const int Keys = 8, Coins = 7;
    private const float Nearest = 1, Farthest = 5, Aside = 1.2f, Ride = 0.5f, Around = 7; // metres: from it, at least until he lets go, and to piles
    private const float Arm = 2.6f, FromSaddle = 4.6f, Eyes = 0.6f, Step = 0.1f, Level = 0.5f; // metres
    private const float SettingOut = 0.6f, Shortest = 0.2f, Longest = 1, Staying = 20, Lost = 12, Arriving = 2; // seconds
    private const float LastBlow = 50; // percent that may fall at once
    private const float Seldom = 0.03f; // of many rides: others are in his way

    private readonly HeapAhead _ahead = new(stage, line);
    private readonly Hand _hand = new(stage);
    private readonly Random _chance = new(stage.World.Chance.Next());
    private double _idle; // seconds at a time
    private int _rides, _idleTimes;

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private Vector3 Here => Rider.Intent.Here;
    private bool IsScreenOpen => !World.Container.Get<IUIChainService>().IsRunningInBackground;

    public static void Teach(PlayWords words) => words.Line("works-at-heaps", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        var seconds = line.Amount(1, "seconds without an answer");
        var where = line.Count > 2 ? line.Word(2, "everywhere or unasked") : null;
        if (where is not (null or "everywhere" or "unasked")) throw line.Wrong("everywhere or unasked", where);
        line.EndsAfter(where == null ? 2 : 3);
        return stage => new HeapWork(stage, line).Try(times, seconds, where == "everywhere", where == "unasked");
    });

    private IEnumerable Try(int times, float seconds, bool isEverywhere, bool isUnasked)
    {
        if (!isEverywhere)
            foreach (var frame in Try(times, seconds, isUnasked)) yield return frame;
        else
            foreach (var mission in MissionTable.All.Where(static one => one.Kind == MissionKind.BreakItems))
            {
                foreach (var frame in StorySkip.Play(stage, mission, mission.Scene)) yield return frame;
                foreach (var frame in _hand.Wait(Arriving)) yield return frame;
                var before = _rides;
                foreach (var frame in Try(times, seconds, isUnasked: false)) yield return frame;
                if (_rides == before) stage.Print($"no ride in {mission}");
            }
        stage.Print($"{_rides} rides at what he is to clear, {_idleTimes} times he stood about");
        if (_rides == 0) throw line.Wrong("an arrow to something to clear", "none");
        if (_idleTimes > _rides * Seldom) throw line.Wrong("him at work until nothing is left within reach", $"him idle {_idleTimes} times of {_rides}");
    }

    private IEnumerable Try(int times, float seconds, bool isUnasked)
    {
        var home = Here;
        var heaps = World.All<BreakableGroup>().FindAll(static heap => !heap.IsBroke);
        for (var tries = 0; tries < times; tries++)
        {
            foreach (var frame in isUnasked ? RideWords.Mount(stage, line) : _ahead.Await()) yield return frame;
            if ((isUnasked ? FindUnasked() : _ahead.Heap) is not { } heap) break; // he has cleared it
            heap.Restore();
            var (isOntoMark, hasCoins, isLaden) = (tries % 2 == 0 && !isUnasked, tries % 4 > 1 && !isUnasked, tries % 3 == 2);
            if (FindStart(heap, isOntoMark) is not var (start, key)) continue;
            if (isLaden) FillArms();
            HoofWords.Put(World, start, key);
            foreach (var frame in _hand.Wait(SettingOut)) yield return frame;
            foreach (var frame in RideOn(key)) yield return frame;
            if (hasCoins) DropCoins();
            foreach (var frame in WatchWork(heap, isUnasked)) yield return frame;
            _rides++;
            if (_idle > seconds) Report(heap, start, key, $"{(hasCoins ? ", coins around" : "")}{(isLaden ? ", full arms" : "")}");
            heap.Restore();
            Rider.ClearHands();
            HoofWords.Put(World, home, 0);
        }
        foreach (var heap in heaps)
            if (heap.IsAlive()) heap.Restore(); // the next mission may be about one that he has cleared in passing
    }

    private BreakableGroup? FindUnasked()
    {
        var level = World.Container.Get<IToolService>().GetEffectiveLevel();
        var heaps = World.All<BreakableGroup>().FindAll(heap => heap.Items.Any(one =>
            one is { IsAskedFor: false, IsInteractable: true, Object.IsActive: true } && one.Level <= level));
        return heaps.Count == 0 ? null : heaps[_chance.Next(heaps.Count)];
    }

    private void Report(BreakableGroup heap, Vector3 start, float key, string with)
    {
        _idleTimes++;
        stage.Print($"""
            idle for {_idle:0.0} s at {Here.X:0.0} {Here.Z:0.0}, {heap.Object.Name}, ridden {key:0} from {start.X:0.0} {start.Z:0.0}{with}
            """);
    }

    private IEnumerable RideOn(float key)
    {
        for (var end = World.Clock.Time + float.Lerp(Shortest, Longest, _chance.NextSingle()); World.Clock.Time < end;)
        {
            HoofWords.Steer(World, Angles.Along(key));
            yield return null;
        }
        HoofWords.Press(World, default);
        yield return null;
    }

    /// <summary>Once he has said something the player knows what to do. The last blow stays undone, or the story would go on.</summary>
    private IEnumerable WatchWork(BreakableGroup heap, bool isUnasked)
    {
        var (voice, began) = (World.Find<OwnWords>()!, World.Clock.Time);
        var (at, since) = (Here, began);
        _idle = 0;
        while (World.Clock.Time < began + Staying && _idle < Lost && !IsAnswered() && !IsScreenOpen && IsWorthABlow(heap) && IsInReach(heap)
            && !(isUnasked && (HasComeForOther() || HasRiddenPast(heap))))
        {
            var isGettingOff = !Rider.CurrentMoveController.IsEnabled;
            if (Rider.Intent.IsSwinging || isGettingOff || Vector3.Distance(at, Here) > Step) (at, since) = (Here, World.Clock.Time);
            _idle = Math.Max(_idle, World.Clock.Time - Math.Max(since, voice.SpokeAt));
            yield return null;
        }

        bool IsAnswered() => voice.SpokeAt >= began && !voice.HasJustSaidHere(HopsOff.Advice); // what his horse can do she does, if he stays
    }

    /// <summary>A mark, or what his axe cannot clear yet and wears its star.</summary>
    private bool HasComeForOther() => Rider.Intent is { HasComeForElse: true } or { HasComeToClear: true, HeapLeft: null };

    /// <summary>So far that his axe no longer reaches back to it.</summary>
    private bool HasRiddenPast(BreakableGroup heap)
    {
        const float Axe = 3; // metres
        var way = (heap.NearestLeft(Here)!.Object.Position - Here).WithY(0);
        return way.Length() > Axe && Vector3.Dot(way, Rider.CurrentMoveController.Transform.Forward) < 0;
    }

    private static bool IsWorthABlow(BreakableGroup heap) => heap.Items.Any(static item => item.CurrentHealthPercentage > LastBlow);

    /// <summary>And on his terrace, on his side of every wall.</summary>
    private bool IsInReach(BreakableGroup heap)
    {
        if (heap.NearestLeft(Here) is not { } one || MathF.Abs(one.Object.Position.Y - Here.Y) > Level) return false;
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

    private void FillArms()
    {
        var goods = World.Find<KeepsItems>()?.ItemPrefab;
        while (goods != null && !Rider.ItemHolder.IsFull) World.Container.Get<IPoolService>().SpawnInto(Rider.ItemHolder, goods);
    }

    private (Vector3 Start, float Key)? FindStart(BreakableGroup heap, bool isOntoMark)
    {
        const int Tries = 100, OntoMarks = 80;
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var key = _chance.Next(Keys) * Angles.PerTurn / Keys;
            var (way, right) = (Angles.Along(key), Angles.Along(key + Angles.PerTurn / 4));
            var piece = heap.Items[_chance.Next(heap.Items.Count)].Object.Position;
            var start = piece - way * float.Lerp(Nearest, Farthest, _chance.NextSingle()) + right * float.Lerp(-Aside, Aside, _chance.NextSingle());
            if (isOntoMark && tries < OntoMarks && !Rider.Intent.WouldMeanMark(start + way * Ride)) continue;
            if (ways.IsFree(start) && ways.IsReachable(Here, start) && ways.IsStraight(start, start + way * Ride)) return (start, key);
        }
        return null;
    }
}
