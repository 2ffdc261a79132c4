using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// "stops-at-heaps TIMES": every other time he rides right up to what the arrow shows him to clear, and has to clear it, be it on foot. In between he
/// stops somewhere around it, beside it, with his back to it or some steps short of it, and has to stay in the saddle.
/// </summary>
internal sealed class HeapStops(IPlayStage stage, PlayLine line)
{
    private const int Sides = 8; // as many as keys give
    private const int Enough = 2; // times: he is quick
    private const float Nearest = 1.2f, Farthest = 5.5f, RunUp = 3.5f, Headway = 0.1f; // metres from it: the latter by which he gets on
    private const float Nose = 1.4f, Short = 1.6f; // metres: from her middle, and from there to it for who has stopped short of it
    private const float Past = 60; // degrees to each side: he surely does not look at what lies further aside
    private const float Doubtful = 0.3f; // of all tries: she has gone round it, or he has just pressed towards it
    private const float Nudge = 0.25f, Riding = 3, HeldFor = 0.3f, Staying = 4, SettingOut = 0.6f; // seconds

    private readonly HeapAhead _ahead = new(stage, line);
    private readonly Hand _hand = new(stage);
    private readonly Random _chance = new(stage.World.Chance.Next());
    private Vector3 _home; // what he has cleared comes back around him

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private SceneObject Horse => World.Find<RidingHorseActor>()!.Object;
    private bool IsInSaddle => Horse.Get<RidingMoveController>().IsEnabled;

    public static void Teach(PlayWords words) => words.Line("stops-at-heaps", line =>
    {
        var times = (int)line.Amount(0, "how many times");
        line.EndsAfter(1);
        return stage => new HeapStops(stage, line).Try(times);
    });

    private IEnumerable Try(int times)
    {
        var (rides, stops, stayed, lifted) = (0, 0, 0, 0);
        _home = Rider.Intent.Here;
        for (var tries = 0; tries < times; tries++)
        {
            foreach (var frame in _ahead.Await()) yield return frame;
            if (_ahead.Heap is not { } heap)
            {
                if (tries < Enough) throw line.Wrong("an arrow to something to clear", "none");
                break; // he has cleared it
            }
            heap.Restore();
            var isRide = tries % 2 == 0;
            if (FindStart(heap, isRide ? RunUp : Nearest) is not { } start) throw line.Wrong("free ground around that", "none");
            var yaw = _chance.Next(Sides) * Angles.PerTurn / Sides;
            HoofWords.Put(World, start, isRide ? Angles.YawOf(heap.NearestLeft(start)!.Object.Position - start) : yaw);
            foreach (var frame in _hand.Wait(SettingOut)) yield return frame;
            foreach (var frame in isRide ? RideUp(heap) : Ride(yaw)) yield return frame;
            while (Horse.Get<RidingMoveController>().IsMoving) yield return null;
            var (gap, aside) = Look(heap);
            var at = Horse.Position;
            if (!isRide && gap < Short && aside < Past) continue; // who knows what he means
            var stopped = World.Clock.Time;
            while (World.Clock.Time < stopped + Staying && IsInSaddle && !(isRide && Rider.Intent.SwungAt > stopped)) yield return null;
            var isIdle = IsInSaddle && Rider.Intent.SwungAt < stopped;
            if (IsInSaddle) HoofWords.Put(World, start, yaw); // or he clears all of it
            if (isRide) rides++;
            else stops++;
            if (isRide ? !isIdle : IsInSaddle) continue;
            if (isRide) stayed++;
            else lifted++;
            stage.Print($"{(isRide ? "stands idle" : "is off")} at {at.X:0.0} {at.Z:0.0}, {gap:0.0} m from it, which lies {aside:0} degrees aside");
        }
        stage.Print($"of {rides} rides right up to it {stayed} ended with nothing, of {stops} other stops {lifted} on foot");
        if (stayed > rides * Doubtful || lifted > stops * Doubtful)
            throw line.Wrong("him at work right before it, and off nowhere else", $"him idle {stayed} times and off {lifted} times");
    }

    private IEnumerable Ride(float yaw)
    {
        for (var end = World.Clock.Time + Nudge; World.Clock.Time < end;)
        {
            HoofWords.Press(World, Angles.Along(yaw));
            yield return null;
        }
        HoofWords.Press(World, default);
        yield return null;
    }

    /// <summary>By keys, until he is there or held up.</summary>
    private IEnumerable RideUp(BreakableGroup heap)
    {
        var gap = _chance.NextSingle() / 2;
        var (last, since) = (Horse.Position, World.Clock.Time);
        for (var end = World.Clock.Time + Riding; World.Clock.Time < end && World.Clock.Time - since < HeldFor && Look(heap).Gap > gap;)
        {
            if (Vector3.Distance(last, Horse.Position) > Headway) (last, since) = (Horse.Position, World.Clock.Time);
            HoofWords.Press(World, heap.NearestLeft(Horse.Position)!.Object.Position - Horse.Position);
            yield return null;
        }
        HoofWords.Press(World, default);
        yield return null;
    }

    /// <summary>How far her nose is from the nearest piece, and by how much that lies aside.</summary>
    private (float Gap, float Aside) Look(BreakableGroup heap)
    {
        var way = (heap.NearestLeft(Horse.Position)!.Object.Position - Horse.Position).WithY(0);
        return (MathF.Max(0, way.Length() - Nose), MathF.Abs(Angles.Between(Horse.Yaw, Angles.YawOf(way))));
    }

    private Vector3? FindStart(BreakableGroup heap, float nearest)
    {
        const int Tries = 200;
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            var away = nearest + (Farthest - nearest) * _chance.NextSingle();
            var way = Angles.Along(_chance.NextSingle() * Angles.PerTurn, away);
            var spot = heap.NearestLeft(Horse.Position)!.Object.Position + way;
            if (!ways.IsFree(spot) || !ways.IsReachable(_home, spot)) continue;
            if (heap.NearestLeft(spot) is { } piece && ways.IsStraight(spot, ways.NearestFree(piece.Object.Position))) return spot;
        }
        return null;
    }
}
