using System.Collections;

namespace Content.Plays;

/// <summary>
/// "keeps-at-work": stops on horseback before what the arrow shows him to clear, right where a guest's horse is about to pass. He is still there when all of
/// it is gone, and nobody has moved him. "keeps-place TIMES": the same wherever he stands for a moment, looking anywhere.
/// </summary>
internal sealed class KeptWords(IPlayStage stage, PlayLine line)
{
    private const int Keys = 8;
    private const float Nearest = 1.6f, Farthest = 3.4f, Step = 0.2f; // metres from the saddle to what he clears
    private const float Soon = 2.5f, Later = 9; // metres that the guest still has to come
    private const float Looking = 240, Tapping = 0.1f, Longest = 40; // seconds
    private const float Off = 0.3f; // metres by which he may sway
    private const float Passing = 7, AtStall = 2; // seconds until a guest is past, and metres: where one is to stand there is no room for two

    private readonly HeapAhead _ahead = new(stage, line);
    private readonly Random _chance = new(stage.World.Chance.Next());

    private World World => stage.World;
    private Intent Rider => World.Find<Player>()!.Intent;
    private RidingHorseActor Horse => World.Find<RidingHorseActor>()!;

    public static void Teach(PlayWords words)
    {
        words.Line("keeps-at-work", line =>
        {
            line.EndsAfter(0);
            return stage => new KeptWords(stage, line).Work();
        });
        words.Line("keeps-place", line =>
        {
            var times = (int)line.Amount(0, "how many times");
            line.EndsAfter(1);
            return stage => new KeptWords(stage, line).Stand(times);
        });
    }

    private IEnumerable Stand(int times)
    {
        foreach (var frame in new Calm(stage, line.Wrong).Reach()) yield return frame;
        foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
        for (var time = 0; time < times; time++)
            foreach (var frame in Stand(FindSpotsOnRoads, Passing, static () => false)) yield return frame;
    }

    private IEnumerable Work()
    {
        foreach (var frame in _ahead.Await()) yield return frame;
        var heap = _ahead.Heap ?? throw line.Wrong("an arrow to something to clear", "none");
        var spots = FindSpots(heap);
        foreach (var frame in Stand(() => spots, Longest, () => heap.IsBroke)) yield return frame;
        if (!heap.IsBroke) throw line.Wrong("all of it cleared", $"{heap.Items.Count(static one => !one.IsDestroyed)} pieces left");
    }

    /// <summary>Where a guest is about to pass, until that is over.</summary>
    private IEnumerable Stand(Func<List<(Vector3 Spot, Vector3 Ahead)>> find, float seconds, Func<bool> isOver)
    {
        (Vector3 Spot, Vector3 Ahead)? meeting = null;
        for (var end = World.Clock.Time + Looking; meeting == null && World.Clock.Time < end; meeting = FindMeeting(find())) yield return null;
        if (meeting is not var (spot, ahead)) throw line.Wrong("guests who ride past where he stands", "none");
        HoofWords.Put(World, spot, Angles.YawOf(ahead));
        foreach (var frame in HoofWords.Hold(World, ahead, Tapping)) yield return frame;
        HoofWords.Press(World, default);
        var (last, moved) = (spot, 0f);
        for (var end = World.Clock.Time + seconds; World.Clock.Time < end && !isOver(); last = Rider.Here)
        {
            yield return null;
            if (Horse.RidingMoveController is { IsMakingRoom: true } or { IsStepping: false, IsMoving: false }) moved += Vector3.Distance(last, Rider.Here);
        }
        if (moved > Off) throw line.Wrong("a rider whom nobody moves", $"one moved by {moved:0.0} m from {spot.X:0.0} {spot.Z:0.0}");
    }

    private List<(Vector3 Spot, Vector3 Ahead)> FindSpotsOnRoads()
    {
        var (body, ways, ahead) = (Horse.RidingMoveController.Body, World.Space.Ways, Angles.Along(_chance.Next(Keys) * Angles.PerTurn / Keys));
        return [.. from guest in World.All<HorseManners>()
            let spot = guest.Object.Position + guest.Object.Forward * float.Lerp(Soon, Later, _chance.NextSingle())
            where ways.IsFree(spot) && body.Fits(spot, ahead) && ways.IsReachable(Rider.Here, spot)
                && World.Find<ActorSlot>(stall => Vector3.Distance(stall.Object.Position, spot) < AtStall) == null
            select (spot, ahead)];
    }

    /// <summary>From where he reaches it.</summary>
    private List<(Vector3 Spot, Vector3 Ahead)> FindSpots(BreakableGroup heap)
    {
        List<(Vector3, Vector3)> found = [];
        var (body, ways) = (Horse.RidingMoveController.Body, World.Space.Ways);
        foreach (var piece in heap.Items)
            for (var key = 0; key < Keys; key++)
                for (var away = Nearest; away < Farthest; away += Step)
                {
                    var ahead = Angles.Along(key * Angles.PerTurn / Keys);
                    var spot = piece.Object.Position - ahead * away;
                    if (ways.IsFree(spot) && body.Fits(spot, ahead) && ways.IsReachable(Rider.Here, spot)) found.Add((spot, ahead));
                }
        return found;
    }

    private (Vector3 Spot, Vector3 Ahead)? FindMeeting(List<(Vector3 Spot, Vector3 Ahead)> spots)
    {
        var bulk = Horse.Object.Get<Bulk>();
        foreach (var (spot, ahead) in spots)
        {
            var (tail, nose) = bulk.EndsAt(spot, ahead);
            if (World.Find<HorseManners>(one => one.IsWorking && Vector3.Distance(one.Object.Position, spot) is > Soon and < Later
                && one.WillMeet(tail, nose)) != null) return (spot, ahead);
        }
        return null;
    }
}
