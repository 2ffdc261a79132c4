using System.Collections;

namespace Content.Plays;

/// <summary>
/// "dawdles TIMES MOST": moves about on horseback beside hedges and low fences as a newcomer does, who taps one key after the other. She leaps over
/// them no more often than that. "leaps TIMES LEAST SECONDS": rides straight at them with a key held, from any distance. She gets behind them as often as
/// that at least, with a leap or past their end, and leaps so soon on average.
/// </summary>
internal sealed class HedgeWords(IPlayStage stage, PlayLine line)
{
    private const float Key = 45; // degrees between the ways of the keys
    private const float Nearest = 0.9f, Beside = 4, Furthest = 8; // metres from the hedge
    private const float ShortTap = 0.3f, LongTap = 0.8f, Pause = 0.3f, Riding = 2.2f; // seconds
    private const int Taps = 6, Tries = 4000;

    private readonly List<Obstacle> _hedges = HedgeAhead.All(stage.World, line);
    private readonly int _seed = stage.World.Chance.Next();
    private Random _chance = null!;

    private World World => stage.World;
    private RidingMoveController Horse => World.Find<RidingHorseActor>()!.RidingMoveController;

    public static void Teach(PlayWords words)
    {
        words.Line("dawdles", line =>
        {
            var (times, most) = ((int)line.Amount(0, "how many rides"), (int)line.Amount(1, "leaps at most"));
            line.EndsAfter(2);
            return stage => new HedgeWords(stage, line).Dawdle(times, most);
        });
        words.Line("leaps", line =>
        {
            var (times, least) = ((int)line.Amount(0, "how many rides"), (int)line.Amount(1, "times behind them at least"));
            var seconds = line.Amount(2, "seconds before one");
            line.EndsAfter(3);
            return stage => new HedgeWords(stage, line).RideAtThem(times, least, seconds);
        });
    }

    private IEnumerable Dawdle(int times, int most)
    {
        var (home, leaps) = (Horse.Object.Position, 0);
        for (var time = 0; time < times; time++)
        {
            _chance = new(_seed + time); // the same rides whatever has happened before
            var (start, _, _) = Choose(home, Beside);
            foreach (var frame in RideWords.MountAt(stage, line, start, _chance.Next(8) * Key)) yield return frame;
            using var unasked = new LeftAlone(World);
            var way = _chance.Next(8) * Key;
            for (var tap = 0; tap < Taps; tap++)
            {
                way = (way + _chance.Next(1, 8) * Key) % 360;
                var held = float.Lerp(ShortTap, LongTap, _chance.NextSingle());
                var free = float.Lerp(-Pause, Pause, _chance.NextSingle()); // or the next key at once
                if (!Horse.IsEnabled) continue;
                var began = World.Clock.Time;
                foreach (var frame in HoofWords.Hold(World, Angles.Along(way), held, () => Horse.IsEnabled)) yield return frame;
                if (!Horse.IsEnabled)
                {
                    leaps++;
                    Report($"leaps after {World.Clock.Time - began:0.00} s of a key", way);
                }
                if (free <= 0) continue;
                HoofWords.Press(World, default);
                for (var end = World.Clock.Time + free; World.Clock.Time < end;) yield return null;
            }
            foreach (var frame in Land(home)) yield return frame;
        }
        stage.Print($"{times} times beside hedges, {leaps} leaps that nobody wanted");
        if (leaps > most) throw line.Wrong($"{most} unwanted leaps at most", $"{leaps}");
    }

    private IEnumerable RideAtThem(int times, int least, float seconds)
    {
        var (home, leaps, past, sum) = (Horse.Object.Position, 0, 0, 0f);
        for (var time = 0; time < times; time++)
        {
            _chance = new(_seed + time);
            var (start, way, hedge) = Choose(home, Furthest);
            foreach (var frame in RideWords.MountAt(stage, line, start, way)) yield return frame;
            using var unasked = new LeftAlone(World);
            var began = World.Clock.Time;
            foreach (var frame in HoofWords.Hold(World, Angles.Along(way), Riding, () => Horse.IsEnabled)) yield return frame;
            if (!Horse.IsEnabled)
            {
                leaps++;
                sum += (float)(World.Clock.Time - began);
            }
            else if (Vector3.Dot(Horse.Object.Position - start, Angles.Along(way)) > hedge) past++;
            else Report("stays before it", way);
            foreach (var frame in Land(home)) yield return frame;
        }
        var found = $"{leaps} leaps in {times} rides, after {sum / leaps:0.00} s, and {past} times past the end";
        stage.Print(found);
        if (leaps + past < least || sum > seconds * leaps) throw line.Wrong($"{least} times behind them, and leaps after {seconds} s", found);
    }

    private IEnumerable Land(Vector3 home)
    {
        HoofWords.Press(World, default);
        while (!Horse.IsEnabled) yield return null; // she would still land elsewhere
        HoofWords.Put(World, home, 0);
        yield return null;
    }

    /// <summary>Before one, with the key that points over it, and how far off that is.</summary>
    private (Vector3 Spot, float Key, float Metres) Choose(Vector3 home, float furthest)
    {
        for (var tries = 0; tries < Tries; tries++)
        {
            var way = _chance.Next(8) * Key;
            var hedge = _hedges[_chance.Next(_hedges.Count)].Object.Position.WithY(0);
            var spot = hedge - Angles.Along(way) * float.Lerp(Nearest, furthest, _chance.NextSingle());
            if (World.Find<Thoroughfare>(door => door.IsNear(spot)) != null) continue; // whoever stops there is gone
            if (!World.Space.Ways.IsFree(spot) || !World.Space.Ways.IsReachable(home, spot)) continue;
            spot.Y = World.Space.HeightAt(spot);
            if (HedgeAhead.Find(World, spot, Angles.Along(way), 2 * Furthest) is not { } metres) continue;
            if (Horse.Body.Fits(spot, Angles.Along(way))) return (spot, way, metres);
        }
        throw line.Wrong("a hedge with free ground before it", "none");
    }

    private void Report(string what, float way) => stage.Print($"{what} at {Horse.Object.Position.X:0.0} {Horse.Object.Position.Z:0.0}, ridden {way:0}");
}
