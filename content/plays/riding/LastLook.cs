/*
 * Each ride is a chain of frames: mount at a chosen spot, steer until the mark, the clock or a
 * leap ends it, let go, wait, then compare her yaw with the last key. Teach registers the word and
 * hands out Ride, an iterator that gives the game a frame at each yield. Rides go by threes: to a
 * mark, from before a hurdle, and from wherever AnyStart chooses. Misses are printed as they
 * happen, and their total is judged after the last ride.
 */
using System.Collections;

namespace Content.Plays;

/// <summary>
/// "looks-ahead TIMES": rides with a key to a mark, at something low or anywhere, leaps or presses another key on the way, and lets go. However his
/// horse comes to rest, she looks where he has steered her, unless he works from her back, others ask her for room or something stands there.
/// </summary>
internal sealed class LastLook
{
    /// <summary>
    /// Most lies just under one step of Key: a horse that rests a whole step off, at 45 degrees,
    /// counts, and one at 39 does not.
    /// </summary>
    private const float Key = 45, Most = 40; // degrees between the ways of the keys, and by which she may look elsewhere
    private const float Nearest = 2, Furthest = 6, Aside = 1.2f, Early = 1.8f, Late = 1.2f; // metres
    private const float Riding = 2, AfterLeap = 1.2f, Shortest = 0.12f, Longest = 0.7f, Moment = 4; // seconds
    private const float Seldom = 0.02f; // of all times: others push her
    private const int Tries = 400;

    private readonly IPlayStage _stage;
    private readonly PlayLine _line;
    private readonly Random _chance;
    private readonly AnyStart _starts;
    private readonly List<Vector3> _marks, _hurdles;

    private LastLook(IPlayStage stage, PlayLine line)
    {
        _stage = stage;
        _line = line;
        _chance = new(stage.World.Chance.Next());
        _starts = new(stage.World, line, _chance, 1);
        // Places are taken once, before the first ride. Ride draws from them unchecked, so the
        // scene needs at least one such mark.
        var marks = World.All<GroundMark>().FindAll(static mark => mark.IsWorking && mark.Sign != GroundSign.Around);
        _marks = marks.ConvertAll(static mark => mark.Object.Position);
        _hurdles = [.. World.All<Obstacle>().Where(static one => (one.Layer & InteractionLayers.Hurdles) != 0).Select(static one => one.Object.Position)];
    }

    private World World => _stage.World;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;
    private Vector3 Here => Horse.Object.Position;

    public static void Teach(PlayWords words) => words.Line("looks-ahead", line =>
    {
        var times = (int)line.Amount(0, "how many rides");
        line.EndsAfter(1);
        return stage => new LastLook(stage, line).Ride(times);
    });

    private IEnumerable Ride(int times)
    {
        using var doors = new ClosedDoors(World);
        var (home, turned) = (Here, 0);
        for (var time = 0; time < times; time++)
        {
            var mark = time % 3 == 0 ? _marks[_chance.Next(_marks.Count)] : default(Vector3?);
            var (start, key) = time % 3 == 2 ? _starts.Choose(home) : ChooseBefore(mark, home);
            foreach (var frame in RideWords.MountAt(_stage, _line, start, _chance.Next(8) * Key)) yield return frame;
            // Metres still to go along the key as he lets go: 1.8 is short of the mark, -1.2 is
            // past it.
            var left = float.Lerp(-Late, Early, _chance.NextSingle());
            var hasLeapt = false;
            for (var end = World.Clock.Time + Riding; World.Clock.Time < end;)
            {
                HoofWords.Steer(World, Angles.Along(key));
                yield return null;
                if (mark is { } goal && Vector3.Dot(goal - Here, Angles.Along(key)) < left) break;
                // IsEnabled is false during a leap. The first leap sets a new end, at most 1.2
                // seconds on; later ones change nothing.
                if (hasLeapt || Horse.IsEnabled) continue;
                (hasLeapt, end) = (true, World.Clock.Time + AfterLeap * _chance.NextSingle());
            }
            // Of six rides, 2 and 4 change the key. One to seven steps never lead back to the same
            // way: 270 and three steps make 405, so 45.
            if (time % 2 == 0 && mark == null) key = (key + _chance.Next(1, 8) * Key) % 360;
            var more = float.Lerp(Shortest, Longest, _chance.NextSingle());
            foreach (var frame in HoofWords.Hold(World, Angles.Along(key), mark == null ? more : 0)) yield return frame;
            HoofWords.Press(World, default);
            var letGo = Here;
            var isBusy = false;
            // One busy frame excuses the whole ride, so the flag is never cleared while she
            // settles.
            for (var end = World.Clock.Time + Moment; World.Clock.Time < end && Horse.IsMounted;)
            {
                yield return null;
                isBusy |= Horse.IsBeside || Horse.IsMakingRoom;
            }
            if (!Horse.IsMounted || isBusy || MathF.Abs(Angles.Between(Horse.Object.Yaw, key)) < Most || IsBarred(Angles.Along(key))) continue;
            turned++;
            var way = $"from {start.X:0.0} {start.Z:0.0}, let go at {letGo.X:0.0} {letGo.Z:0.0}";
            _stage.Print($"looks {Horse.Object.Yaw:0} at {Here.X:0.0} {Here.Z:0.0} and not {key:0}, {way}");
        }
        _stage.Print($"{times} rides, {turned} times she looks elsewhere");
        // Three of 100 rides are too many, and so is one of 40, where the limit is 0.8.
        if (turned > times * Seldom) throw _line.Wrong("a horse that looks where he has steered her", $"one that looks elsewhere {turned} times");
    }

    private bool IsBarred(Vector3 way) => !Horse.Body.Fits(Here, way) || Horse.Object.Get<Bulk>().MeetsOther(Here, way);

    /// <summary>A little before the mark, or else before something low.</summary>
    private (Vector3 Spot, float Key) ChooseBefore(Vector3? mark, Vector3 home)
    {
        var ways = World.Space.Ways;
        for (var tries = 0; tries < Tries; tries++)
        {
            // A given mark stays through all tries, while a hurdle is drawn afresh for each.
            var (goal, key) = (mark ?? _hurdles[_chance.Next(_hurdles.Count)], _chance.Next(8) * Key);
            var (ahead, aside) = (float.Lerp(Nearest, Furthest, _chance.NextSingle()), Aside * (2 * _chance.NextSingle() - 1));
            var spot = goal - Angles.Along(key) * ahead + Angles.Along(key + 90) * aside;
            if (ways.IsFree(spot) && ways.IsReachable(home, spot)) return (spot, key);
        }
        // After 400 spots that are taken or out of reach; Ride still measures against its mark
        // from there.
        return _starts.Choose(home);
    }
}
